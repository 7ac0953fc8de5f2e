import { Observer } from "mobx-react-lite";
import { type ReactElement, useEffect } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useLineScroll } from "./useLineScroll";

interface Props {
  count: number;
  /** The line that is kept in view. */
  activeIndex: number;
  /** Follows the models that it reads. */
  renderLine(index: number): ReactElement;
}

/** The lines of a clip, in the room that the picture and the controls leave. */
export function ClipLineList({ count, activeIndex, renderLine }: Props) {
  const { listProps, scrollTo, measure } = useLineScroll<number>();
  useEffect(() => {
    if (activeIndex >= 0 && activeIndex < count) scrollTo(activeIndex);
  }, [activeIndex, count, scrollTo]);
  return (
    <FlatList
      {...listProps}
      testID="LINE_LIST"
      data={[...Array(count).keys()]}
      keyExtractor={String}
      style={styles.list}
      renderItem={({ index }) => (
        <View style={styles.line} onLayout={({ nativeEvent }) => measure(index, nativeEvent.layout.height)}>
          <Observer>{() => renderLine(index)}</Observer>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  line: { paddingVertical: 2 },
});
