import { memo } from "react";
import { StyleSheet, Text } from "react-native";
import { config } from "@/core/config/config";
import { typography } from "@/core/theme/typography";

interface Props {
  text: string;
  /** The marked part of the line; both are 0 without one. */
  markStart: number;
  markEnd: number;
  fontSize: number;
  lineHeight: number;
  color: string;
}

/** One line of a page. Only the lines whose marks change are drawn again. */
export const TextLine = memo(function TextLine(props: Props) {
  const { text, markStart, markEnd, fontSize, lineHeight, color } = props;
  return (
    <Text allowFontScaling={false} style={[styles.line, { fontSize, lineHeight, height: lineHeight, color }]}>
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

const { warningSmooth, light } = config.styles;
const styles = StyleSheet.create({
  line: { fontFamily: typography.body.fontFamily },
  marked: { backgroundColor: warningSmooth, color: light.highEmphasis },
});
