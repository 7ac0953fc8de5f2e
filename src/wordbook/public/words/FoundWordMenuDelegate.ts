import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { MeaningLanguageStores } from "@/state/set/getMeaningLanguage";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { publicStrings } from "../publicStrings";
import { getLibraryLanguages } from "./getLibraryLanguages";

/** "fields" has an input for each detail of a word, "text" one for the word and one for each meaning. */
export type WordEditor = "fields" | "text";

/** What can be done with a found word beside adding it as it is. */
export abstract class FoundWordMenuDelegate {
  constructor(
    private readonly menu: ActionMenuDelegate,
    private readonly stores: MeaningLanguageStores,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly editor: WordEditor = "fields",
  ) {}

  /** The report is read by the makers of the app, and therefore in English. */
  protected showMenu(testID: string, vocabulary: SavedTerm, report: readonly string[]): void {
    const { learning, meaning } = getLibraryLanguages(this.stores);
    this.menu.show({
      testID,
      title: strings.Action,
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
            this.navigatorDelegate.push(ScreenName.CONTACT_US_SCREEN, {
              initialFormType: ContactUsFormType.REPORT_AN_ERROR,
              message: [...report, `Languages: ${learning}-${meaning}`, "Comments (optional): "].join("\n"),
            }),
        },
      ],
    });
  }

  private showEditor(vocabulary: SavedTerm): void {
    if (this.editor === "text")
      this.navigatorDelegate.push(ScreenName.ADD_VOCABULARY_SCREEN, {
        vocabulary,
        closeOnSaveSucceeded: true,
      });
    else
      this.navigatorDelegate.push(ScreenName.EDIT_TERM_SCREEN, {
        originalVocabulary: vocabulary,
        isAdd: true,
      });
  }
}
