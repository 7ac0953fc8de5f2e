import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { ConversationView } from "../chatbot/ConversationView";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import type { SpeakFreeStyleDelegate } from "./SpeakFreeStyleDelegate";
import { TalkControls } from "./TalkControls";
import { TalkFooter } from "./TalkFooter";

export const SpeakFreeStyleScreen = observer(function SpeakFreeStyleScreen(
  props: QuestionViewProps<SpeakFreeStyleDelegate>,
) {
  const { delegate, player, layout } = props;
  useEffect(() => {
    delegate.startQuestionBot(1000);
    return delegate.close;
  }, [delegate]);
  return (
    <ConversationView
      layout={layout}
      player={player}
      conversation={delegate.conversation}
      turn={delegate.isAnswered ? undefined : delegate.question}
      onSpeak={delegate.onSpeakEachMessage}
      footer={<TalkFooter {...props} />}
    >
      <TalkControls {...props} />
    </ConversationView>
  );
});
