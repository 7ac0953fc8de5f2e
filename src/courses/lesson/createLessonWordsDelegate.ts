/*
 * Puts together the delegate behind a lesson's words and the helpers that it works with. The word
 * state comes from the caller and is not created here, so the screen that owns it can draw from
 * the same object that the delegates write to. Event bus and root store are likewise passed on and
 * shared, while the helpers themselves are new on each call.
 */
import { ActiveBookDelegate } from "@/dictionary/translate/ActiveBookDelegate";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import type { StartingScreen } from "@/ui-framework/containers/OpenScreen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { TranslateGlobalDelegate } from "../translation/TranslateGlobalDelegate";
import { type LessonOfWords, LessonWordsDelegate } from "./LessonWordsDelegate";
import type { ObservableLessonWords } from "./ObservableLessonWords";

type Tools = Pick<
  StartingScreen<unknown, Pick<ScreenFactory, "createDialogDelegate">>,
  "props" | "observer" | "eventBus" | "screenFactory" | "navigatorDelegate"
>;

export function createLessonWordsDelegate(
  { props, observer, eventBus, screenFactory, navigatorDelegate }: Tools,
  words: ObservableLessonWords,
  lesson: LessonOfWords,
): LessonWordsDelegate {
  const { rootStore } = props;
  // Made once, because the words delegate and the active book delegate are to get the same one.
  const dialogDelegate = screenFactory.createDialogDelegate();
  // The active book delegate gets `words.activeBook`, a part of the `words` passed here, so both
  // delegates work on one state tree. Replacing either with a fresh object would cut the view off
  // from its changes.
  return new LessonWordsDelegate(
    eventBus,
    words,
    lesson,
    rootStore,
    dialogDelegate,
    new ActiveBookDelegate(
      observer,
      eventBus,
      rootStore,
      navigatorDelegate,
      dialogDelegate,
      words.activeBook,
    ),
    new AddVocabularyDelegate(eventBus, rootStore.setStore),
    new TranslateGlobalDelegate(eventBus, rootStore, new TranslateFullDelegate(eventBus, rootStore)),
    createTermSpeaker(props, screenFactory),
  );
}
