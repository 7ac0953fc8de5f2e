import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { MultiAnswerCourseButtons } from "../multi/MultiAnswerCourseButtons";
import { ConversationView } from "./ConversationView";
import type { CourseChatBotDelegate } from "./CourseChatBotDelegate";

export const CourseGameChatBot = observer(function CourseGameChatBot(
  props: QuestionViewProps<CourseChatBotDelegate>,
) {
  const { delegate, player, theme, layout } = props;
  const { conversation, turn, currentIndex, replies, isChecking, isComplete } = delegate;
  useEffect(() => {
    delegate.startQuestionBot(1000);
    return delegate.close;
  }, [delegate]);
  return (
    <ConversationView
      theme={theme}
      layout={layout}
      player={player}
      conversation={conversation}
      turn={isComplete ? undefined : turn}
      onSpeak={delegate.onSpeakEachMessage}
    >
      {isComplete ? (
        <Button
          testID="CHAT_DONE_BTN"
          theme={Theme.DARK}
          size={ButtonSize.X_LARGE}
          text={strings.Continue}
          onPress={delegate.finish}
        />
      ) : replies ? (
        <MultiAnswerCourseButtons
          key={currentIndex}
          theme={theme}
          delegate={replies}
          player={{ speaker: player.speaker, isChecking }}
        />
      ) : null}
    </ConversationView>
  );
});
