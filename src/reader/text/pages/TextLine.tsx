import { memo } from "react";
import { StyleSheet, Text } from "react-native";
import { cutWords } from "@/core/text/cutWords";
import { typography } from "@/core/theme/typography";
import { access } from "@/platform/access";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  text: string;
  /** Where it begins in the whole text. */
  start: number;
  /** The marked part of the line; both are 0 without one. */
  markStart: number;
  markEnd: number;
  fontSize: number;
  lineHeight: number;
  color: string;
  lookUp(offset: number): void;
}

/** One line of a page. Only the lines whose marks change are drawn again. */
export const TextLine = memo(function TextLine(props: Props) {
  const { text, start, markStart, markEnd, fontSize, lineHeight, color, lookUp } = props;
  const getWords = () =>
    cutWords(text).map(({ word, index }) => ({ word, onPress: () => lookUp(start + index) }));
  return (
    <Text
      {...access.getLineProps(getWords)}
      allowFontScaling={false}
      style={[styles.line, { fontSize, lineHeight, height: lineHeight, color }]}
    >
      {markEnd > markStart ? (
        <>
          {text.slice(0, markStart)}
          <Text testID="MARKED_TEXT" style={styles.marked}>
            {text.slice(markStart, markEnd)}
          </Text>
          {text.slice(markEnd)}
        </>
      ) : (
        text
      )}
    </Text>
  );
});

const styles = StyleSheet.create({
  line: { fontFamily: typography.body.fontFamily },
  marked: { backgroundColor: paint.marker, color: paint.ink },
});
