/*
 * Turns the points of a finished play into a share in percent and shows it as a ring, as a text
 * and, where points count, as an XP line. The share leaves the bonus out, while the XP line shows
 * the whole value with the bonus in it. One rounded percent drives the ring's fill, its colour,
 * the picture or check inside it and the text, so these agree. The children come last, below the
 * points.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatPercent } from "@/core/text/formatPercent";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import type { Layout } from "@/ui-framework/styles/Layout";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gameViewStrings } from "./gameViewStrings";

interface Props {
  screenLayout: Layout;
  /** The points earned, with the bonus among them. */
  value?: number;
  /**
   * Must already be contained in `value`, since it is subtracted from it for the percent. Left
   * out, it counts as 0.
   */
  bonusPoint?: number;
  /** The most that could be earned without a bonus. */
  total?: number;
  /** False where the value is no points that the learner gets. */
  showPoints?: boolean;
  /**
   * Without it, or with an empty one, no heading is drawn and the ring comes first.
   */
  title?: string;
  children?: ReactNode;
}

/** The head of a result: what share of the points was reached, and how many they are. */
export const GameResultCard = observer(function GameResultCard(props: Props) {
  const { screenLayout, value = 0, bonusPoint = 0, total = 0, showPoints = true, title, children } = props;
  const { text, secondaryText, accentText } = usePalette();
  const isLow = isLowScreen(screenLayout);
  // The check and the picture inside are sized from this number: at 130 the check is 65 wide, at
  // 80 it is 40.
  const ring = isLow ? 80 : 130;
  // With value 50, bonus 10 and total 80 this is 40 / 80, so 50. A total of 0 is replaced by 1 to
  // avoid dividing by zero, and the cap keeps the ring from overfilling. Rounding comes before the
  // test for 100, so 99.6 already shows the check.
  const percent = Math.min(Math.round(((value - bonusPoint) / (total || 1)) * 100), 100);
  return (
    <View style={[styles.container, isLow ? styles.low : undefined]}>
      {title ? (
        <DefaultText kind="display" role="heading" style={[styles.centred, { color: text }]}>
          {title}
        </DefaultText>
      ) : null}
      <View style={styles.ring}>
        <CircularProgress
          size={ring}
          strokeWidth={6}
          fillValue={percent}
          bgColor={paint.full}
          bgProcess={percent >= 100 ? paint.full : getPalette(Theme.DARK).note}
          isAnimation
        >
          {percent >= 100 ? (
            <Feather name="check" size={ring / 2} color={paint.full} />
          ) : (
            <Picture source={Images.ProgressResult} width={ring * 0.58} />
          )}
        </CircularProgress>
      </View>
      <View accessible>
        <DefaultText kind="title" style={[styles.centred, { color: text }]}>
          {formatPercent(percent)}
        </DefaultText>
        <DefaultText kind="note" style={[styles.centred, { color: secondaryText }]}>
          {showPoints ? gameViewStrings.ofPoints : gameViewStrings.ofAnswers}
        </DefaultText>
      </View>
      {showPoints ? (
        <DefaultText
          kind="heading"
          style={[styles.centred, { color: accentText }]}
        >{`+${formatNumber(value)} XP`}</DefaultText>
      ) : null}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { alignItems: "center", gap: 12 },
  low: { gap: 6 },
  ring: { padding: 2.5 },
  centred: { textAlign: "center" },
});
