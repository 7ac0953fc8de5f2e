/*
 * Draws the recognized lines of a photo at their scaled places, inside a vertical scroll view that
 * holds a horizontal one. `getScale` turns photo pixels into points, and the same scale, margins
 * and block height serve both for drawing the lines and for telling the delegate where a touched
 * line stands. The scroll offsets are kept in a ref, because they matter only at the moment of a
 * touch. A press between the lines, or any scrolling, takes the selection away.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import type { ReaderProps } from "../text/ReaderProps";
import type { ObservableScanReaderScreen, ScanReaderScreenDelegate } from "./ScanReaderScreenDelegate";
import { BLOCK_HEIGHT, ScanText } from "./ScanText";
import type { ScannedBlock, ScannedPage } from "./toScannedPage";

interface Props extends ReaderProps<ObservableScanReaderScreen, ScanReaderScreenDelegate> {
  page: ScannedPage;
}

const MARGIN = 16;
/** Of the usual line of a page. A page that would need smaller letters to fit is scrolled sideways. */
const FONT_SIZE = { least: 12, most: 24 };

/**
 * Takes the lower middle of an even count: 10, 20, 30, 40 gives 20. An empty list gives undefined,
 * which both callers replace. It sorts in place, so hand it a fresh array.
 */
const getMedian = (values: number[]) =>
  values.sort((one, other) => one - other)[Math.floor((values.length - 1) / 2)];

/** The page fits the width where it can, and is stretched until a finger can tell its lines apart. */
function getScale({ blocks, width }: ScannedPage, areaWidth: number) {
  const fontSize = getMedian(blocks.map((block) => block.fontSize)) ?? 1;
  const fitting = (areaWidth - 2 * MARGIN) / width;
  // For an area 400 wide and a page of 1000 pixels, `fitting` is 368 / 1000 = 0.368. With a usual
  // font size of 40 the limits are 0.3 and 0.6, so 0.368 stands. With 20 the lower limit is 0.6,
  // and the page becomes 600 points wide.
  const x = Math.min(Math.max(fitting, FONT_SIZE.least / fontSize), FONT_SIZE.most / fontSize);
  // Only real steps down count: the first line has a step of 0, and pieces side by side in one row
  // have hardly any, which would drag the median down.
  const steps = blocks.flatMap(({ top, height }, index) => {
    const step = top - (blocks[index - 1]?.top ?? top);
    return step > height / 2 ? [step] : [];
  });
  // Steps of 60 pixels need 44 / 60 = 0.73 to keep usual lines a block height apart. Without any
  // step the division by Infinity gives 0, and `y` equals `x`.
  return { x, y: Math.max(x, BLOCK_HEIGHT / (getMedian(steps) ?? Infinity)) };
}

/** The lines of a photo, as they stood on it. */
export const ScannedPageView = observer(function ScannedPageView({
  observableScreen,
  screenDelegate,
  page,
}: Props) {
  const { idText, layout } = observableScreen;
  const scrolled = useRef({ x: 0, y: 0 });
  const scale = getScale(page, layout.area.width);
  // Centers a narrow page and keeps at least the margin beside a wide one. The width of the page's
  // view adds `left` once more, so that the right side gets the same space.
  const left = Math.max((layout.area.width - page.width * scale.x) / 2, MARGIN);

  const handlePosition = (block: ScannedBlock) => {
    // Repeats the vertical math of `ScanText`, plus the margin above the page and less what has
    // been scrolled away. Change one and the other must follow, or the reported place no longer
    // matches the drawn line.
    const middle = MARGIN + (block.top + block.height / 2) * scale.y - scrolled.current.y;
    const center = left + (block.left + block.width / 2) * scale.x - scrolled.current.x;
    screenDelegate.setPosition(block, {
      top: middle - BLOCK_HEIGHT / 2,
      bottom: middle + BLOCK_HEIGHT / 2,
      center,
    });
  };
  // A place given to `setPosition` holds only for the offset at which it was measured, so
  // scrolling along either axis also drops the selection.
  const follow = (axis: "x" | "y", offset: number) => {
    scrolled.current[axis] = offset;
    screenDelegate.unSelectWord();
  };
  return (
    <ScrollView
      testID="SCANNED_PAGE"
      contentContainerStyle={styles.grow}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => follow("y", nativeEvent.contentOffset.y)}
    >
      <ScrollView
        horizontal
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => follow("x", nativeEvent.contentOffset.x)}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={screenDelegate.unSelectWord}
        />
        <View
          pointerEvents="box-none"
          style={{
            width: page.width * scale.x + left,
            height: page.height * scale.y,
            marginLeft: left,
            marginVertical: MARGIN,
          }}
        >
          {page.blocks.map((block) => (
            <ScanText
              key={block.id}
              block={block}
              scale={scale}
              isActive={block.id === idText}
              handlePosition={handlePosition}
            />
          ))}
        </View>
      </ScrollView>
    </ScrollView>
  );
});

const styles = StyleSheet.create({ grow: { flexGrow: 1 } });
