/*
 * Lists the ways to earn coins in two groups, the repeated ones and those that pay once, and each
 * row leads to the place where it is done. Marks on the right come from the stored user and the
 * learning state. The page only reads that state; the changes happen on the screens that it opens.
 */
import { StyleSheet, View } from "react-native";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { openTab } from "@/ui-framework/root/openTab";
import { CoinPage } from "../coins/CoinPage";
import { coinStrings } from "../coins/coinStrings";

/** What brings coins, each with the way there. */
export const HowToGetCoinScreenContainer = defineScreen({
  name: ScreenName.HOW_TO_GET_COIN,
  view: (screen) => {
    // Some rows push a screen through this navigator, while the streak, level and rating rows can
    // switch to another tab through openTab.
    const { rootStore, navigatorDelegate } = screen;
    const { currentUser } = rootStore.userStore;
    // Decides both the mark and the press of the rating row, so the row that says coins are
    // waiting is also the one that opens the gift. Otherwise a press leads to the tab with
    // MORE_SCREEN.
    const { isReviewUnpaid } = rootStore.learningInfoStore.learningState;
    // Opens the gift box with the rating activity and its texts. It is reached only while the
    // review is unpaid.
    const claimReview = () =>
      navigatorDelegate.showLightBox(ScreenName.GIFT_LIGHT_BOX_SCREEN, {
        coinActivity: CoinActivity.RATE_APP,
        title: strings.weRespectAllResponds,
        description: strings.yourReviewDesc,
      });
    // Without a user the empty object leaves both flags undefined, so the rows show no mark
    // instead of failing. A row marked as done can still be pressed: the mark changes its text on
    // the right and nothing else.
    const { checkedIn, userCompletedProfile } = currentUser ?? {};
    return (
      <CoinPage screen={screen} title={strings.howToGetCoin}>
        <View style={styles.groups}>
          <SectionGroup header={coinStrings.ways}>
            <SectionRow
              showArrow
              testID="CHECK_IN_ROW"
              icon="gift"
              leftText={coinStrings.wayCheckIn}
              rightText={checkedIn ? coinStrings.done : undefined}
              onPress={() => navigatorDelegate.push(ScreenName.CHECK_IN_SCREEN)}
            />
            <SectionRow
              showArrow
              icon="target"
              leftText={coinStrings.wayStreak}
              onPress={() => openTab(ScreenName.TRACKING_SCREEN)}
            />
            <SectionRow
              showArrow
              icon="trending-up"
              leftText={coinStrings.wayLevel}
              onPress={() => openTab(ScreenName.TRACKING_SCREEN)}
            />
          </SectionGroup>
          <SectionGroup header={coinStrings.waysOnce}>
            <SectionRow
              showArrow
              testID="COMPLETE_PROFILE_ROW"
              icon="user"
              leftText={coinStrings.wayProfile}
              rightText={userCompletedProfile ? coinStrings.done : undefined}
              onPress={() => navigatorDelegate.push(ScreenName.COMPLETE_PROFILE_SCREEN)}
            />
            <SectionRow
              showArrow
              testID="RATE_ROW"
              icon="star"
              leftText={coinStrings.wayRate}
              rightText={isReviewUnpaid ? coinStrings.coinsWaiting : undefined}
              onPress={isReviewUnpaid ? claimReview : () => openTab(ScreenName.MORE_SCREEN)}
            />
          </SectionGroup>
        </View>
      </CoinPage>
    );
  },
});

// The groups bring the margin of a page along.
const styles = StyleSheet.create({ groups: { marginHorizontal: -16, marginTop: -8 } });
