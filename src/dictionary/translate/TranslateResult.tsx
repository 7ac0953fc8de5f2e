/*
 * Chooses how the searched text is drawn: a hint when there is none, the passage view for a bare
 * translation, and the dictionary view for the rest. It observes the model, so the choice is made
 * again as answers arrive, and a passage gives way to the dictionary view once an entry or slang
 * turns up.
 */
import { observer } from "mobx-react-lite";
import { compareText } from "@/core/text/compareText";
import { StateView } from "@/ui-framework/controls/StateView";
import { dictionaryStrings } from "../dictionaryStrings";
import { Dictionary } from "../sheet/Dictionary";
import type { DictionaryTabProps } from "../sheet/DictionaryTabProps";
import type { ObservableTranslateFull } from "./ObservableTranslateFull";
import { PassageResult } from "./PassageResult";
import type { ObservableTranslateLightBox, TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

interface Props extends Pick<DictionaryTabProps, "lightBox" | "isPage" | "explainDelegate"> {
  observableScreen: ObservableTranslateLightBox;
  screenDelegate: TranslateLightBoxDelegate;
  autoPronunciation?: boolean;
}

/** One translation, without word classes or definitions. What the translator does not know it gives back as it was. */
const isPassage = ({ text, originText, source, translations }: ObservableTranslateFull) =>
  text !== "" &&
  !compareText(text, originText) &&
  source.definitions.length === 0 &&
  translations.every(({ type }) => !type);

/** For a word all that the dictionary has; for a sentence its translation. */
export const TranslateResult = observer(function TranslateResult(props: Props) {
  // `autoPronunciation` is kept out of `rest`, as only the dictionary view receives it.
  const { observableScreen, screenDelegate, autoPronunciation, ...rest } = props;
  const { searchedText: text, dictionaryState, familyState, translateFullListState } = observableScreen;
  const { translates, slang } = translateFullListState;
  if (!text) return <StateView kind="empty" text={dictionaryStrings.translateHint} />;
  const shared = { ...rest, text, translateScreen: observableScreen, actions: screenDelegate };
  // A sentence with a differing translation, no definitions and no word class is a passage. One
  // noun entry for "cat" is enough for the dictionary view, and so is a translation that equals
  // the text.
  if (translates && isPassage(translates) && !dictionaryState.dictionary && !slang?.translations.length)
    return (
      <PassageResult key={text} {...shared} document={null} family={null} translation={translates.text} />
    );
  // The key mounts the view anew for each text, so nothing it keeps for one word carries over to
  // the next. A retry submits the text of the result, whatever the field holds by now.
  return (
    <Dictionary
      key={text}
      {...shared}
      dictionaryState={dictionaryState}
      familyState={familyState}
      autoPronunciation={autoPronunciation}
      onRetry={() => screenDelegate.submit(text)}
    />
  );
});
