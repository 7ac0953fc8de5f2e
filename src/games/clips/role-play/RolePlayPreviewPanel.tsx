import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { gameViewStrings } from "../../framework/views/gameViewStrings";
import { stage } from "../../framework/views/stage";
import { clipStrings } from "../clipStrings";
import type { ObservableRolePlayScreen } from "./ObservableRolePlayScreen";
import type { RolePlayDelegate } from "./RolePlayDelegate";
import { TurnText } from "./TurnText";

interface Props {
  screen: ObservableRolePlayScreen;
  delegate: RolePlayDelegate;
}

/** The clip with the learner's voice, which they may keep. */
export const RolePlayPreviewPanel = observer(function RolePlayPreviewPanel({ screen, delegate }: Props) {
  const { questions, playingTurn, saving } = screen;
  return (
    <>
      <DefaultText kind="heading" role="heading" style={{ color: stage.text }}>
        {strings.preview_role_play}
      </DefaultText>
      {questions.map(({ seq, transcriptArr }, index) => (
        <TurnText key={seq} texts={transcriptArr} isActive={index === playingTurn} />
      ))}
      {saving === "failed" ? (
        <DefaultText role="alert" style={{ color: stage.text }}>
          {clipStrings.notSaved}
        </DefaultText>
      ) : null}
      <Button
        testID="SAVE_AUDIO_BTN"
        theme={Theme.DARK}
        kind="tinted"
        size={ButtonSize.LARGE}
        icon={saving === "done" ? "check" : "bookmark"}
        text={saving === "done" ? strings.Saved : strings.save_audio_book}
        disabled={saving === "busy" || saving === "done"}
        onPress={delegate.pressSaveAudio}
      />
      <Button
        testID="GO_ON_BTN"
        theme={Theme.DARK}
        size={ButtonSize.X_LARGE}
        text={gameViewStrings.goOn}
        disabled={saving === "busy"}
        onPress={delegate.onEndGame}
      />
    </>
  );
});
