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
  const { dictionary: document } = dictionaryState;
  if (!translates && translateState === ActivityState.ACTIVE)
    return <StateView theme={theme} kind="loading" />;
  // Offline, a word may have its definitions without a translation.
  if (document || translates?.source.definitions.length) {
    const text = translates?.originText ?? document?._id ?? "";
    return (
      <Dictionary
        key={text}
        theme={theme}
        text={text}
        translateScreen={observableScreen}
        dictionaryState={dictionaryState}
        familyState={familyState}
        actions={screenDelegate}
      />
    );
  }
  if (translateState === ActivityState.ERROR)
    return (
      <StateView
        theme={theme}
        kind="error"
        text={dictionaryStrings.failedWord}
        onAction={() => screenDelegate.submit()}
      />
    );
  if (!translates?.text) {
    const { translateHint, unknownWord } = dictionaryStrings;
    return <StateView theme={theme} kind="empty" text={translates ? unknownWord : translateHint} />;
  }
  return <PassageResult {...props} translates={translates} />;
});
