import { observer } from "mobx-react-lite";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { ObservableDictionaryDefinition } from "@/state/dictionary/ObservableDictionaryEntry";
import type { ObservableDictionaryEntryState } from "@/state/dictionary/ObservableDictionaryEntryState";
import { StateView } from "@/ui-framework/controls/StateView";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import type { Layout } from "@/ui-framework/styles/Layout";
import { VocabularyFormIds } from "../form/VocabularyFormIds";
import { termStrings } from "../termStrings";
import { DictionaryDefinitionList } from "./DictionaryDefinitionList";

interface Props {
  screenLayout: Layout;
  state: ObservableDictionaryEntryState;
  getDictionaryEntry(): void;
  onPick(definition: ObservableDictionaryDefinition): void;
  showLink: ShowLink;
}

/** What the dictionary says, or why it says nothing. */
export const DictionarySection = observer(function DictionarySection(props: Props) {
  const { state, getDictionaryEntry, ...list } = props;
  const errorCode = state.fetchError.get();
  if (state.fetchState.get() === ActivityState.ERROR) {
    const isFinal =
      errorCode === ErrorCode.DICTIONARY__SPECIFIC_LANAGUAGE_REQUIRED ||
      errorCode === ErrorCode.DICTIONARY__UNSUPPORTED;
    return (
      <StateView
        testID={isFinal ? VocabularyFormIds.DICTIONARY_SPECIFIC_LANGUAGE_REQUIRED : undefined}
        kind="error"
        isLocal={isFinal}
        isCompact
        text={getFailureMessage({ errorCode })}
        onAction={isFinal ? undefined : getDictionaryEntry}
      />
    );
  }
  const { dictionaryEntry, traditionalEntry, masculineEntry } = state;
  if (!dictionaryEntry) return <StateView kind="loading" isCompact />;
  const entries = [
    { entry: dictionaryEntry },
    { entry: traditionalEntry, label: termStrings.traditional },
    { entry: masculineEntry, label: termStrings.masculine },
  ].flatMap(({ entry, label }) => (entry && entry.definitions.length > 0 ? [{ entry, label }] : []));
  if (entries.length === 0) return <StateView kind="empty" isCompact text={termStrings.notInDictionary} />;
  return entries.map(({ entry, label }) => (
    <DictionaryDefinitionList key={label ?? ""} {...list} entry={entry} label={label} />
  ));
});
