import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { formatPercent } from "@/core/text/formatPercent";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { lessonStrings } from "../lessonStrings";

interface Props {
  theme: Theme;
  /** The lesson's. */
  name: string;
  percent: number;
}

export const LessonProgressBar = ({ theme, name, percent }: Props) => (
  <View style={styles.progress}>
    <ProgressBar theme={theme} fillValue={percent} label={name} />
    <DefaultText kind="note" style={{ color: getPalette(theme).secondaryText }}>
      {percent === 100 ? lessonStrings.finished : formatPercent(percent)}
    </DefaultText>
  </View>
);

const styles = StyleSheet.create({ progress: { gap: 6 } });
