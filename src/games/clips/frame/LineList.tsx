import { Observer } from "mobx-react-lite";
import { type ReactElement, useEffect, useState } from "react";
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
export function LineList({ count, activeIndex, renderLine }: Props) {
  const { listProps, scrollTo } = useLineScroll<number>();
  const [height, setHeight] = useState(0);
  const [activeHeight, setActiveHeight] = useState(0);
  useEffect(() => {
    // Of a line that is higher than the list, the beginning matters most.
    if (activeIndex >= 0 && activeIndex < count) scrollTo(activeIndex, activeHeight > height ? 0 : 0.5);
  }, [activeIndex, count, height, activeHeight, scrollTo]);
  return (
    <FlatList
      {...listProps}
      testID="LINE_LIST"
      data={[...Array(count).keys()]}
      keyExtractor={String}
      style={styles.list}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      renderItem={({ index }) => (
        <View
          style={styles.line}
          onLayout={({ nativeEvent }) => index === activeIndex && setActiveHeight(nativeEvent.layout.height)}
        >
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
