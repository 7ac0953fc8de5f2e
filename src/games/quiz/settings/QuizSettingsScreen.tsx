/*
 * Describes the quiz settings as data for a shared form: sections of rows, where each row names
 * the field of the settings that it edits. The keeper created here reads and stores those fields,
 * and the form is given whatever the settings screen opened with. Rows with `choices` offer a list
 * of values with labels, while the two without them edit booleans.
 */
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineSettingsScreen } from "../../settings/form/defineSettingsScreen";
import { SettingsForm } from "../../settings/form/SettingsForm";
import { quizStrings } from "../quizStrings";
import { QuizSettingsDelegate } from "./QuizSettingsDelegate";

/** The number of questions, as both quizzes offer it. */
const createSizeRow = (sizes: readonly number[], id: string) => ({
  testID: `${id}_BTN`,
  text: strings.Multiple_Choice_Quiz_Size,
  description: strings.Multiple_Choice_Quiz_Size_desc,
  choices: sizes.map((size) => [size, `${size}`] as const),
  // The id is built from the size itself: size 10 of the writing quiz gives
  // "SELECT_WRITING_QUIZ_SIZE_BTN_10".
  getChoiceId: (size: number) => `SELECT_${id}_BTN_${size}`,
});

/** The current set's settings for quizzes. */
export const QuizSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.QUIZ_SETTINGS_SCREEN,
  topBarId: "QUIZ_SETTINGS_TOP_BAR",
  // A function, so the title is looked up when it is asked for and not when the module loads.
  getTitle: () => quizStrings.settings,
  createKeeper: (eventBus, { setStore }) => new QuizSettingsDelegate(eventBus, setStore),
  view: (open) => {
    // The sizes on offer come from the config, separately for each quiz. The defaults for both are
    // kept there too, and a default should be among the sizes offered so that the form can show it
    // as chosen.
    const { multipleChoice, writing } = config.quiz;
    return (
      <SettingsForm
        {...open}
        testID="QUIZ_SETTINGS_SCREEN"
        sections={[
          {
            rows: [
              {
                field: "vocabularyPool",
                testID: "VOCABULARY_POOL_BTN",
                text: strings.Vocabulary_Pool,
                description: strings.Vocabulary_Pool_desc,
                choices: [
                  ["learned", quizStrings.learned],
                  ["active", quizStrings.active],
                ],
                // Uses the label and not the stored value, so the id follows the wording:
                // "learned" gives "SELECT_VOCABULARY_POOL_BTN_Learned words" in English. Changing
                // that text changes the id as well.
                getChoiceId: (pool) => `SELECT_VOCABULARY_POOL_BTN_${quizStrings[pool]}`,
              },
            ],
          },
          {
            header: strings.MULTIPLE_CHOICE_QUIZ,
            rows: [
              {
                field: "multipleChoiceQuizSize",
                ...createSizeRow(multipleChoice.selectableQuizSizes, "MULTIPLE_CHOICE_QUIZ_SIZE"),
              },
            ],
          },
          {
            header: quizStrings.writingQuiz,
            rows: [
              {
                field: "writingQuizSize",
                ...createSizeRow(writing.selectableQuizSizes, "WRITING_QUIZ_SIZE"),
              },
              {
                field: "writingAutoShowKeyboard",
                testID: "WRITING_AUTO_SHOW_KEYBOARD_BTN",
                text: strings.Auto_Show_Keyboard,
                description: strings.Auto_Show_Keyboard_desc,
              },
              {
                field: "writingHighlightOnError",
                testID: "WRITING_HIGHLIGHT_ON_ERROR_BTN",
                text: strings.Highlight_On_Error,
                description: strings.Highlight_On_Error_desc,
              },
            ],
          },
        ]}
      />
    );
  },
});
