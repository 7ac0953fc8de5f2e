/*
 * Shows a light box where the learner takes meanings for a term, from a dictionary look-up and,
 * where the languages allow it, from machine translation. The look-up starts on mount, while
 * translation waits for a press. Both keep their results in the observable screen, and the two
 * sections are observers that redraw from it. A press on a row goes back to the delegate, which
 * marks the row as added and passes the meaning to whoever opened the picker. Unmounting empties
 * both halves.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type {
  ObservableDictionaryDefinition,
  ObservableDictionaryEntry,
} from "@/state/dictionary/ObservableDictionaryEntry";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { createShowLink, type ShowLink } from "@/ui-framework/links/createShowLink";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { PickerSheet } from "../views/PickerSheet";
import { AddDefinitionButton } from "./AddDefinitionButton";
import { DictionaryDefinitionList } from "./DictionaryDefinitionList";
import { DictionaryFailure } from "./DictionaryFailure";
import {
  type DictionaryPickerParams,
  DictionaryPickerScreenDelegate,
  ObservableDictionaryPickerScreen,
} from "./DictionaryPickerScreenDelegate";
import type { ObservableDictionaryEntryState } from "./ObservableDictionaryEntryState";
import type { ObservableTranslation, ObservableTranslationListState } from "./ObservableTranslationListState";
import { PickerRow } from "./PickerRow";

declare module "@/ui-framework/containers/ScreenParams" {
  // Declaration merging adds this entry to the shared interface. The key is the same enum member
  // that names the screen below, so the two have to change together.
  interface ScreenParams {
    [ScreenName.DICTIONARY_PICKER_SCREEN]: DictionaryPickerParams;
  }
}

export const DictionaryPickerScreenContainer = defineLightBox({
  name: ScreenName.DICTIONARY_PICKER_SCREEN,
  // Each call builds a new model, so marks on rows that were added do not carry over from one
  // model to the next.
  model: () => new ObservableDictionaryPickerScreen(),
  delegate: (screen) => new DictionaryPickerScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.fetchDictionaryEntry(),
  // Clearing sets the translations back to null rather than to an empty list, which is the state
  // where the button is offered and not the message that nothing was found.
  onUnmount: ({ screenDelegate }) => {
    screenDelegate.clearDictionaryEntry();
    screenDelegate.clearTranslations();
  },
  view: (screen) => {
    // The delegate's methods are passed on below without binding. That works because they are
    // arrow functions held in fields; as ordinary methods they would lose their this.
    const { observableScreen, screenDelegate, navigatorDelegate } = screen;
    // The translation section is left out altogether when canTranslate says no: a set that teaches
    // "fr" with meanings in "fr" gets no button, and neither does one where either language is
    // "any".
    return (
      <PickerSheet
        {...screen}
        testID="DICTIONARY_PICKER_SCREEN"
        listTestID="DICTIONARY_LIST"
        title={termStrings.dictionary}
      >
        <View style={{ gap: 8 }}>
          <DictionarySection
            state={observableScreen.dictionaryEntryState}
            fetchDictionaryEntry={screenDelegate.fetchDictionaryEntry}
            onPick={screenDelegate.onPickDictionaryDefinition}
            showLink={createShowLink(navigatorDelegate)}
          />
          {screenDelegate.canTranslate() ? (
            <TranslationSection
              state={observableScreen.translationListState}
              translate={screenDelegate.translate}
              onPick={screenDelegate.onPickTranslation}
            />
          ) : null}
        </View>
      </PickerSheet>
    );
  },
});

interface DictionarySectionProps {
  state: ObservableDictionaryEntryState;
  fetchDictionaryEntry(): void;
  onPick(definition: ObservableDictionaryDefinition): void;
  showLink: ShowLink;
}

/** What the dictionary says, or why it says nothing. */
const DictionarySection = observer(function DictionarySection(props: DictionarySectionProps) {
  // What stays in list is onPick and showLink, which every definition list gets unchanged.
  const { state, fetchDictionaryEntry, ...list } = props;
  // The error comes before the check for an entry, because a failed look-up may leave no entry,
  // and that would otherwise read as loading without end.
  if (state.fetchState.get() === ActivityState.ERROR)
    return (
      <DictionaryFailure errorCode={state.fetchError.get()} fetchDictionaryEntry={fetchDictionaryEntry} />
    );
  const { dictionaryEntry, traditionalEntry, masculineEntry } = state;
  // A missing entry counts as loading even when the look-up has not begun, so the first render
  // does not claim that the word is unknown.
  if (!dictionaryEntry) return <StateView kind="loading" isCompact />;
  // The main entry needs only a definition to be shown; the other two must also have a meaning
  // that the main one lacks. If the main entry has "cat" and the traditional one "cat" too, the
  // second is dropped; with "cat" and "feline" it is shown whole, "cat" included. The two extra
  // entries are not compared with each other.
  const entries = [
    { entry: dictionaryEntry },
    { entry: traditionalEntry, label: termStrings.traditional },
    { entry: masculineEntry, label: termStrings.masculine },
  ].flatMap(({ entry, label }) =>
    entry && entry.definitions.length > 0 && (entry === dictionaryEntry || saysMore(entry, dictionaryEntry))
      ? [{ entry, label }]
      : [],
  );
  // This is reached only when no entry has definitions. If the main one has none but the
  // traditional one does, the latter is still listed, since any meaning is new compared with
  // nothing.
  if (entries.length === 0) return <StateView kind="empty" isCompact text={termStrings.notInDictionary} />;
  return entries.map(({ entry, label }) => (
    <DictionaryDefinitionList key={label ?? ""} {...list} entry={entry} label={label} />
  ));
});

/** The traditional form of a word mostly means what its simplified form does. */
const saysMore = (other: ObservableDictionaryEntry, entry: ObservableDictionaryEntry): boolean =>
  other.definitions.some(({ meaning }) => entry.definitions.every((known) => known.meaning !== meaning));

interface TranslationSectionProps {
  state: ObservableTranslationListState;
  translate(): void;
  onPick(translation: ObservableTranslation): void;
}

/** Machine translations, once the learner asks for them. */
const TranslationSection = observer(function TranslationSection(props: TranslationSectionProps) {
  const { state, translate, onPick } = props;
  const { text } = usePalette();
  const { translations } = state;
  const failure = state.translateError.get();
  const translateState = state.translateState.get();
  // Running and failed requests go first, so they hide a list from an earlier translation. Without
  // a failure the message is asked for with an empty object. The action runs the same translation
  // again.
  if (translateState === ActivityState.ACTIVE || translateState === ActivityState.ERROR)
    return (
      <StateView
        state={translateState}
        isCompact
        text={getFailureMessage(failure ?? {})}
        onAction={translate}
      />
    );
  // Null means that nobody has asked yet; an empty list means that the answer held nothing, which
  // the next check handles.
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
  if (translations.length === 0) return <StateView kind="empty" isCompact text={termStrings.noTranslation} />;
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

/**
 * The callback's type is taken from the section's props, so the row cannot drift from what the
 * section passes down.
 */
interface RowProps extends Pick<TranslationSectionProps, "onPick"> {
  index: number;
  translation: ObservableTranslation;
}

/**
 * The row reads isAdded itself as an observer, so marking one translation as added need not redraw
 * the whole section.
 */
const Translation = observer(function Translation({ index, translation, onPick }: RowProps) {
  const theme = useTheme();
  const { text } = usePalette();
  // The colour mark is for the light theme, and any other theme gets the white one. It is drawn
  // only for translations whose translatedBy is "google".
  const mark =
    theme === Theme.LIGHT ? Images.TRANSLATE_BY_GOOGLE_COLOR_SHORT : Images.TRANSLATE_BY_GOOGLE_WHITE_SHORT;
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
