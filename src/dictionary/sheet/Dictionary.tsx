import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { dictionaryStrings } from "../dictionaryStrings";
import type { ObservableDictionaryState } from "../documents/ObservableDictionaryState";
import type { ObservableFamilyState } from "../documents/ObservableFamilyState";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import { SpokenText } from "../views/SpokenText";
import type { DictionaryActions } from "./DictionaryActions";
import { DictionaryMenuBar } from "./DictionaryMenuBar";
import { Frequency } from "./Frequency";
import { type DictionaryMenu, menus } from "./menus";

interface Props {
  theme: Theme;
  text: string;
  translateScreen: ObservableTranslateScreen;
  dictionaryState: ObservableDictionaryState;
  familyState: ObservableFamilyState;
  actions: DictionaryActions;
  /** Says the word as soon as it was found. */
  autoPronunciation?: boolean;
}

/** All that is known of a word, in tabs. It fills its parent, which says the word itself. */
export const Dictionary = observer(function Dictionary(props: Props) {
  const { theme, text, translateScreen, dictionaryState, familyState, actions, autoPronunciation } = props;
  const [alias, setAlias] = useState<DictionaryMenu["alias"]>("definition");
  const { translates, translateState } = translateScreen.translateFullListState;
  const { dictionary: document } = dictionaryState;
  const tab = { theme, text, translateScreen, document, family: familyState.family, actions };
  const items = menus.filter(({ hasContent }) => hasContent(tab));
  const current = items.find((item) => item.alias === alias) ?? menus[0];

  const isFound = translates !== null;
  const { speakText, languages } = actions;
  const [languageCode] = languages;
  useEffect(() => {
    if (autoPronunciation && isFound) speakText(text, languageCode);
  }, [autoPronunciation, isFound, text, languageCode, speakText]);

  const isActive = [translateState, dictionaryState.translateState].includes(ActivityState.ACTIVE);
  return (
    <View style={styles.dictionary}>
      <View style={styles.head}>
        <SpokenText
          theme={theme}
          text={text}
          languageCode={languageCode}
          pron={translateScreen.txtPhonetic}
          speakText={speakText}
        />
        {document?.level ? <Frequency theme={theme} level={document.level} /> : null}
        <View style={styles.space} />
        <IconButton
          testID="WORD_HUNT_BTN"
          theme={theme}
          icon="film"
          label={strings.wordHunt}
          onPress={actions.gotoWordhunt}
        />
        <IconButton
          testID="WEB_DICTIONARY_BTN"
          theme={theme}
          icon="globe"
          label={dictionaryStrings.moreDictionaries}
          onPress={actions.goToListOnlineTranslate}
        />
      </View>
      {document || translates ? (
        <View style={styles.tab}>
          <current.Tab {...tab} />
        </View>
      ) : (
        <StateView
          theme={theme}
          kind={isActive ? "loading" : "empty"}
          text={isActive ? undefined : dictionaryStrings.unknownWord}
          actionText={dictionaryStrings.moreDictionaries}
          onAction={isActive ? undefined : actions.goToListOnlineTranslate}
        />
      )}
      {items.length > 1 ? (
        <DictionaryMenuBar theme={theme} items={items} current={current} onSelect={setAlias} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  dictionary: { flex: 1 },
  head: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingLeft: 16,
    paddingRight: 4,
  },
  space: { flex: 1 },
  tab: { flex: 1 },
});
