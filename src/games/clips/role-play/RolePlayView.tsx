/*
 * Shows the turn to be spoken, with the one before it, and the controls that fit the moment. Three
 * states follow from the model: while `result` is undefined the learner speaks or skips; with a
 * result they may listen, try again or go on; with `finishRolePlay` the preview panel takes over.
 * Presses go to the delegate, whose changes to the model bring the next state.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { gameViewStrings } from "../../framework/views/gameViewStrings";
import { SkipBtn } from "../../framework/views/SkipBtn";
import { StageButton } from "../../framework/views/StageButton";
import { stage } from "../../framework/views/stage";
import { PlayAgainButton } from "../../speak/recorder/PlayAgainButton";
import { SpeechVisualizer } from "../../speak/recorder/SpeechVisualizer";
import { clipStrings } from "../clipStrings";
import type { ClipPlayProps } from "../frame/defineClipGame";
import type { ObservableRolePlayScreen } from "./ObservableRolePlayScreen";
import type { RolePlayDelegate } from "./RolePlayDelegate";
import { RolePlayPreviewPanel } from "./RolePlayPreviewPanel";
import { TurnText } from "./TurnText";

type Props = ClipPlayProps<ObservableRolePlayScreen, RolePlayDelegate>;

export const RolePlayView = observer(function RolePlayView(props: Props) {
  const { screen, delegate } = props;
  // Read during rendering, so that `observer` notices their changes. `engine` can be missing, and
  // the controls that need it are then left out.
  const { questions, shownTexts, gameIdx, engine, result, score, finishRolePlay } = screen;
  // The preview replaces the whole view, including the button for the settings.
  if (finishRolePlay) return <RolePlayPreviewPanel {...props} />;
  // The slice takes the previous and the current turn: at `gameIdx` 3 turns 2 and 3, at 0 just
  // turn 0, as the start is held at zero. Covered words appear only in the current turn and only
  // until there is a result. If the covered texts are not ready yet, the plain ones stand in.
  // Comparing `seq` with `gameIdx` relies on each turn's `seq` being its position in `questions`.
  return (
    <>
      <View style={styles.row}>
        <DefaultText kind="label" style={styles.label}>
          {result === undefined || score === undefined
            ? clipStrings.yourTurn
            : formatString(clipStrings.understood, score)}
        </DefaultText>
        <StageButton
          testID="ROLE_SETTINGS_BTN"
          icon="sliders"
          label={clipStrings.roleSettings}
          onPress={delegate.openSettings}
        />
      </View>
      {/* What was said before helps to answer. */}
      {questions.slice(Math.max(gameIdx - 1, 0), gameIdx + 1).map(({ seq, transcriptArr }) => (
        <TurnText
          key={seq}
          // Once it is said, the turn may be read.
          texts={(seq === gameIdx && result === undefined && shownTexts[seq]) || transcriptArr}
          isActive={seq === gameIdx}
        />
      ))}
      {result === undefined ? (
        engine && (
          <>
            <SpeechVisualizer theme={Theme.DARK} engine={engine} />
            <SkipBtn skip={delegate.skip} />
          </>
        )
      ) : (
        <View style={styles.buttons}>
          {engine ? <PlayAgainButton theme={Theme.DARK} engine={engine} /> : null}
          <Button
            testID="SAY_AGAIN_BTN"
            theme={Theme.DARK}
            kind="tinted"
            size={ButtonSize.LARGE}
            icon="mic"
            text={strings.tryAgain}
            onPress={delegate.sayAgain}
          />
          <Button
            testID="GO_ON_BTN"
            theme={Theme.DARK}
            size={ButtonSize.X_LARGE}
            text={gameViewStrings.goOn}
            onPress={delegate.nextQuestion}
          />
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  label: { color: stage.secondaryText },
  buttons: { gap: 12 },
});
