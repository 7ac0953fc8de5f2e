/*
 * Defines the screen that shows the learner's badge above a list of all badges. The one input is
 * the point total passed to the screen: the header derives the current badge from it, and each row
 * compares it with the points that its badge takes. Header and rows therefore agree only as long
 * as the badge table and the table of points do. Both parts are private to the screen and share
 * its style sheet.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatNumber } from "@/core/strings/formatNumber";
import { getStrings } from "@/core/strings/getStrings";
import { badges, getBadgeByExp, type LevelBadge } from "@/core/tables/badges";
import { getMaxExpByLevelBadge } from "@/core/tables/levelsExp";
import { Images } from "@/core/theme/Images";
import { getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { BadgePicture } from "../panels/BadgePicture";

/** The badge that the learner has now. */
function AvatarLevelBadges({ userPoint }: { userPoint: number }) {
  const { text, secondaryText } = usePalette();
  // The badge is derived from the points here, so a caller cannot pass a badge and a total that
  // disagree.
  const badge = getBadgeByExp(userPoint);
  return (
    <View style={styles.header}>
      <BadgePicture badge={badge} size={151} />
      <DefaultText numberOfLines={1} adjustsFontSizeToFit style={[styles.title, { color: text }]}>
        {getStrings(badge.name)}
      </DefaultText>
      <DefaultText kind="listTitle" numberOfLines={1} style={{ color: secondaryText }}>
        {`${formatNumber(userPoint)} XP`}
      </DefaultText>
    </View>
  );
}

interface ItemBadgesProps {
  badge: LevelBadge;
  /** The points that it takes. */
  point: number;
  /** Not reached yet. */
  isDisable: boolean;
}

/**
 * The row does not compare any points itself; the list below decides what is reached and passes
 * the result in.
 */
function ItemBadges({ badge, point, isDisable }: ItemBadgesProps) {
  // A badge not yet reached is dimmed in two ways: its texts switch to the note colour, while
  // opacity is applied to the picture alone. The top line and the point icon look the same in
  // every row.
  const { text, note, secondaryText, accentText, hairline } = usePalette();
  return (
    <View
      testID={`BADGE_${badge.id}`}
      accessible
      aria-disabled={isDisable}
      style={[styles.row, { borderTopColor: hairline }]}
    >
      <View style={{ opacity: isDisable ? 0.5 : 1 }}>
        <BadgePicture badge={badge} size={72} />
      </View>
      <DefaultText kind="listTitle" style={[styles.name, { color: isDisable ? note : text }]}>
        {getStrings(badge.name)}
      </DefaultText>
      <DefaultText kind="translation" style={{ color: isDisable ? note : secondaryText }}>
        {`> ${formatNumber(point)}`}
      </DefaultText>
      <Picture source={Images.POINT} width={18} tintColor={accentText} />
    </View>
  );
}

declare module "@/ui-framework/containers/ScreenParams" {
  // Declaration merging adds this entry to the shared interface. The view below destructures the
  // same userPoint, so the two have to change together.
  interface ScreenParams {
    /** All points of the learner. */
    [ScreenName.LEVEL_BADGES_SCREEN]: { userPoint: number };
  }
}

/** The learner's badge, and all that there are to reach. */
export const LevelBadgesScreenContainer = defineScreen({
  name: ScreenName.LEVEL_BADGES_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // A function, so the text is looked up when the title is asked for and not once when the module
  // loads.
  title: () => gamificationStrings.badges,
  view: ({ observableScreen, passedProps: { userPoint } }) => (
    <Screen testID="LEVEL_BADGES_SCREEN" observableScreen={observableScreen}>
      <PageFlatList
        tabIndex={0}
        data={badges}
        keyExtractor={({ key }) => key}
        contentContainerStyle={[
          styles.list,
          { paddingHorizontal: getPageMargin(observableScreen.screenLayout.width) },
        ]}
        ListHeaderComponent={<AvatarLevelBadges userPoint={userPoint} />}
        renderItem={({ item }) => {
          // A total equal to the threshold is enough: with 500 points, a badge that takes 500 is
          // shown as reached and one that takes 501 is dimmed.
          const point = getMaxExpByLevelBadge(item.id);
          return <ItemBadges badge={item} point={point} isDisable={userPoint < point} />;
        }}
      />
    </Screen>
  ),
});

/**
 * The side margin of the list is missing here because it depends on the screen's width; it is
 * added when the view renders.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  header: { alignItems: "center", paddingHorizontal: 16, paddingVertical: 24, gap: 4 },
  title: { fontSize: 28, lineHeight: 38, letterSpacing: 6, fontWeight: "700" },
  row: {
    minHeight: 104,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
});
