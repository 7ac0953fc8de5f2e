import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ObservableQuizSettingsScreen } from "../../framework/quiz/ObservableQuizSettingsScreen";
import { quizStrings } from "../quizStrings";
import type { QuizSettingsScreenDelegate } from "./QuizSettingsScreenDelegate";
import { QuizSettingsScreenIds as Ids } from "./QuizSettingsScreenIds";

interface Props {
  theme: Theme;
  screen: ObservableQuizSettingsScreen;
  delegate: QuizSettingsScreenDelegate;
}

const { multipleChoice, writing } = config.quiz;

const getQuizSizeValuePairs = (sizes: readonly number[]) => sizes.map((size) => [size, `${size}`] as const);

export const QuizSettingsScreen = observer(function QuizSettingsScreen({ theme, screen, delegate }: Props) {
  const { screenLayout, selectedVocabularyPool, multipleChoiceSettings, writingSettings } = screen;
  const look = { theme, screenLayout };
  const pools = [
    ["learned", quizStrings.learned],
    ["active", quizStrings.active],
  ] as const;
  return (
    <Screen testID={Ids.SCREEN} observableScreen={screen} style={{ backgroundColor: getPalette(theme).page }}>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          // Groups have a margin of their own.
          { paddingHorizontal: getPageMargin(screenLayout.width) - 16 },
        ]}
      >
        <SectionGroup {...look}>
          <SectionRow
            {...look}
            testID={Ids.VOCABULARY_POOL_BTN}
            leftText={strings.Vocabulary_Pool}
            description={strings.Vocabulary_Pool_desc}
            rightText={pools.find(([pool]) => pool === selectedVocabularyPool)?.[1]}
            showArrow
            onPress={() =>
              delegate.showVocabularyPoolMenu(pools, selectedVocabularyPool, (pool) =>
                runInAction(() => {
                  screen.selectedVocabularyPool = pool;
                }),
              )
            }
          />
        </SectionGroup>
        <SectionGroup {...look} header={strings.MULTIPLE_CHOICE_QUIZ}>
          <SectionRow
            {...look}
            testID={Ids.MULTIPLE_CHOICE_QUIZ_SIZE_BTN}
            leftText={strings.Multiple_Choice_Quiz_Size}
            description={strings.Multiple_Choice_Quiz_Size_desc}
            rightText={`${multipleChoiceSettings.selectedQuizSize}`}
            showArrow
            onPress={() =>
              delegate.showMultipleChoiceQuizSizeMenu(
                getQuizSizeValuePairs(multipleChoice.selectableQuizSizes),
                multipleChoiceSettings.selectedQuizSize,
                (size) =>
                  runInAction(() => {
                    multipleChoiceSettings.selectedQuizSize = size;
                  }),
              )
            }
          />
        </SectionGroup>
        <SectionGroup {...look} header={quizStrings.writingQuiz}>
          <SectionRow
            {...look}
            testID={Ids.WRITING_QUIZ_SIZE_BTN}
            leftText={strings.Multiple_Choice_Quiz_Size}
            description={strings.Multiple_Choice_Quiz_Size_desc}
            rightText={`${writingSettings.selectedQuizSize}`}
            showArrow
            onPress={() =>
              delegate.showWritingQuizSizeMenu(
                getQuizSizeValuePairs(writing.selectableQuizSizes),
                writingSettings.selectedQuizSize,
                (size) =>
                  runInAction(() => {
                    writingSettings.selectedQuizSize = size;
                  }),
              )
            }
          />
          <SwitchRow
            {...look}
            testID={Ids.WRITING_AUTO_SHOW_KEYBOARD_BTN}
            leftText={strings.Auto_Show_Keyboard}
            description={strings.Auto_Show_Keyboard_desc}
            value={writingSettings.selectedAutoShowKeyboard}
            onChange={(isOn) =>
              runInAction(() => {
                writingSettings.selectedAutoShowKeyboard = isOn;
              })
            }
          />
          <SwitchRow
            {...look}
            testID={Ids.WRITING_HIGHLIGHT_ON_ERROR_BTN}
            leftText={strings.Highlight_On_Error}
            description={strings.Highlight_On_Error_desc}
            value={writingSettings.selectedHighlightOnError}
            onChange={(isOn) =>
              runInAction(() => {
                writingSettings.selectedHighlightOnError = isOn;
              })
            }
          />
        </SectionGroup>
      </ScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({ content: { paddingVertical: 16 } });
