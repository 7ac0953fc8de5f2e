/*
 * Opens an action menu for a found word, which is either a library entry or a translation. Both
 * public methods turn their source into a saved term and a few report lines, then hand them to one
 * private method that builds the menu. From there the learner can edit the word before adding it,
 * or report an error in a prefilled contact form.
 */
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { PublicVocabularyConverter } from "@/state/terms/PublicVocabularyConverter";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { TranslationConverter } from "@/state/terms/TranslationConverter";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "../../bank/menus/ActionMenuDelegate";
import type { ObservableTranslation } from "../../terms/dictionary/ObservableTranslationListState";
import { publicStrings } from "../publicStrings";
import type { ObservablePublicVocabulary } from "./ObservablePublicVocabulary";

/** What can be done with a found word beside adding it as it is. */
export class PublicWordMenuDelegate {
  private readonly publicVocabularyConverter = new PublicVocabularyConverter();
  private readonly translationConverter = new TranslationConverter();

  constructor(
    private readonly menu: ActionMenuDelegate,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /**
   * An arrow property, like its sibling below, so that it can be passed as a callback without
   * losing `this`. Sources are listed one per definition, so two definitions from the same source
   * name it twice.
   */
  readonly showForVocabulary = ({ publicVocabulary }: ObservablePublicVocabulary): void => {
    const { vocabularyText, definitions } = publicVocabulary;
    this.show(
      "PUBLIC_VOCABULARY_ACTION_MENU",
      this.publicVocabularyConverter.convertToVocabulary(publicVocabulary),
      [`Term: ${vocabularyText}`, `Sources: ${definitions.map(({ source }) => source).join(", ")}`],
    );
  };

  /**
   * A translation has no list of definitions, so the report names the meaning and who translated
   * it.
   */
  readonly showForTranslation = (translation: ObservableTranslation): void => {
    const { sourceText, translatedText, translatedBy } = translation;
    this.show("TRANSLATION_ACTION_MENU", this.translationConverter.convertToVocabulary(translation), [
      `Term: ${sourceText}`,
      `Meaning: ${translatedText}`,
      `Translated by: ${translatedBy}`,
    ]);
  };

  /** The report is read by the makers of the app, and therefore in English. */
  private show(testID: string, originalVocabulary: SavedTerm, report: readonly string[]): void {
    // Read when the menu opens, so a later change of set doesn't alter the report. Codes "en" and
    // "vi" give "Languages: en-vi"; without a current set both are empty and it reads "Languages:
    // -".
    const { learningLanguageCode = "", translatedToLanguageCode = "" } = this.setStore.currentSet ?? {};
    const languages = `Languages: ${learningLanguageCode}-${translatedToLanguageCode}`;
    this.menu.show({
      testID,
      title: strings.Action,
      items: [
        {
          testID: "EDIT_BEFORE_ADDING_BTN",
          text: publicStrings.editFirst,
          icon: "edit-2",
          // Nothing is saved here; the term goes to the editor with isAdd set.
          onPress: () =>
            this.navigatorDelegate.push(ScreenName.EDIT_TERM_SCREEN, { originalVocabulary, isAdd: true }),
        },
        {
          testID: "REPORT_ERRORS_BTN",
          text: publicStrings.reportError,
          icon: "flag",
          // The lines are joined by line breaks with the comments label last, so that text typed
          // at the end follows it.
          onPress: () =>
            this.navigatorDelegate.push(ScreenName.CONTACT_US_SCREEN, {
              initialFormType: ContactUsFormType.REPORT_AN_ERROR,
              message: [...report, languages, "Comments (optional): "].join("\n"),
            }),
        },
      ],
    });
  }
}
