import { observer } from "mobx-react-lite";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { StateView } from "@/ui-framework/controls/StateView";
import { dictionaryStrings } from "../dictionaryStrings";
import { Dictionary } from "../sheet/Dictionary";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import { PassageResult } from "./PassageResult";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

interface Props {
  theme: Theme;
  observableScreen: ObservableTranslateLightBox;
  screenDelegate: TranslateLightBoxDelegate;
}

/** For a word all that the dictionary has; for a sentence its translation. */
export const TranslateResult = observer(function TranslateResult(props: Props) {
  const { theme, observableScreen, screenDelegate } = props;
  const { dictionaryState, familyState, translateFullListState } = observableScreen;
  const { translates, translateState } = translateFullListState;
  if (translateState === ActivityState.ERROR && !dictionaryState.dictionary)
    return (
      <StateView
        theme={theme}
        kind="error"
        text={dictionaryStrings.failedWord}
        onAction={() => screenDelegate.submit()}
      />
    );
  if (!translates)
    return (
      <StateView
        theme={theme}
        kind={translateState === ActivityState.ACTIVE ? "loading" : "empty"}
        text={translateState === ActivityState.ACTIVE ? undefined : dictionaryStrings.translateHint}
      />
    );
  const { originText, text, source } = translates;
  if (!text) return <StateView theme={theme} kind="empty" text={dictionaryStrings.unknownWord} />;
  if (dictionaryState.dictionary || source.definitions.length > 0)
    return (
      <Dictionary
        key={originText}
        theme={theme}
        text={originText}
        translateScreen={observableScreen}
        dictionaryState={dictionaryState}
        familyState={familyState}
        actions={screenDelegate}
      />
    );
  return <PassageResult {...props} translates={translates} />;
});
