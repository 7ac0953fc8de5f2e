/*
 * Draws the outcome of a dictionary look-up as one of four things: a failure, a loading state, a
 * note that the word is not there, or up to three lists of definitions. It only reads the state
 * and redraws as an observer; retries and picks go out through the callbacks.
 */
import { observer } from "mobx-react-lite";
import { ActivityState } from "@/core/enums/ActivityState";
import type {
  ObservableDictionaryDefinition,
  ObservableDictionaryEntry,
} from "@/state/dictionary/ObservableDictionaryEntry";
import { StateView } from "@/ui-framework/controls/StateView";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import type { Layout } from "@/ui-framework/styles/Layout";
import { termStrings } from "../termStrings";
import { DictionaryDefinitionList } from "./DictionaryDefinitionList";
import { DictionaryFailure } from "./DictionaryFailure";
import type { ObservableDictionaryEntryState } from "./ObservableDictionaryEntryState";

interface Props {
  screenLayout: Layout;
  state: ObservableDictionaryEntryState;
  fetchDictionaryEntry(): void;
  onPick(definition: ObservableDictionaryDefinition): void;
  showLink: ShowLink;
}

/** What the dictionary says, or why it says nothing. */
export const DictionarySection = observer(function DictionarySection(props: Props) {
  // The rest, screenLayout included, is spread onto each definition list, so a prop added to Props
  // reaches the lists too unless it is taken out here.
  const { state, fetchDictionaryEntry, ...list } = props;
  if (state.fetchState.get() === ActivityState.ERROR)
    return (
      <DictionaryFailure errorCode={state.fetchError.get()} fetchDictionaryEntry={fetchDictionaryEntry} />
    );
  const { dictionaryEntry, traditionalEntry, masculineEntry } = state;
  // The main entry is required even if one of the others is there, because they are measured
  // against it.
  if (!dictionaryEntry) return <StateView kind="loading" isCompact />;
  // The identity check lets the main entry through, as compared with itself it would never say
  // more. With "actor" in the main entry, a masculine entry of only "actor" is left out, while one
  // that adds "player" appears under its label.
  const entries = [
    { entry: dictionaryEntry },
    { entry: traditionalEntry, label: termStrings.traditional },
    { entry: masculineEntry, label: termStrings.masculine },
  ].flatMap(({ entry, label }) =>
    entry && entry.definitions.length > 0 && (entry === dictionaryEntry || saysMore(entry, dictionaryEntry))
      ? [{ entry, label }]
      : [],
  );
  if (entries.length === 0) return <StateView kind="empty" isCompact text={termStrings.notInDictionary} />;
  // The label doubles as the key, which works because only the main entry goes without one.
  return entries.map(({ entry, label }) => (
    <DictionaryDefinitionList key={label ?? ""} {...list} entry={entry} label={label} />
  ));
});

/** The traditional form of a word mostly means what its simplified form does. */
const saysMore = (other: ObservableDictionaryEntry, entry: ObservableDictionaryEntry): boolean =>
  other.definitions.some(({ meaning }) => entry.definitions.every((known) => known.meaning !== meaning));
