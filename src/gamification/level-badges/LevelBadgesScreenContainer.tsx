/*
 * Defines the screen with the learner's badge as the list's header and one row for each badge in
 * the table. The point total passed to the screen drives both: it selects the badge in the header
 * and decides which rows are dimmed.
 */
import { FlatList, StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { badges, getBadgeByExp } from "@/core/tables/badges";
import { getMaxExpByLevelBadge } from "@/core/tables/levelsExp";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { gamificationStrings } from "../gamificationStrings";
import { AvatarLevelBadges } from "./AvatarLevelBadges";
import { ItemBadges } from "./ItemBadges";

/**
 * Merges the screen's parameters into the shared interface; the view reads the same userPoint, so
 * both change together.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** All points of the learner. */
    [ScreenName.LEVEL_BADGES_SCREEN]: { userPoint: number };
  }
}

/** The learner's badge, and all that there are to reach. */
export const LevelBadgesScreenContainer = defineScreen({
  name: ScreenName.LEVEL_BADGES_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // Read on each call, not once at load.
  title: () => gamificationStrings.badges,
  view: ({ observableScreen, passedProps: { userPoint } }) => (
    <Screen testID="LEVEL_BADGES_SCREEN" observableScreen={observableScreen}>
      <FlatList
        tabIndex={0}
        data={badges}
        keyExtractor={({ key }) => key}
        contentContainerStyle={[
          styles.list,
          { paddingHorizontal: getPageMargin(observableScreen.screenLayout.width) },
        ]}
        ListHeaderComponent={<AvatarLevelBadges badge={getBadgeByExp(userPoint)} number={userPoint} />}
        renderItem={({ item }) => {
          // Reaching the threshold exactly is enough: 500 points enable a badge that takes 500,
          // but not one that takes 501.
          const point = getMaxExpByLevelBadge(item.id);
          return <ItemBadges badge={item} point={point} isDisable={userPoint < point} />;
        }}
      />
    </Screen>
  ),
});

const styles = StyleSheet.create({ list: { paddingBottom: 24 } });
