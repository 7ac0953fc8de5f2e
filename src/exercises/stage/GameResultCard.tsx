import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { formatPercent } from "@/core/text/formatPercent";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { defineStyleSheet } from "@/ui-framework/styles/defineStyleSheet";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import type { Layout } from "@/ui-framework/styles/Layout";
import { useTheme } from "@/ui-framework/styles/ThemeContext";
import { gameViewStrings } from "./gameViewStrings";
import { StreakProgress } from "./StreakProgress";

interface Props {
  screenLayout: Layout;
  /** The points earned, with the bonus among them. */
  value?: number;
  bonusPoint?: number;
  /** The most that could be earned without a bonus. */
  total?: number;
  /** False where the value is no points that the learner gets. */
  showPoints?: boolean;
  title?: string;
  mainStyles?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

const { successLime, dark } = config.styles;

/** The head of a result: what share of the points was reached, and how many they are. */
export const GameResultCard = observer(function GameResultCard(props: Props) {
  const { screenLayout, value = 0, bonusPoint = 0, total = 0, showPoints = true, title, children } = props;
  const theme = useTheme();
  const styles = responsiveStyles.compile(screenLayout, theme);
  const ring = isLowScreen(screenLayout) ? 80 : 130;
  const percent = Math.min(Math.round(((value - bonusPoint) / (total || 1)) * 100), 100);
  return (
    <View style={[styles.container, props.mainStyles]}>
      {title ? (
        <DefaultText kind="display" role="heading" style={[styles.title, props.titleStyle]}>
          {title}
        </DefaultText>
      ) : null}
      <StreakProgress
        screenLayout={screenLayout}
        size={ring}
        strokeWidth={6}
        value={percent}
        tintColor={config.styles.transparent}
        bgTintColor={percent >= 100 ? successLime : dark.lowerEmphasis}
        progressColor={successLime}
      >
        {percent >= 100 ? (
          <Feather name="check" size={ring / 2} color={successLime} />
        ) : (
          <Picture source={Images.ProgressResult} width={ring * 0.58} />
        )}
      </StreakProgress>
      <View accessible>
        <DefaultText kind="title" style={styles.percent}>
          {formatPercent(percent)}
        </DefaultText>
        <DefaultText kind="note" style={styles.caption}>
          {showPoints ? gameViewStrings.ofPoints : gameViewStrings.ofAnswers}
        </DefaultText>
      </View>
      {showPoints ? <DefaultText kind="heading" style={styles.points}>{`+${value} xp`}</DefaultText> : null}
      {children}
    </View>
  );
});

const responsiveStyles = defineStyleSheet({
  baseStyles: (_scale, _by, layout) => ({
    container: { alignItems: "center", gap: isLowScreen(layout) ? 6 : 12 },
    title: { textAlign: "center" },
    percent: { textAlign: "center" },
    caption: { textAlign: "center" },
    points: { textAlign: "center" },
  }),
  lightStyles: () => createColors("light" as Theme),
  darkStyles: () => createColors("dark" as Theme),
});

function createColors(theme: Theme) {
  const { text, secondaryText, accentText } = getPalette(theme);
  return {
    title: { color: text },
    percent: { color: text },
    caption: { color: secondaryText },
    points: { color: accentText },
  };
}
