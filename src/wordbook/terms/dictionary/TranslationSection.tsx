import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { Theme } from "@/core/enums/Theme";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { VocabularyFormIds } from "../form/VocabularyFormIds";
import { termStrings } from "../termStrings";
import { AddDefinitionButton } from "./AddDefinitionButton";
import type { ObservableTranslation, ObservableTranslationListState } from "./ObservableTranslationListState";
import { PickerRow } from "./PickerRow";

interface Props {
  theme: Theme;
  state: ObservableTranslationListState;
  translate(): void;
  onPick(translation: ObservableTranslation): void;
}

/** Machine translations, once the learner asks for them. */
export const TranslationSection = observer(function TranslationSection(props: Props) {
  const { theme, state, translate, onPick } = props;
  const { translations } = state;
  const failure = state.translateError.get();
  const translateState = state.translateState.get();
  if (translateState === ActivityState.ACTIVE || translateState === ActivityState.ERROR)
    return (
      <StateView
        theme={theme}
        state={translateState}
        isCompact
        text={getFailureMessage(failure ?? {})}
        onAction={translate}
      />
    );
  if (!translations)
    return (
      <Button
        testID={VocabularyFormIds.TRANSLATE_WITH_GOOGLE_BTN}
        theme={theme}
        kind="outline"
        text={termStrings.translateWithGoogle}
        style={{ alignSelf: "center", marginVertical: 16 }}
        onPress={translate}
      />
    );
  if (translations.length === 0)
    return <StateView theme={theme} kind="empty" isCompact text={termStrings.noTranslation} />;
  return (
    <View>
      <DefaultText role="heading" kind="label" style={{ color: getPalette(theme).text, paddingVertical: 8 }}>
        {termStrings.translations}
      </DefaultText>
      {translations.map((translation, index) => (
        <Translation
          key={translation.translatedText}
          theme={theme}
          index={index}
          translation={translation}
          onPick={onPick}
        />
      ))}
    </View>
  );
});

interface RowProps extends Pick<Props, "theme" | "onPick"> {
  index: number;
  translation: ObservableTranslation;
}

const Translation = observer(function Translation({ theme, index, translation, onPick }: RowProps) {
  const mark =
    theme === Theme.LIGHT ? Images.TRANSLATE_BY_GOOGLE_COLOR_SHORT : Images.TRANSLATE_BY_GOOGLE_WHITE_SHORT;
  return (
    <PickerRow
      theme={theme}
      right={
        <AddDefinitionButton
          testID={VocabularyFormIds.ADD_DEFINITION_FROM_TRANSLATION_BY_INDEX(index)}
          theme={theme}
          isAdded={translation.isAdded}
          onPress={() => onPick(translation)}
        />
      }
    >
      <DefaultText style={{ color: getPalette(theme).text }}>{translation.translatedText}</DefaultText>
      {translation.translatedBy === "google" ? <Picture source={mark} label="Google" /> : null}
    </PickerRow>
  );
});
