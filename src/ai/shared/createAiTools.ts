import type { ObservableActiveBookState } from "@/dictionary/translate/ActiveBookDelegate";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { ChatAIDelegate } from "@/state/ai/ChatAIDelegate";
import { PartSpeaker } from "@/state/speech/PartSpeaker";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { SaveWordDelegate } from "./SaveWordDelegate";

/** What the delegates of the AI screens work with. */
export type AiTools = ReturnType<typeof createAiTools>;

/** `activeBook` takes what is saved on the screen. */
export const createAiTools = (screen: ScreenTools, activeBook: ObservableActiveBookState) => ({
  translateFullDelegate: new TranslateFullDelegate(screen),
  chatAIDelegate: new ChatAIDelegate(screen),
  speaker: new PartSpeaker(new SpeakDelegate(screen.rootStore)),
  saveWordDelegate: new SaveWordDelegate(screen, activeBook),
});
