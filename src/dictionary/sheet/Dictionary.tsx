/*
 * Decides what is shown for a looked-up word: a loading view, a miss with other ways to a meaning,
 * or tabs. The dictionary document and the word family come from two observable states and are
 * joined with the shared props into one object. That object settles which tabs have content and is
 * then handed to the tab that is drawn. Meanings are worked out from the document together with
 * the translations, so a failed translation need not empty the view; a strip above the tab then
 * offers another try.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { strings } from "@/core/strings/strings";
import { cutWords } from "@/core/text/cutWords";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import type { ObservableDictionaryState, ObservableFamilyState } from "../documents/ObservableLookupState";
import { AiExplanation } from "../explain/AiExplanation";
import { describeMiss } from "../views/describeMiss";
import { LookupText } from "../views/LookupText";
import { LookupLanguagesContext } from "../views/useShowGlobalTrans";
import { convertDataDict } from "./convertDataDict";
import { DictionaryMenuBar } from "./DictionaryMenuBar";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { FooterDef } from "./FooterDef";
import { type DictionaryMenu, menus } from "./menus";
import { OwnDefinitions } from "./OwnDefinitions";
import { tabStyles } from "./tabStyles";

interface FailureProps extends Pick<DictionaryTabProps, "translateScreen"> {
  onRetry(): void;
}

interface NotFoundProps extends DictionaryTabProps {
  /**
   * Its fields are spread onto StateView, so whatever describeMiss returns must fit that control's
   * props.
   */
  miss: ReturnType<typeof describeMiss>;
  onRetry(): void;
}

/** Says why a text has no meanings, and offers the other ways to one. */
const NotFound = observer(function NotFound(props: NotFoundProps) {
  const { text, translateScreen, actions, miss, onRetry } = props;
  const { text: color } = usePalette();
  // OwnDefinitions stands last in the list and scrolls it through this ref once its opened field
  // is laid out.
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // With the kind "empty" the button leads to the online dictionaries, and a text of two or more
  // words is shown for looking up its parts. With another kind the same button tries again and
  // that text is left out.
  const hasFailed = miss.kind !== "empty";
  return (
    <>
      <ScrollView
        ref={list}
        testID="WORD_NOT_FOUND"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={tabStyles.list}
      >
        {hasFailed || cutWords(text).length < 2 ? null : (
          <LookupLanguagesContext value={actions.languages}>
            <LookupText text={text} languageCode={actions.languages[0]} style={{ color }} />
          </LookupLanguagesContext>
        )}
        <View style={styles.state}>
          <StateView
            {...miss}
            actionText={hasFailed ? undefined : dictionaryStrings.moreDictionaries}
            onAction={hasFailed ? onRetry : actions.goToListOnlineTranslate}
          />
        </View>
        <AiExplanation {...props} />
        <OwnDefinitions {...props} scrollToEnd={() => list.current?.scrollToEnd()} listed={[]} />
      </ScrollView>
      <FooterDef
        selectedCategory={translateScreen.activeBook.selectedCategory}
        openSelectActiveBook={actions.openSelectActiveBook}
      />
    </>
  );
});

/** The English meanings are there, and the learner waits for those in their own language. */
const TranslationFailure = observer(function TranslationFailure({ translateScreen, onRetry }: FailureProps) {
  const { secondaryText } = usePalette();
  const { translates, translateState, translateError } = translateScreen.translateFullListState;
  // One translation is enough to hide the strip, even in the ERROR state. A missing list and an
  // empty one both count as none.
  if (translateState !== ActivityState.ERROR || translates?.translations.length) return null;
  const isOffline = translateError === ErrorCode.GENERAL__NETWORK_ERROR;
  return (
    <View testID="TRANSLATION_FAILURE" style={styles.failure}>
      <DefaultText kind="note" role="alert" style={[styles.reason, { color: secondaryText }]}>
        {isOffline ? dictionaryStrings.offlineText : dictionaryStrings.failedText}
      </DefaultText>
      <Button kind="tinted" size={ButtonSize.SMALL} text={strings.tryAgain} onPress={onRetry} />
    </View>
  );
});

/**
 * The document and the family are left out because the component reads them from the two states
 * below and puts them back for the tabs.
 */
interface Props extends Omit<DictionaryTabProps, "document" | "family"> {
  dictionaryState: ObservableDictionaryState;
  familyState: ObservableFamilyState;
  /** Says the word as soon as it was found. */
  autoPronunciation?: boolean;
  /** Looks the word up once more. */
  onRetry(): void;
}

/** All that is known of a word, in tabs. It fills its parent, which says the word itself. */
export const Dictionary = observer(function Dictionary(props: Props) {
  const { dictionaryState, familyState, autoPronunciation, onRetry, ...shared } = props;
  const { text, translateScreen, actions } = shared;
  const [alias, setAlias] = useState<DictionaryMenu["alias"]>();
  const { translateFullListState } = translateScreen;
  const { translates, translateState, isSlangLoading } = translateFullListState;
  const tab = { ...shared, document: dictionaryState.dictionary, family: familyState.family };
  const items = menus.filter(({ hasContent }) => hasContent(tab));
  const hasMeanings = convertDataDict(tab.document, translates).length > 0;
  // With meanings the first menu opens. Without them slang is the one tab that may open by itself,
  // so a word that has neither counts as a miss even if another tab has content.
  const first = hasMeanings ? menus[0] : items.find((item) => item.alias === "slangs");

  const { speakText, languages } = actions;
  const [languageCode] = languages;
  // The hook stands above the early returns, since React needs the same hooks on each render. It
  // depends on the boolean hasMeanings, not on the list, so meanings that arrive later do not make
  // the word sound twice.
  useEffect(() => {
    if (autoPronunciation && hasMeanings) speakText(text, languageCode);
  }, [autoPronunciation, hasMeanings, text, languageCode, speakText]);

  // The slang must not open first, only to give way to the meanings a moment later.
  const isActive = [translateState, dictionaryState.translateState].includes(ActivityState.ACTIVE);
  // Meanings that are there already are shown while the other request still runs. Without them
  // both requests and the slang must come to rest before a miss is declared.
  if (!hasMeanings && (isActive || isSlangLoading)) return <StateView kind="loading" onAction={onRetry} />;
  if (!first)
    return (
      <NotFound
        {...tab}
        miss={describeMiss(text, translateFullListState, dictionaryState)}
        onRetry={onRetry}
      />
    );
  // The alias is kept in state, not the menu itself, and is sought among the present items on each
  // render. If "slangs" was chosen and the slang then goes, the search finds nothing and the first
  // tab takes over.
  const current = items.find((item) => item.alias === alias) ?? first;
  return (
    <View style={styles.fill}>
      {items.length > 1 ? <DictionaryMenuBar items={items} current={current} onSelect={setAlias} /> : null}
      <TranslationFailure translateScreen={translateScreen} onRetry={onRetry} />
      <View style={styles.fill}>
        <LookupLanguagesContext value={languages}>
          <current.Tab {...tab} />
        </LookupLanguagesContext>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  reason: { flex: 1 },
  state: { minHeight: 320 },
});
