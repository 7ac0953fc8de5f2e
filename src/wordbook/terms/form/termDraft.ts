import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { termStrings } from "../termStrings";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";
import type { TermDraft } from "./ObservableVocabularyFormState";

type FormScreen = OpenScreen<object, ObservableAddEditVocabularyScreen>;

const getKey = ({ rootStore }: FormScreen) =>
  `${KeyStorage.UNSAVED_TERM}_${rootStore.userStore.currentUser?.userId}`;

/**
 * What is written in the form of a term outlives a reload and an app that the system has closed: the form has it
 * again when it opens next. Leaving the form ends it, as that was asked about.
 */
export const termDraft = {
  async keep(screen: FormScreen): Promise<void> {
    const key = getKey(screen);
    const form = screen.observableScreen.vocabularyFormState;
    const reading = KeyValueStorage.getObject<TermDraft>(key).catch(() => undefined);
    screen.observer.reaction(
      () => form.draft,
      (draft) => void (draft ? KeyValueStorage.saveObj(key, draft) : KeyValueStorage.delete(key)),
    );
    const draft = await reading;
    const { categoryName, categoryImage } = form;
    if (draft && form.restore(draft))
      showSnackBar({
        text: termStrings.draftIsBack,
        actionText: strings.undo,
        onAction: () => {
          form.reset();
          form.proposeCategory(categoryName, categoryImage);
        },
      });
  },

  drop(screen: FormScreen): void {
    if (screen.observableScreen.vocabularyFormState.draft) void KeyValueStorage.delete(getKey(screen));
  },
};
