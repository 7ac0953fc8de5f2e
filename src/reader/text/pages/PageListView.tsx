import { observer } from "mobx-react-lite";
import { useCallback, useLayoutEffect, useRef, useState } from "react";
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import { access } from "@/platform/access";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ClipboardPageBookDelegate } from "../selection/ClipboardPageBookDelegate";
import type { ReaderPagesDelegate } from "./ReaderPagesDelegate";
import { SelectableText } from "./SelectableText";
import type { TextPage } from "./TextPage";

interface Props {
  model: ObservableClipboardReaderScreen;
  pagesDelegate: ReaderPagesDelegate;
  selectionDelegate: ClipboardPageBookDelegate;
  color: string;
}

const getKey = ({ start }: TextPage) => String(start);

/** The pages of the text, one below the other or side by side. Only those near the window are drawn. */
export const PageListView = observer(function PageListView(props: Props) {
  const { model, pagesDelegate, selectionDelegate, color } = props;
  const { textPagination: pages, scrollingMode, pageExtent, top } = model.layout;
  const [isSelecting, setSelecting] = useState(false);
  const list = useRef<FlatList<TextPage>>(null);
  // Browsers can only turn to pages that are drawn: a jump opens the list anew, where it leads to.
  const [opening, setOpening] = useState({ number: 0, page: model.layout.page });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new pages, and another way to turn them, begin at the old place
  useLayoutEffect(() => {
    pagesDelegate.list = {
      scrollToOffset: (target) => {
        if (scrollingMode || target.animated) list.current?.scrollToOffset(target);
        else setOpening(({ number }) => ({ number: number + 1, page: model.layout.page }));
      },
    };
    pagesDelegate.showPlace();
    return () => {
      pagesDelegate.list = null;
    };
  }, [pagesDelegate, model, pages, scrollingMode, pageExtent]);
  const drawPage = useCallback(
    ({ item }: { item: TextPage }) => (
      <SelectableText
        model={model}
        selectionDelegate={selectionDelegate}
        page={item}
        color={color}
        setSelecting={setSelecting}
      />
    ),
    [model, selectionDelegate, color],
  );
  return (
    <View
      {...access.getCursorProps(selectionDelegate.moveMark, selectionDelegate.lookUpMark)}
      style={styles.fill}
    >
      <FlatList
        tabIndex={0}
        ref={list}
        key={scrollingMode ? "scrolled" : opening.number}
        initialScrollIndex={scrollingMode ? undefined : opening.page}
        testID="PAGE_LIST"
        data={pages}
        renderItem={drawPage}
        keyExtractor={getKey}
        getItemLayout={(_, index) => ({ length: pageExtent, offset: pageExtent * index, index })}
        horizontal={!scrollingMode}
        pagingEnabled={!scrollingMode}
        scrollEnabled={!isSelecting}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={2}
        maxToRenderPerBatch={2}
        windowSize={5}
        contentContainerStyle={scrollingMode ? { paddingVertical: top } : undefined}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          const { contentOffset, layoutMeasurement } = nativeEvent;
          // A list that another screen has just covered seems to stand at its top.
          if (layoutMeasurement.height > 0)
            pagesDelegate.onScroll(scrollingMode ? contentOffset.y : contentOffset.x);
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
