import { memo } from "react";
import { StyleSheet, Text } from "react-native";
import { cutWords } from "@/core/text/cutWords";
import { isRightToLeft as beginsRightToLeft } from "@/core/text/isRightToLeft";
import { typography } from "@/core/theme/typography";
import { access } from "@/platform/access";
import { paint } from "@/ui-framework/styles/paint";
import { DRAWN_TAB } from "./FontMetrics";

interface Props {
  text: string;
  /** Where it begins in the whole text. */
  start: number;
  isRightToLeft: boolean;
  language: string;
  /** The marked part of the line; both are 0 without one. */
  markStart: number;
  markEnd: number;
  fontSize: number;
  lineHeight: number;
  color: string;
  lookUp(offset: number): void;
}

const LEFT_TO_RIGHT = "\u200e";
const RIGHT_TO_LEFT = "\u200f";

const drawTabs = (text: string) => text.replaceAll("\t", DRAWN_TAB);

/** One line of a page. Only the lines whose marks change are drawn again. */
export const TextLine = memo(function TextLine(props: Props) {
  const { text, start, isRightToLeft, language, markStart, markEnd, fontSize, lineHeight, color, lookUp } =
    props;
  const getWords = () =>
    cutWords(text, language).map(({ word, index }) => ({ word, onPress: () => lookUp(start + index) }));
  // Each system draws a line as its first letter says, which need not be how its paragraph runs.
  const direction = isRightToLeft ? RIGHT_TO_LEFT : LEFT_TO_RIGHT;
  return (
    <Text
      {...access.getLineProps(getWords)}
      allowFontScaling={false}
      style={[
        styles.line,
        isRightToLeft ? styles.fromRight : styles.fromLeft,
        { fontSize, lineHeight, height: lineHeight, color },
      ]}
    >
      {beginsRightToLeft(text) === isRightToLeft ? null : direction}
      {markEnd > markStart ? (
        <>
          {drawTabs(text.slice(0, markStart))}
          <Text testID="MARKED_TEXT" style={styles.marked}>
            {drawTabs(text.slice(markStart, markEnd))}
          </Text>
          {drawTabs(text.slice(markEnd))}
        </>
      ) : (
        drawTabs(text)
      )}
    </Text>
  );
});

/** A line that is drawn a little wider than it was measured must not break once more. */
const SPARE = 1000;

const styles = StyleSheet.create({
  line: { fontFamily: typography.body.fontFamily },
  fromLeft: { marginRight: -SPARE, textAlign: "left" },
  fromRight: { marginLeft: -SPARE, textAlign: "right" },
  marked: { backgroundColor: paint.marker, color: paint.ink },
});
