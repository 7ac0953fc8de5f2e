import { action, observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ChatAIDelegate } from "@/state/ai/ChatAIDelegate";
import { getExplainAndExamInText } from "@/state/ai/getExplainAndExamInText";

/** What the AI says of the searched text. */
export class ObservableAiExplainItem {
  @observable accessor explain = "";
  /** The example that came with the explanation. */
  @observable accessor exam = "";
  @observable accessor state = ActivityState.INACTIVE;

  @action reset(): void {
    this.explain = "";
    this.exam = "";
    this.state = ActivityState.INACTIVE;
  }
}

/** Has the AI explain the searched text, once the learner asks for it: a day has only so many questions. */
export class ChatAIGetExplainAndExamDelegate {
  private search = 0;

  constructor(
    private readonly chatAIDelegate: Pick<ChatAIDelegate, "fetchTextAI">,
    readonly aiExplainItem: ObservableAiExplainItem,
  ) {}

  readonly getExplainAndExam = action((text: string): void => {
    const { aiExplainItem: item, search } = this;
    if (item.state === ActivityState.ACTIVE) return;
    item.state = ActivityState.ACTIVE;
    const input = { Word: text, Context: text };
    void this.chatAIDelegate.fetchTextAI({ promptName: "ai_explain_short_term", input, stream: false }).then(
      action(({ message }) => {
        if (search !== this.search) return;
        const { explain, exam } = getExplainAndExamInText(message);
        item.explain = explain;
        // For want of an example the AI may repeat the context, which is the text itself.
        item.exam = exam === text ? "" : exam;
        item.state = explain ? ActivityState.INACTIVE : ActivityState.ERROR;
      }),
    );
  });

  /** An answer that is still on its way is dropped. */
  readonly reset = (): void => {
    this.search++;
    this.aiExplainItem.reset();
  };
}
