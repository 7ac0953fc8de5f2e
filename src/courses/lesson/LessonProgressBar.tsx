/*
 * Shows a lesson's progress as a bar with a line of text below it. At exactly 100 the text says
 * that the lesson is finished; below that, such as at 40, it gives the percentage.
 */
import { StyleSheet, View } from "react-native";
import { formatPercent } from "@/core/text/formatPercent";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { lessonStrings } from "../lessonStrings";

interface Props {
  /** The lesson's. */
  name: string;
  /**
   * From 0 to 100, not a fraction: 0.4 would count as less than one percent.
   */
  percent: number;
}

export const LessonProgressBar = ({ name, percent }: Props) => {
  const { secondaryText } = usePalette();
  return (
    <View style={styles.progress}>
      <ProgressBar fillValue={percent} label={name} />
      <DefaultText kind="note" style={{ color: secondaryText }}>
        {percent === 100 ? lessonStrings.finished : formatPercent(percent)}
      </DefaultText>
    </View>
  );
};

const styles = StyleSheet.create({ progress: { gap: 6 } });
