/*
 * Draws one bonus of the day as a button: an icon and a name chosen by the counter's key, a bar
 * for the progress, and the points that it brings. It keeps no state; progress and target come
 * from the caller, and a press is handed back through onPress.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { formatNumber } from "@/core/strings/formatNumber";
import { strings } from "@/core/strings/strings";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";

interface Props {
  /** The daily counter that earns the bonus. */
  keyIcon: KeyLearningType;
  /**
   * Value and total may be missing; they then count as 0 of 1, which leaves the bar empty and
   * keeps the division for its fill defined.
   */
  value?: number;
  total?: number;
  pointBonus: number;
  /** The bar moves to a new value. */
  isAnimation?: boolean;
  /** Leads to what earns it. */
  onPress(): void;
}

/**
 * Videos have no entry and get the "film" icon through the fallback where the icon is drawn.
 * Another kind of bonus needs an entry here and a branch in getName.
 */
const icons: Readonly<Record<string, IconPicture["icon"]>> = {
  [KeyLearningType.numLessions]: "book-open",
  [KeyLearningType.numWords]: "plus",
  [KeyLearningType.numGames]: "layers",
};

/**
 * Every key that is not tested here is named as new words, so numWords needs no test of its own.
 */
function getName(key: string): string {
  if (key === KeyLearningType.numLessions) return gamificationStrings.lessons;
  if (key === KeyLearningType.numGames) return gamificationStrings.games;
  return key === KeyLearningType.numVideos ? gamificationStrings.videos : strings.NewWords;
}

/** One bonus of the day: how much of it is done, what it brings, and the way to it. */
export function DailyGoalDetail(props: Props) {
  // The spoken progress is capped at the total: 7 of 5 is read as "5 / 5". The bar gets the share
  // in percent, so 2 of 5 fills 40, and is divided into as many parts as the total. From value >=
  // total on, the bonus is shown in the success colour.
  const { keyIcon, value = 0, total = 1, pointBonus, isAnimation, onPress } = props;
  const { text, note, success, tint, textOnTint } = usePalette();
  const name = getName(keyIcon);
  // Built once because it is both shown at the end of the row and read out in the button's label.
  const bonus = `+${formatNumber(pointBonus)} XP`;
  return (
    <Touchable
      testID={`GOAL_${keyIcon}`}
      // A button's name takes the place of the bar in it, and begins with what is read there.
      aria-label={`${name}, ${bonus}, ${Math.min(value, total)} / ${total}`}
      style={styles.row}
      onPress={onPress}
    >
      <View style={[styles.icon, { backgroundColor: tint }]}>
        <Feather name={icons[keyIcon] ?? "film"} size={16} color={textOnTint} />
      </View>
      <View style={styles.middle}>
        <DefaultText numberOfLines={1} style={[styles.name, { color: text }]}>
          {name}
        </DefaultText>
        <ProgressBar
          height={12}
          parts={total}
          color={paint.goal}
          fillValue={(value / total) * 100}
          isAnimation={isAnimation}
        />
      </View>
      <DefaultText style={[styles.bonus, { color: value >= total ? success : note }]}>{bonus}</DefaultText>
      <Feather name="chevron-right" size={16} color={note} />
    </Touchable>
  );
}

/**
 * The fixed minimum width of the bonus, with its text aligned right, lets the bars of several rows
 * end at the same place while the amounts fit into it.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 12, borderRadius: 8 },
  icon: { width: 28, height: 28, borderRadius: 8, alignItems: "center", justifyContent: "center" },
  middle: { flex: 1, gap: 2 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: "500" },
  bonus: { minWidth: 60, fontSize: 14, fontWeight: "600", textAlign: "right" },
});
