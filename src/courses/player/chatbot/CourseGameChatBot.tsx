/*
 * Shows a conversation whose replies are picked from a choice. The delegate starts when the view
 * mounts, and each of its turns brings a new `replies` delegate for the buttons. Once it is
 * complete, a button to finish takes their place.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { MultiAnswerCourseButtons } from "../multi/MultiAnswerCourseButtons";
import { ConversationView } from "./ConversationView";
import type { CourseChatBotDelegate } from "./CourseChatBotDelegate";

export const CourseGameChatBot = observer(function CourseGameChatBot(
  props: QuestionViewProps<CourseChatBotDelegate>,
) {
  const { delegate, player, layout } = props;
  // This `isChecking` is the delegate's, which also holds while the bot types or a right reply is
  // being shown, so it is passed to the buttons instead of the player's.
  const { conversation, turn, currentIndex, replies, isChecking, isComplete } = delegate;
  useEffect(() => {
    delegate.startQuestionBot(1000);
    // Closing clears the pending timers and stops the speaker, so no line is posted after the view
    // has gone.
    return delegate.close;
  }, [delegate]);
  return (
    <ConversationView
      layout={layout}
      player={player}
      conversation={conversation}
      turn={isComplete ? undefined : turn}
      onSpeak={delegate.onSpeakEachMessage}
    >
      {isComplete ? (
        <View>
          <Button
            testID="CHAT_DONE_BTN"
            size={ButtonSize.X_LARGE}
            text={strings.Continue}
            onPress={delegate.finish}
          />
          <TouchRest />
        </View>
      ) : replies ? (
        <MultiAnswerCourseButtons
          key={currentIndex}
          delegate={replies}
          player={{ speaker: player.speaker, isChecking }}
        />
      ) : null}
    </ConversationView>
  );
});
