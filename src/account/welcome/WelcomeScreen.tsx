/*
 * Shows the first page or IntroScreen2, whichever currentScreenIndex in the model names. The
 * presses on both go to the same WelcomeScreenDelegate, which moves that index or pushes another
 * screen; nothing here changes the index directly. The first page measures itself by screenLayout:
 * a wide screen gets the picture beside the texts, any other gets one column, and a low one gets
 * smaller type and, in the column, narrower gaps and a small picture.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { columnWidths } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { languageNames } from "@/state/display-language/DisplayLanguageDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { IntroScreen2 } from "./IntroScreen2";
import { WatchingPicture } from "./WatchingPicture";
import { ObservableWelcomeScreen, WelcomeScreenDelegate } from "./WelcomeScreenDelegate";
import { welcomeStrings } from "./welcomeStrings";

/** Beside the texts nothing else gives the picture its height. */
const PICTURE_HEIGHT = 380;
/** Below this height everything moves closer: both buttons must be in sight without scrolling. */
const ROOMY_HEIGHT = 660;

export const WelcomeScreenContainer = defineScreen({
  name: ScreenName.WELCOME_SCREEN,
  // Holds the page index, which starts at 0, so a new model begins on the first page.
  model: () => new ObservableWelcomeScreen(),
  // Gets the open screen as a whole and takes the model and the navigator from it when a method
  // runs.
  delegate: (screen) => new WelcomeScreenDelegate(screen),
  onAppear: ({ screenDelegate, rootStore }) => {
    // The answers of an earlier learner are not those of the next.
    rootStore.onboardingSettingStore.reset();
    // Nothing waits for the outcome: checkUpdate returns no value, so the page can be used
    // meanwhile.
    screenDelegate.checkUpdate();
  },
  // The result tells whether a page was turned: from page 1 it goes to page 0 and gives true, on
  // page 0 it gives false and changes nothing.
  onBack: ({ screenDelegate }) => screenDelegate.showPreviousPage(),
  view: (screen) => {
    // The delegate's methods are arrow functions held in fields, so they can be handed over as
    // bare callbacks below without losing their this.
    const { observableScreen, screenDelegate } = screen;
    return (
      <Screen testID="WELCOME_SCREEN" observableScreen={observableScreen}>
        {observableScreen.currentScreenIndex === 0 ? (
          <FirstPage {...screen} />
        ) : (
          <IntroScreen2
            screenLayout={observableScreen.screenLayout}
            onPressPrev={screenDelegate.showPreviousPage}
            onPressStart={screenDelegate.start}
            onPressLogin={screenDelegate.logIn}
          />
        )}
      </Screen>
    );
  },
});

interface Props {
  observableScreen: ObservableWelcomeScreen;
  screenDelegate: WelcomeScreenDelegate;
}

/**
 * The observer wrapper makes this component follow the observables that it reads while rendering.
 */
const FirstPage = observer(function FirstPage(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { screenLayout } = observableScreen;
  const { text } = usePalette();
  // A square screen counts as not wide and gets the column.
  const isWide = screenLayout.width > screenLayout.height;
  // At a height of 659 the page is tight, at 660 it is not. The wide layout takes only the smaller
  // title from this.
  const isTight = screenLayout.height < ROOMY_HEIGHT;

  // Shared by both layouts. The fragment adds no view of its own, so the name and the title are
  // separate children of the column or the half, and the gap set there falls between them too.
  const heading = (
    <>
      <View style={styles.name}>
        <Picture source={require("@/assets/art/mark.svg")} width={34} />
        <DefaultText role="heading" kind="display" style={{ color: text }}>
          Tovi
        </DefaultText>
      </View>
      <DefaultText
        role="heading"
        aria-level={2}
        kind={isTight ? "title" : "display"}
        style={[styles.title, { color: text }]}
      >
        {welcomeStrings.title}
      </DefaultText>
    </>
  );
  // One view around both buttons keeps them together: the column spreads its children with
  // space-between and would otherwise pull them apart.
  const buttons = (
    <View style={styles.buttons}>
      <Button
        testID="START_BTN"
        size={ButtonSize.X_LARGE}
        text={welcomeStrings.start}
        onPress={screenDelegate.start}
      />
      <Button
        testID="LOGIN_BTN"
        kind="tinted"
        size={ButtonSize.X_LARGE}
        text={welcomeStrings.haveAccount}
        onPress={screenDelegate.logIn}
      />
    </View>
  );
  // The content grows to fill a high screen and scrolls on a low one. In the wide layout the
  // picture may take what the vertical padding leaves, twice 56, hence the 112: a height of 400
  // gives 288, and from 492 on it stays at 380. The last two buttons are placed absolutely in the
  // top corners, so they take no room in either layout.
  return (
    <ScrollView contentContainerStyle={styles.page} alwaysBounceVertical={false}>
      {isWide ? (
        <View style={styles.wide}>
          <View style={[styles.half, { height: Math.min(screenLayout.height - 112, PICTURE_HEIGHT) }]}>
            <WatchingPicture />
          </View>
          <View style={styles.half}>
            {heading}
            {buttons}
          </View>
        </View>
      ) : (
        <View style={[styles.column, isTight ? styles.tight : undefined]}>
          {heading}
          <WatchingPicture isSmall={isTight} />
          {buttons}
        </View>
      )}
      <Button
        testID="INTRO_BTN"
        kind="text"
        icon="help-circle"
        text={welcomeStrings.howItWorks}
        style={styles.intro}
        onPress={screenDelegate.showNextPage}
      />
      <Button
        testID="LANGUAGE_BTN"
        kind="text"
        icon="globe"
        text={languageNames[getLanguage()]}
        label={`${welcomeStrings.language}: ${languageNames[getLanguage()]}`}
        style={styles.language}
        onPress={screenDelegate.chooseLanguage}
      />
    </ScrollView>
  );
});

/**
 * The column's top padding of 48 keeps the heading below the corner buttons. Its side padding of
 * 24 less the title's margin of 16 leaves the title 8 from the edge. The tight style must come
 * after the column style in the array, since the later one wins: the gap falls from 16 to 12 and
 * the bottom padding from 24 to 16.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  column: {
    flexGrow: 1,
    width: "100%",
    maxWidth: columnWidths.form,
    maxHeight: 900,
    justifyContent: "space-between",
    gap: 16,
    paddingHorizontal: 24,
    paddingTop: 48,
    paddingBottom: 24,
  },
  tight: { gap: 12, paddingBottom: 16 },
  wide: {
    flexDirection: "row",
    alignItems: "center",
    gap: 64,
    width: "100%",
    maxWidth: columnWidths.wide,
    paddingHorizontal: 32,
    paddingVertical: 56,
  },
  half: { flex: 1, gap: 24 },
  name: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 12 },
  // Reaches beyond the buttons, or narrow phones would leave its last word alone on a line.
  title: { textAlign: "center", letterSpacing: -0.6, marginHorizontal: -16 },
  buttons: { gap: 12 },
  intro: { position: "absolute", top: 8, left: 8 },
  language: { position: "absolute", top: 8, right: 8 },
});
