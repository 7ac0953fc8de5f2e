import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { publicStrings } from "../publicStrings";
import { getLibraryLanguages } from "./getLibraryLanguages";

/** "fields" has an input for each detail of a word, "text" one for the word and one for each meaning. */
export type WordEditor = "fields" | "text";

/** What can be done with a found word beside adding it as it is. */
export abstract class FoundWordMenuDelegate {
  constructor(
    private readonly screen: ScreenTools,
    private readonly editor: WordEditor = "fields",
  ) {}

  /** The report is read by the makers of the app, and therefore in English. */
  protected showMenu(testID: string, vocabulary: SavedTerm, report: readonly string[]): void {
    const { rootStore, navigatorDelegate } = this.screen;
    const { learning, meaning } = getLibraryLanguages(rootStore);
    navigatorDelegate.showActionMenu({
      testID,
      title: strings.Action,
      desc: new ObservableVocabulary(vocabulary).vocabularyTerm,
      items: [
        {
          testID: "EDIT_BEFORE_ADDING_BTN",
          text: publicStrings.showEditor,
          icon: "edit-2",
          onPress: () => this.showEditor(vocabulary),
        },
        {
          testID: "REPORT_ERRORS_BTN",
          text: publicStrings.reportError,
          icon: "flag",
          onPress: () =>
            navigatorDelegate.push(ScreenName.CONTACT_US_SCREEN, {
              initialFormType: ContactUsFormType.REPORT_AN_ERROR,
              message: [...report, `Languages: ${learning}-${meaning}`, "Comments (optional): "].join("\n"),
            }),
        },
      ],
    });
  }

  private showEditor(vocabulary: SavedTerm): void {
    if (this.editor === "text")
      this.screen.navigatorDelegate.push(ScreenName.ADD_VOCABULARY_SCREEN, {
        vocabulary,
        closeOnSaveSucceeded: true,
      });
    else
      this.screen.navigatorDelegate.push(ScreenName.EDIT_TERM_SCREEN, {
        originalVocabulary: vocabulary,
        isAdd: true,
      });
  }
}
