/*
 * Draws the lines of one page and turns touches on it into offsets in the whole text. The touch
 * handlers sit on the outer view and report to the selection delegate; the selection then comes
 * back through the observed model and is cut into a marked part for each line.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ClipboardPageBookDelegate } from "../selection/ClipboardPageBookDelegate";
import { TextLine } from "./TextLine";
import type { TextPage } from "./TextPage";
import { useTextTouches } from "./useTextTouches";

interface Props {
  model: ObservableClipboardReaderScreen;
  selectionDelegate: ClipboardPageBookDelegate;
  page: TextPage;
  color: string;
  setSelecting(isSelecting: boolean): void;
}

/** One page of the text, in which words can be touched. */
export const SelectableText = observer(function SelectableText(props: Props) {
  const { model, selectionDelegate, page, color, setSelecting } = props;
  const { layout, selection } = model;
  const { text, area, columnLeft, columnWidth, lineHeight, fontSize, scrollingMode, pageExtent } = layout;
  // In scrolling mode the list pads its whole content by `top`. Padding here too would open gaps
  // between pages and shift the lines away from the offsets the delegate computes.
  const top = scrollingMode ? 0 : layout.top;
  const touches = useTextTouches(
    (x, y) => {
      // With `top` 20 and `lineHeight` 30, a touch at 95 gives floor(75 / 30), the line at index
      // 2. Above or below the lines there is no entry, and the result is undefined.
      const line = page.lines[Math.floor((y - top) / lineHeight)];
      return line && layout.findOffset(line, x - columnLeft);
    },
    selectionDelegate,
    setSelecting,
  );
  return (
    <View
      {...touches}
      testID="TEXT_PAGE"
      style={[
        styles.page,
        { width: area.width, height: scrollingMode ? pageExtent : area.height, paddingTop: top },
      ]}
    >
      <View pointerEvents="none" style={{ width: columnWidth, marginLeft: columnLeft }}>
        {page.lines.map(({ start, end, isRightToLeft = false }) => {
          const markStart = Math.max((selection?.start ?? 0) - start, 0);
          const markEnd = Math.min((selection?.end ?? 0) - start, end - start);
          // False for a line outside the selection, where `markEnd` is zero or negative. Passing 0
          // for both then keeps the props equal, so the memoized line is not drawn again.
          const isMarked = markEnd > markStart;
          return (
            <TextLine
              key={start}
              text={text.slice(start, end)}
              start={start}
              isRightToLeft={isRightToLeft}
              language={selectionDelegate.language}
              lookUp={selectionDelegate.setPosition}
              markStart={isMarked ? markStart : 0}
              markEnd={isMarked ? markEnd : 0}
              fontSize={fontSize}
              lineHeight={lineHeight}
              color={color}
            />
          );
        })}
      </View>
    </View>
  );
});

/**
 * `TextLine` lets its lines reach far past the column, so the page has to clip them.
 */
const styles = StyleSheet.create({ page: { overflow: "hidden", userSelect: "none" } });
