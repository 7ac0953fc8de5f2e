/*
 * Shows the start of the app and sets it going. On mount the delegate listens for progress and
 * begins the start, while files for the likely first screen are fetched alongside. The view
 * follows the model's `stage`: nothing at first, then progress, a failure with a retry, or an
 * update to accept or put off. The splash screen covers the empty time and is hidden when there is
 * something to show or when this screen unmounts.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ScreenName } from "@/core/enums/ScreenName";
import { loadStrings, strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { waitForFirstScreen } from "@/core/utils/waitForFirstScreen";
import { fonts } from "@/platform/fonts";
import { Navigation } from "@/platform/navigation";
import { splashScreen } from "@/platform/splash-screen";
import type { ObservableHistoryLoginStore } from "@/state/histories/ObservableHistoryLoginStore";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ObservablePreloadScreen, PreloadScreenDelegate } from "./PreloadScreenDelegate";
import { startUpStrings } from "./startUpStrings";
import { TrackingPermissionDelegate } from "./TrackingPermissionDelegate";

type Logins = Pick<ObservableHistoryLoginStore, "load" | "histories">;

/** What a browser has to fetch around the start. Whatever fails here is asked for again by whoever needs it. */
const startFiles = {
  /** While the databases open. Who has signed in on this device mostly still is, and goes on to the tabs. */
  async fetchForFirstScreen(logins: Logins): Promise<void> {
    // The histories are read after loading, as the guess at the first screen depends on them: one
    // entry or more means the tabs, none the welcome screen.
    await logins.load();
    const screen = logins.histories.length > 0 ? ScreenName.COURSE_ALL_SCREEN : ScreenName.WELCOME_SCREEN;
    // `allSettled` lets the font go on loading when the screen's preload fails, and the other way
    // round.
    await Promise.allSettled([Navigation.preload(screen), Feather.loadFont()]);
  },

  /**
   * Once the first screen stands: the other cuts and languages must be there before they are shown, and signing in or
   * out leads to the other screen.
   */
  async fetchRest(): Promise<void> {
    // Waiting keeps these downloads from competing with what the first screen itself still has to
    // fetch.
    await waitForFirstScreen();
    await Promise.allSettled([
      fonts.loadRest(),
      loadStrings(...Object.values(DisplayLanguage)),
      Navigation.preload(ScreenName.WELCOME_SCREEN),
      Navigation.preload(ScreenName.COURSE_ALL_SCREEN),
    ]);
  },
};

export const PreloadScreenContainer = defineScreen({
  name: ScreenName.PRELOAD_SCREEN,
  model: () => new ObservablePreloadScreen(),
  delegate: (screen) => new PreloadScreenDelegate(screen),
  // Listening must come before `preload`, or the first progress steps would pass unheard. The
  // tracking question and the file fetch are not awaited, so neither holds up the start.
  onMount: ({ screenDelegate, dialogDelegate, rootStore }) => {
    void new TrackingPermissionDelegate(dialogDelegate).showConfirmTracking();
    screenDelegate.autoUpdateMessage();
    screenDelegate.preload();
    void startFiles.fetchForFirstScreen(rootStore.historyLoginStore);
  },
  // A quick start ends before `Stages` has shown anything, so the splash screen may still be up
  // and has to be hidden here too.
  onUnmount: () => {
    splashScreen.hide();
    void startFiles.fetchRest();
  },
  view: (screen) => (
    <Screen testID="PRELOAD_SCREEN" observableScreen={screen.observableScreen}>
      <Stages {...screen} />
    </Screen>
  ),
});

interface Props {
  observableScreen: ObservablePreloadScreen;
  screenDelegate: PreloadScreenDelegate;
}

/** A usual start is over before this: showing anything earlier would only flicker. */
const PATIENCE = 1000;

/** Empty like the page to come, unless the start takes long, fails or finds an update. */
const Stages = observer(function Stages(props: Props) {
  const { stage } = props.observableScreen;
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    // The third argument is passed to the callback, so this calls `setLate(true)` after 1000 ms.
    const timer = setTimeout(setLate, PATIENCE, true);
    return () => clearTimeout(timer);
  }, []);
  // A failure after 400 ms is shown at once, while a start still running appears only after the
  // full second.
  const isShown = isLate || stage !== "starting";
  useEffect(() => {
    // Effects run after rendering, so the splash screen goes when the content is already in place.
    if (isShown) splashScreen.hide();
  }, [isShown]);
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!isShown) return null;
  // Starting and updating share a component, which tells them apart by `stage` itself.
  const Stage = { starting: Starting, updating: Starting, failed: Failed, offeringUpdate: UpdateOffer }[
    stage
  ];
  return (
    <ScrollView contentContainerStyle={styles.page} alwaysBounceVertical={false}>
      <Stage {...props} />
    </ScrollView>
  );
});

/**
 * During an update the fixed text stands until `percent` reaches 100, when `message` takes over
 * with the delegate's word that it succeeded. During a start, `smallMessage` goes on a second line
 * if there is one.
 */
const Starting = observer(function Starting({ observableScreen }: Props) {
  const { stage, message, smallMessage, percent } = observableScreen;
  const { text, note } = usePalette();
  return (
    <>
      <Picture source={require("@/assets/art/mark.svg")} width={96} />
      {stage === "updating" ? (
        <DefaultText kind="listTitle" style={{ color: text }}>
          {percent < 100 ? startUpStrings.updating : message}
        </DefaultText>
      ) : (
        <LoadingLines size={64} />
      )}
      <View style={styles.progress}>
        <ProgressBar fillValue={percent} />
      </View>
      {stage === "starting" ? (
        <DefaultText kind="note" role="status" style={[styles.text, { color: note }]}>
          {smallMessage ? `${message}\n${smallMessage}` : message}
        </DefaultText>
      ) : null}
    </>
  );
});

const Failed = observer(function Failed({ observableScreen, screenDelegate }: Props) {
  const { text, secondaryText, note } = usePalette();
  // An obstacle picks its own text and hides the ways to reach support, since the learner can
  // remove it. Without one, `hasLosses` decides between the text about downloading again and the
  // one that nothing is lost. The error's own words then stand at the end, trimmed so that an
  // empty part leaves no blank line.
  const { obstacle, hasLosses, message, smallMessage } = observableScreen;
  return (
    <>
      <Picture source={obstacle ? tovi.look : tovi.sad} width={112} />
      <DefaultText kind="title" role="heading" style={[styles.text, { color: text }]}>
        {startUpStrings.cannotStart}
      </DefaultText>
      <DefaultText role="alert" style={[styles.text, { color: secondaryText }]}>
        {startUpStrings[obstacle ?? (hasLosses ? "mustDownload" : "nothingLost")]}
      </DefaultText>
      <Button
        testID="RETRY"
        size={ButtonSize.LARGE}
        text={strings.tryAgain}
        onPress={screenDelegate.preload}
      />
      {obstacle ? null : (
        <>
          <View style={styles.help}>
            <Button
              testID="FEEDBACK_BUG"
              kind="text"
              text={startUpStrings.writeToUs}
              onPress={screenDelegate.feedbackBug}
            />
            <Button
              testID="CHAT_WITH_US"
              kind="text"
              text={strings.chatWithUs}
              onPress={screenDelegate.chatWithUs}
            />
          </View>
          <DefaultText kind="note" style={[styles.text, { color: note }]}>
            {`${message}\n${smallMessage}`.trim()}
          </DefaultText>
        </>
      )}
    </>
  );
});

/**
 * Reads nothing observable, so it needs no `observer`. Both buttons can lead on to the waiting
 * first screen: skipping does so directly, installing when the update fails.
 */
function UpdateOffer({ screenDelegate }: Props) {
  const { text } = usePalette();
  return (
    <>
      <Picture source={tovi.joy} width={112} />
      <DefaultText kind="title" role="heading" style={[styles.text, { color: text }]}>
        {startUpStrings.updateReady}
      </DefaultText>
      <Button
        size={ButtonSize.LARGE}
        text={startUpStrings.updateNow}
        onPress={screenDelegate.installUpdate}
      />
      <Button kind="text" text={strings.btnUpdateLater} onPress={screenDelegate.skipUpdate} />
    </>
  );
}

/**
 * `flexGrow` on the page centres short content and still lets content taller than the window
 * scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
  text: { maxWidth: 340, textAlign: "center" },
  help: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  progress: { width: 200 },
});
