/*
 * Sets up the role play game and draws its turns over the controls that fit the moment. Recording,
 * the answer and the preview follow one another as the delegate changes result and finishRolePlay
 * on the screen. The same list serves for choosing single turns to record again.
 */
import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { StageButton } from "@/exercises/stage/StageButton";
import { clipStrings } from "../clipStrings";
import { ClipLineList } from "../frame/ClipLineList";
import { defineClipGame } from "../frame/defineClipGame";
import { RecordArea } from "../frame/RecordArea";
import { SpokenAnswer } from "../frame/SpokenAnswer";
import { ObservableRolePlayVideoGameScreen } from "./ObservableRolePlayVideoGameScreen";
import { RolePlayParagraph } from "./RolePlayParagraph";
import { RolePlayPreviewPanel } from "./RolePlayPreviewPanel";
import { RolePlayVideoGameScreenDelegate } from "./RolePlayVideoGameScreenDelegate";

interface Props {
  screen: ObservableRolePlayVideoGameScreen;
  delegate: RolePlayVideoGameScreenDelegate;
}

const TurnControls = observer(function TurnControls({ screen, delegate }: Props) {
  const { speakingQuestion, result } = screen;
  // Before the first turn is prepared there is no engine to show controls for.
  if (!speakingQuestion) return null;
  // No result yet means the turn is still to be said, so settings and skipping are offered beside
  // the microphone.
  if (result === undefined)
    return (
      <RecordArea
        engine={speakingQuestion.engine}
        left={
          <StageButton
            testID="ROLE_SETTINGS_BTN"
            icon="sliders"
            label={clipStrings.roleSettings}
            onPress={delegate.openSettings}
          />
        }
        right={<SkipBtn size={ButtonSize.NORMAL} skip={delegate.skip} />}
      />
    );
  // Once there is a result, the learner may try again or move on.
  return (
    <SpokenAnswer question={speakingQuestion} onTryAgain={delegate.sayAgain} onNext={delegate.nextQuestion} />
  );
});

export const RolePlayVideoGameScreenContainer = defineClipGame({
  name: ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN,
  Model: ObservableRolePlayVideoGameScreen,
  Delegate: RolePlayVideoGameScreenDelegate,
  playView: (props) => {
    const { screen, delegate } = props;
    const { questions, transcriptArrDisplay, gameIdx, result, finishRolePlay, isModifyMode } = screen;
    const renderLine = (index: number) => {
      // Once it is said, a turn may be read.
      const isOpen = finishRolePlay || (index === gameIdx ? result : screen.strArr.has(index));
      // The present turn opens with its result, an earlier one if strArr holds its index, and the
      // preview opens them all. Word results belong to the present turn alone. Turns can be tapped
      // only while single ones are recorded again, and not while a result is shown.
      return (
        <RolePlayParagraph
          index={index}
          texts={(isOpen ? questions[index]?.transcriptArr : transcriptArrDisplay[index]) ?? []}
          isActive={index === gameIdx}
          words={index === gameIdx && result ? screen.speakingQuestion?.result?.words : undefined}
          onPress={isModifyMode && !result ? () => delegate.goToAudio(index) : undefined}
        />
      );
    };
    // At gameIdx 2 of 5 turns, three rows show; when turns are recorded again all five do, so that
    // any can be picked. The minimum keeps the count within the turns when gameIdx has passed the
    // last one.
    return (
      <>
        <ClipLineList
          count={isModifyMode ? questions.length : Math.min(gameIdx + 1, questions.length)}
          activeIndex={gameIdx}
          renderLine={renderLine}
        />
        {finishRolePlay ? <RolePlayPreviewPanel {...props} /> : <TurnControls {...props} />}
      </>
    );
  },
});
