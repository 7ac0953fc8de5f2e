/*
 * Draws the list of games and ties it to its model and delegate. The view reads the observable
 * model and the current set, and hands taps on to the delegate; only the flag opens a menu through
 * a delegate of its own. On mount, `start` may replace this screen with a game that was asked for,
 * and until then a loading view stands where the list would be. Each return to the screen is a
 * chance to ask for a rating.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { nameLanguage } from "@/core/strings/nameLanguage";
import { getListMargin, isWide } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { gameStrings } from "@/state/games/gameStrings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getFlag } from "@/ui-framework/controls/getFlag";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { nameCategories } from "../framework/texts/nameCategories";
import { GameSign } from "../framework/views/GameSign";
import { gameSettingStrings } from "../settings/gameSettingStrings";
import { type LearnParams, LearnScreenDelegate, ObservableLearnScreen } from "./LearnScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  // TypeScript merges this entry into the shared map of screens and their params, which gives
  // `passedProps` of this screen its type.
  interface ScreenParams {
    [ScreenName.LEARN_SCREEN]: LearnParams;
  }
}

/** All games that the chosen word books can be practised with. */
export const LearnScreenContainer = defineScreen({
  name: ScreenName.LEARN_SCREEN,
  // The model has to exist before the delegate: the delegate's constructor copies the passed
  // category names into it.
  model: () => new ObservableLearnScreen(),
  // From its constructor on, the delegate also watches the current set. When another set is
  // chosen, the category names become undefined, which stands for all word books.
  delegate: (screen) => new LearnScreenDelegate(screen),
  view: (screen) => {
    const { observableScreen, rootStore, screenDelegate } = screen;
    // `isOpening` goes back to false when the replacing game fails to open, and the list then
    // appears after all. `selectedCategoryNames` may be undefined, so `nameCategories` has to cope
    // with that as well.
    const { isOpening, screenLayout, selectedCategoryNames } = observableScreen;
    // Without a current set only the flag button is left out; the list of games is still worked
    // out and drawn.
    const { currentSet } = rootStore.setStore;
    // The width sets the margins and the number of columns. Two cards of 48.5% take 97% of a row,
    // and the gap of 12 has to fit into the other 3%: that needs a row of at least 400, since 3%
    // of 400 is 12. In a narrower row the second card would wrap.
    const { width } = screenLayout;
    const { page, text, secondaryText } = usePalette();
    return (
      <Screen
        testID="LEARN_SCREEN"
        observableScreen={observableScreen}
        useSafeAreaView
        style={{ backgroundColor: page }}
      >
        <ScreenBar
          left={<BackButton testID="LEARN_SCREEN_BACK_BTN" onPress={screenDelegate.back} />}
          right={
            <>
              <BarButton
                testID="HELP_BTN"
                icon="help-circle"
                label={gameViewStrings.help}
                onPress={screenDelegate.showHelp}
              />
              <BarButton
                testID="OPEN_SETTINGS_BTN"
                icon="settings"
                label={gameSettingStrings.practiceSettings}
                onPress={screenDelegate.openSettings}
              />
              {currentSet ? (
                <Touchable
                  testID="SHOW_SET_SELECTION_MENU_BTN"
                  aria-label={nameLanguage(currentSet.learningLanguageCode)}
                  style={styles.flag}
                  onPress={() => new SetSelectionMenuDelegate(screen).showActiveSetsForSetSelection()}
                >
                  <Picture source={getFlag(currentSet.learningCountryCode)} width={26} />
                </Touchable>
              ) : null}
            </>
          }
        />
        {isOpening ? (
          <LoadingView />
        ) : (
          <PageScrollView
            testID="LEARN_LIST"
            contentContainerStyle={[styles.content, { paddingHorizontal: getListMargin(width) }]}
          >
            <View style={styles.titles}>
              <DefaultText kind="title" role="heading" style={{ color: text }}>
                {gameStrings.choosePractice}
              </DefaultText>
              <DefaultText kind="translation" numberOfLines={2} style={{ color: secondaryText }}>
                {formatString(gameStrings.practiceWith, nameCategories(selectedCategoryNames))}
              </DefaultText>
            </View>
            <View style={styles.games}>
              {screenDelegate.games.map(({ screenName, testID, icon, getName, getDescription }) => (
                <Card
                  key={screenName}
                  testID={testID}
                  style={[styles.game, { width: isWide(width) ? "48.5%" : "100%" }]}
                  onPress={() => screenDelegate.openGame(screenName)}
                >
                  <GameSign icon={icon} size={52} />
                  <View style={styles.fill}>
                    <DefaultText kind="listTitle" style={{ color: text }}>
                      {getName()}
                    </DefaultText>
                    <DefaultText kind="note" style={{ color: secondaryText }}>
                      {getDescription()}
                    </DefaultText>
                  </View>
                </Card>
              ))}
            </View>
          </PageScrollView>
        )}
      </Screen>
    );
  },
  // Does nothing unless `modeGame` matches the mode of a game in the table, so the list simply
  // stays.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // Harmless on the first appearance, as no round is finished yet and three are needed. Going
  // straight on to another game sets the count back: two rounds, a switch and two more rounds make
  // 2, and no question is asked.
  onAppear: ({ screenDelegate }) => screenDelegate.offerRating(),
});

/**
 * Colours are missing here because they come from the palette while the view is drawn. The flag's
 * box of 44 gives the picture, 26 wide, a larger area to tap.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  flag: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  content: { gap: 16, paddingBottom: 32 },
  titles: { gap: 4 },
  games: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", gap: 12 },
  game: { flexDirection: "row", alignItems: "center", gap: 16 },
});
