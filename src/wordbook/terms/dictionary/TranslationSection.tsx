/*
 * Offers machine translation and shows what comes of it. The state decides between four views,
 * checked in order: a request that runs or failed, the button to start one, a note that nothing
 * was found, and the rows. Presses leave through the two callbacks, and the observers redraw once
 * the state has changed.
 */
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
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { AddDefinitionButton } from "./AddDefinitionButton";
import type { ObservableTranslation, ObservableTranslationListState } from "./ObservableTranslationListState";
import { PickerRow } from "./PickerRow";

interface Props {
  state: ObservableTranslationListState;
  translate(): void;
  onPick(translation: ObservableTranslation): void;
}

/** Machine translations, once the learner asks for them. */
export const TranslationSection = observer(function TranslationSection(props: Props) {
  const { state, translate, onPick } = props;
  const { text } = usePalette();
  const { translations } = state;
  const failure = state.translateError.get();
  const translateState = state.translateState.get();
  // This has to precede the null check, since during a first request the list is still null and
  // the button would stay on screen.
  if (translateState === ActivityState.ACTIVE || translateState === ActivityState.ERROR)
    return (
      <StateView
        state={translateState}
        isCompact
        text={getFailureMessage(failure ?? {})}
        onAction={translate}
      />
    );
  // After a reset the list is null again and the button returns.
  if (!translations)
    return (
      <Button
        testID="TRANSLATE_WITH_GOOGLE_BTN"
        kind="outline"
        text={termStrings.translateWithGoogle}
        style={{ alignSelf: "center", marginVertical: 16 }}
        onPress={translate}
      />
    );
  // A finished request without results ends here and offers no button to repeat it.
  if (translations.length === 0) return <StateView kind="empty" isCompact text={termStrings.noTranslation} />;
  // The index serves the test IDs, so the first row's button ends in 0, while the key is the
  // translated text.
  return (
    <View>
      <DefaultText role="heading" kind="label" style={{ color: text, paddingVertical: 8 }}>
        {termStrings.translations}
      </DefaultText>
      {translations.map((translation, index) => (
        <Translation
          key={translation.translatedText}
          index={index}
          translation={translation}
          onPick={onPick}
        />
      ))}
    </View>
  );
});

interface RowProps extends Pick<Props, "onPick"> {
  index: number;
  translation: ObservableTranslation;
}

/**
 * The mark that a row was added is read here and not in the section, so a pick concerns this row
 * alone.
 */
const Translation = observer(function Translation({ index, translation, onPick }: RowProps) {
  const theme = useTheme();
  const { text } = usePalette();
  // Every theme other than the light one takes the white picture. It is chosen for each row but
  // shown only where translatedBy is "google".
  const mark =
    theme === Theme.LIGHT ? Images.TRANSLATE_BY_GOOGLE_COLOR_SHORT : Images.TRANSLATE_BY_GOOGLE_WHITE_SHORT;
  // The button passes the whole observable translation, not its text, because the delegate sets
  // isAdded on that same object.
  return (
    <PickerRow
      right={
        <AddDefinitionButton
          testID={`ADD_DEFINITION_FROM_TRANSLATION_BY_INDEX_${index}`}
          isAdded={translation.isAdded}
          onPress={() => onPick(translation)}
        />
      }
    >
      <DefaultText style={{ color: text }}>{translation.translatedText}</DefaultText>
      {translation.translatedBy === "google" ? <Picture source={mark} label="Google" /> : null}
    </PickerRow>
  );
});
