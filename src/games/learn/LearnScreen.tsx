import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { getListMargin, isWide } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { gameStrings } from "@/exercises/gameStrings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getFlag } from "@/ui-framework/controls/getFlag";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { nameCategories } from "../framework/texts/nameCategories";
import { GameSign } from "../framework/views/GameSign";
import { gameSettingStrings } from "../settings/gameSettingStrings";
import { InAppRatingDelegate } from "./InAppRatingDelegate";
import { LearnScreenDelegate } from "./LearnScreenDelegate";

interface Props {
  props: Pick<ScreenProps, "rootStore">;
  observableScreen: ObservableScreen;
  screenDelegate: { learn: LearnScreenDelegate; setMenu: SetSelectionMenuDelegate };
}

/** All games that the chosen word books can be practised with. */
const LearnScreen = observer(function LearnScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { learn, setMenu } = screenDelegate;
  const { currentSet } = props.props.rootStore.setStore;
  const { width } = observableScreen.screenLayout;
  const { page, text, secondaryText } = usePalette();
  return (
    <Screen
      testID="LEARN_SCREEN"
      observableScreen={observableScreen}
      useSafeAreaView
      style={{ backgroundColor: page }}
    >
      <ScreenBar
        left={<BackButton testID="LEARN_SCREEN_BACK_BTN" onPress={learn.back} />}
        right={
          <>
            <BarButton
              testID="HELP_BTN"
              icon="help-circle"
              label={gameViewStrings.help}
              onPress={learn.showHelp}
            />
            <BarButton
              testID="OPEN_SETTINGS_BTN"
              icon="settings"
              label={gameSettingStrings.practiceSettings}
              onPress={learn.openSettings}
            />
            {currentSet ? (
              <Touchable
                testID="SHOW_SET_SELECTION_MENU_BTN"
                aria-label={currentSet.learningLanguage.fullName}
                style={styles.flag}
                onPress={() => setMenu.showActiveSetsForSetSelection()}
              >
                <Picture source={getFlag(currentSet.learningCountryCode)} width={26} />
              </Touchable>
            ) : null}
          </>
        }
      />
      {learn.isOpening ? (
        <LoadingView />
      ) : (
        <ScrollView
          testID="LEARN_LIST"
          contentContainerStyle={[styles.content, { paddingHorizontal: getListMargin(width) }]}
        >
          <View style={styles.titles}>
            <DefaultText kind="title" role="heading" style={{ color: text }}>
              {gameStrings.choosePractice}
            </DefaultText>
            <DefaultText kind="translation" numberOfLines={2} style={{ color: secondaryText }}>
              {formatString(gameStrings.practiceWith, nameCategories(learn.selectedCategoryNames))}
            </DefaultText>
          </View>
          <View style={styles.games}>
            {learn.games.map(({ screenName, testID, icon, getName, getDescription }) => (
              <Card
                key={screenName}
                testID={testID}
                style={[styles.game, { width: isWide(width) ? "48.5%" : "100%" }]}
                onPress={() => learn.openGame(screenName)}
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
        </ScrollView>
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  flag: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  content: { gap: 16, paddingBottom: 32 },
  titles: { gap: 4 },
  games: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", gap: 12 },
  game: { flexDirection: "row", alignItems: "center", gap: 16 },
});

interface LearnParams {
  /** Absent: all word books. */
  selectedCategoryNames?: readonly string[];
  /** The game that opens in the place of this screen. */
  modeGame?: ModeMixGame;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LEARN_SCREEN]: LearnParams;
  }
}

export const LearnScreenContainer = defineScreen({
  name: ScreenName.LEARN_SCREEN,
  kind: "page",
  delegate: ({ passedProps, eventBus, observer, navigatorDelegate, dialogDelegate, rootStore }) => {
    const { setStore, globalVarStore, userStore, networkStore } = rootStore;
    const takesAll = globalVarStore.dataStorage.isAllWb === true;
    return {
      learn: new LearnScreenDelegate(
        observer,
        setStore,
        new InAppRatingDelegate(eventBus, userStore, networkStore, dialogDelegate),
        navigatorDelegate,
        takesAll ? undefined : passedProps.selectedCategoryNames,
        passedProps.modeGame,
      ),
      setMenu: new SetSelectionMenuDelegate({ eventBus, rootStore, navigatorDelegate }),
    };
  },
  view: LearnScreen,
  onMount: ({ screenDelegate }) => screenDelegate.learn.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.learn.offerRating(),
});
