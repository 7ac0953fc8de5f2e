/*
 * Lays out a clip game and decides what the learner sees: the congratulation screen, an error with
 * a way to load again, a note that there is nothing to play, or the picture with the game's own
 * controls. The choice follows the observable models, so a delegate changes the view by changing
 * the state. The word popup stands outside these cases and is rendered with each of them.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { ThemeProvider } from "@/ui-framework/styles/ThemeContext";
import type { ClipEntries } from "@/video/progress/GameEntry";
import { clipStrings } from "../clipStrings";
import { CongratProgressScreen } from "../congrat/CongratProgressScreen";
import type { ClipGameDelegate } from "./ClipGameDelegate";
import { ClipVideo } from "./ClipVideo";
import { cleanLines } from "./cleanLines";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

interface Props {
  screen: ObservableClipGameScreen;
  delegate: ClipGameDelegate;
  /**
   * Typing needs room for the controls, so in an upright layout the picture shrinks or goes.
   */
  isTyped: boolean;
  /** Read when the game is over. */
  getEntries(): ClipEntries;
  /**
   * Rendered once the fetch state is INACTIVE and there is something to play, so a game's controls
   * needn't handle a clip that is still loading.
   */
  children: ReactNode;
}

/** A clip over what the learner does with its lines, or beside it where the screen lies. */
export const ClipGameScreen = observer(function ClipGameScreen(props: Props) {
  const { screen, delegate, isTyped, getEntries, children } = props;
  // Height of the play area, known after its first layout. Starting at infinity keeps the picture
  // from being hidden before anything has been measured.
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const { screenLayout: layout, observableCongratScreen, observableVideoDetailScreen: video } = screen;
  const { fetchState } = video;
  const { lookupDelegate, popupDelegate, congratDelegate } = delegate.tools;
  // A square layout counts as upright.
  const isLying = layout.width > layout.height;
  // Beside the controls the picture takes none of their height, so it yields only when upright. At
  // 400 by 800 a typed game with a measured room of 340 hides the picture; at 360 it stays.
  const yields = isTyped && !isLying;
  const testID = screen.game.testID ?? screen.screenName;
  // The order of the cases matters. The error comes first within the stage, and the empty note
  // also asks for INACTIVE, so a total of 0 during loading doesn't claim that the clip has no
  // lines. While loading, the last case shows the picture with nothing under it.
  return (
    <Screen testID={testID} observableScreen={screen} style={{ backgroundColor: stage.ground }}>
      {observableCongratScreen.show ? (
        <CongratProgressScreen
          layout={layout}
          observableScreen={observableCongratScreen}
          screenDelegate={congratDelegate}
          play={screen}
          entries={getEntries()}
        />
      ) : (
        <GameStage
          step={screen.passed}
          topBarID={`${testID}_TOP_BAR`}
          layout={layout}
          top={
            <>
              <StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={delegate.backToMain} />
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
                {fetchState === ActivityState.INACTIVE ? children : null}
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
});

/** With less, what is left of the picture would be a strip. */
const TYPING_ROOM = 360;

/**
 * `typed` and `yielding` work together: the controls start from their content's height instead of
 * 0, and with a shrink factor of 1000 against 1 the picture gives up nearly all of what is
 * missing. `typed` must come after `play` in the style array to override its basis.
 */
const styles = StyleSheet.create({
  halves: { flex: 1, gap: 4 },
  lying: { flexDirection: "row", gap: 24 },
  beside: { flex: 1, alignSelf: "flex-start" },
  yielding: { flexShrink: 1000 },
  play: { flex: 1, gap: 8 },
  typed: { flexBasis: "auto" },
});
