/*
 * Builds the whole screen of a clip game from its name, model class, delegate class and play view.
 * The name picks the game's row, the row and a new clip model feed the game's model, and the
 * delegate gets that screen with a set of shared tools. Mounting starts the delegate and
 * unmounting stops it. The view follows the model: the end screen replaces the stage when it is to
 * show, and otherwise the stage gives an error, an empty state or the clip. The look-up popup lies
 * outside that choice.
 */
import { observer } from "mobx-react-lite";
import { type FunctionComponent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { assertExists } from "@/core/utils/assertExists";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { defineScreen, type ScreenContainer } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { ThemeProvider } from "@/ui-framework/styles/ThemeContext";
import { ObservableVideoDetailScreen } from "@/video/detail/ObservableVideoDetailScreen";
import { LinePlayer } from "@/video/player/LinePlayer";
import { ObservableVideoDetailSettings } from "@/video/settings/ObservableVideoDetailSettings";
import { type ClipGame, clipGameTable } from "../clipGameTable";
import { clipStrings } from "../clipStrings";
import { CongratProgressScreen } from "../congrat/CongratProgressScreen";
import type { ClipGameDelegate } from "./ClipGameDelegate";
import type { ClipGameName, ClipGameParams } from "./ClipGameParams";
import { ClipVideo } from "./ClipVideo";
import { cleanLines } from "./cleanLines";
import { type ClipGameTools, createClipTools } from "./createClipTools";
import { getClipEntries } from "./getClipEntries";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

/**
 * NoInfer leaves Model and Delegate to be inferred from the two classes alone, so a play view that
 * does not fit them is a type error instead of widening them.
 */
interface ClipGameParts<Name, Model, Delegate> {
  name: Name;
  Model: new (game: ClipGame, video: ObservableVideoDetailScreen) => Model;
  Delegate: new (screen: OpenScreen<ClipGameParams, Model>, tools: ClipGameTools) => Delegate;
  /** Below the clip, or beside it. A plain function is made an observer. */
  playView: FunctionComponent<{ screen: NoInfer<Model>; delegate: NoInfer<Delegate> }>;
  /** The keyboard takes its room from the picture, not from the line. */
  isTyped?: boolean;
}

/**
 * Makes the screen of a game that is played on the lines of a clip. Clip, look-up, progress and the end are the same
 * in all of them: a game brings its row in `clipGameTable`, and what the learner does with a line.
 */
export function defineClipGame<
  Name extends ClipGameName,
  Model extends ObservableClipGameScreen,
  Delegate extends ClipGameDelegate<Model>,
>({
  name,
  Model,
  Delegate,
  playView,
  isTyped = false,
}: ClipGameParts<Name, Model, Delegate>): ScreenContainer<Name> {
  // Looked up when the game is defined, not when it is opened, so a name without a row is noticed
  // early.
  const game = assertExists(
    clipGameTable.find((row) => row.screenName === name),
    `No clip game is called ${name}.`,
  );
  const testID = game.testID ?? name;
  // Wrapped once, outside the view. Doing it during a render would give a new component type each
  // time, and React would then remount the play view and lose its state.
  const PlayView = observer(playView);
  return defineScreen({
    name,
    kind: "night",
    // Each game model gets a player and a clip model of its own, with settings that start from
    // what the user store holds.
    model: ({ rootStore }) => {
      const settings = new ObservableVideoDetailSettings(rootStore.userStore.settings.videoDetailSettings);
      return new Model(game, new ObservableVideoDetailScreen(new LinePlayer(), settings));
    },
    delegate: (screen) => new Delegate(screen, createClipTools(screen)),
    onMount: ({ screenDelegate }) => screenDelegate.start(),
    onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
    // Disappearing only pauses the player; the delegate is stopped on unmount.
    onDisappear: ({ observableScreen }) => observableScreen.observableVideoDetailScreen.player.pause(),
    // Back goes to the look-up first. Only when goBack has nothing to do does the press reach
    // backToMain, and the result is true either way.
    onBack: ({ screenDelegate }) => {
      // A play is not thrown away by one touch.
      if (!screenDelegate.tools.lookupDelegate.goBack()) screenDelegate.backToMain();
      return true;
    },
    view: ({ observableScreen: screen, screenDelegate: delegate, passedProps, rootStore }) => {
      // Starts at infinity so that the picture is not hidden before the first layout. It is
      // measured on the box around both halves: at 300 an upright typed game hides the picture, at
      // 400 it keeps it.
      const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
      const { screenLayout: layout, observableCongratScreen, observableVideoDetailScreen: video } = screen;
      // The play view is drawn only when the state is INACTIVE and total is not 0, so it need not
      // handle a game without lines. For an empty game the text depends on cleanLines with its
      // minimum of one word: if a line is left, there is speech, but none that this game took up.
      const { fetchState } = video;
      const { lookupDelegate, popupDelegate, congratDelegate } = delegate.tools;
      // A square layout counts as upright.
      const isLying = layout.width > layout.height;
      // Side by side, the halves do not compete for height, so the picture gives way only in an
      // upright typed game.
      const yields = isTyped && !isLying;
      return (
        <Screen testID={testID} observableScreen={screen} style={{ backgroundColor: stage.ground }}>
          {observableCongratScreen.show ? (
            <CongratProgressScreen
              layout={layout}
              observableScreen={observableCongratScreen}
              screenDelegate={congratDelegate}
              play={screen}
              entries={getClipEntries(rootStore.setStore, passedProps) ?? {}}
            />
          ) : (
            <GameStage
              step={screen.passed}
              topBarID={`${testID}_TOP_BAR`}
              layout={layout}
              top={
                <>
                  <StageButton
                    testID="BACK_BTN"
                    icon="x"
                    label={strings.Close}
                    onPress={delegate.backToMain}
                  />
                  {screen.total > 0 ? <GameProgress done={screen.passed} total={screen.total} /> : null}
                </>
              }
            >
              {fetchState === ActivityState.ERROR ? (
                <StateView kind="error" onAction={delegate.load} />
              ) : fetchState === ActivityState.INACTIVE && screen.total === 0 ? (
                <StateView
                  kind="empty"
                  text={cleanLines(video.lines).length > 0 ? clipStrings.shortLines : clipStrings.noLines}
                  actionText={strings.Close}
                  onAction={delegate.backToMain}
                />
              ) : (
                <View
                  style={[styles.halves, isLying ? styles.lying : undefined]}
                  onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
                >
                  <ClipVideo
                    screen={screen}
                    delegate={delegate}
                    isHidden={yields && room < TYPING_ROOM}
                    style={isLying ? styles.beside : yields ? styles.yielding : undefined}
                  />
                  <View style={[styles.play, yields ? styles.typed : undefined]}>
                    {fetchState === ActivityState.INACTIVE ? (
                      <PlayView screen={screen} delegate={delegate} />
                    ) : null}
                  </View>
                </View>
              )}
            </GameStage>
          )}
          <ThemeProvider theme={Theme.DARK}>
            <PopupLookup
              screenLayout={layout}
              observableScreen={video.popup}
              observableTranslateScreen={video.translate}
              screenDelegate={popupDelegate}
              closePopup={lookupDelegate.close}
            />
          </ThemeProvider>
        </Screen>
      );
    },
  });
}

/** With less, what is left of the picture would be a strip. */
const TYPING_ROOM = 360;

/**
 * The yielding and typed styles work together: the play half starts from the height of its
 * content, and a shrink factor of 1000 against 1 makes the picture take nearly all of the loss.
 */
const styles = StyleSheet.create({
  halves: { flex: 1, gap: 4 },
  lying: { flexDirection: "row", gap: 24 },
  beside: { flex: 1, alignSelf: "flex-start" },
  yielding: { flexShrink: 1000 },
  play: { flex: 1, gap: 8 },
  typed: { flexBasis: "auto" },
});
