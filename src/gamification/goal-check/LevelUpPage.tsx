/*
 * Celebrates a new level with its badge, its number and the level card. All three are worked out
 * from the same total of points, so they cannot disagree.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getBadgeByExp } from "@/core/tables/badges";
import { getLevelByExp } from "@/core/tables/levelsExp";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { BadgePicture } from "../panels/BadgePicture";
import { LevelCard } from "../panels/LevelCard";
import type { GoalCheckProps } from "./GoalCheckProps";
import { GoalPageFrame } from "./GoalPageFrame";

/**
 * The total at the last look plays no part here: getGoalNews has compared the two already. A
 * learner who has passed several levels at once sees just the one that the present total gives.
 */
export const LevelUpPage = observer(function LevelUpPage({ rootStore, screenDelegate }: GoalCheckProps) {
  const { totalPoint } = rootStore.learningInfoStore.learningState;
  const { text, secondaryText } = usePalette();
  return (
    <GoalPageFrame buttonText={strings.Continue} onPress={screenDelegate.goOn}>
      <View testID="LEVEL_UP" style={styles.center}>
        <BadgePicture badge={getBadgeByExp(totalPoint)} size={180} />
        <DefaultText kind="display" style={[styles.text, { color: text }]}>
          {formatString(gamificationStrings.level, getLevelByExp(totalPoint).id)}
        </DefaultText>
        <DefaultText style={[styles.text, { color: secondaryText }]}>{strings.youAreAwesome}</DefaultText>
      </View>
      <LevelCard totalPoint={totalPoint} isAnimation onPress={screenDelegate.navigateToLevelBadgesScreen} />
    </GoalPageFrame>
  );
});

/**
 * These styles are made once, when the module loads. The text colours come from the palette and
 * are therefore added at render time.
 */
const styles = StyleSheet.create({
  center: { alignItems: "center", gap: 8 },
  text: { textAlign: "center" },
});
