/*
 * Puts together the screen on which dictionaries are downloaded and removed. Mounting has the
 * delegate fill the model's list, and the view draws a row for each entry beneath a fixed row for
 * the general dictionary. Rows start downloads through the delegate's `downloads` and ask the
 * delegate itself to delete. Both kinds of row share one component, which finds its download by
 * id. The device is kept awake from mount to unmount.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { nameLanguage, nameLanguageWithin } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { keepAwake } from "@/platform/keep-awake";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { DownloadButtons } from "../downloads/DownloadButtons";
import { DownloadProgress } from "../downloads/DownloadProgress";
import { offlineStrings } from "../offlineStrings";
import {
  ObservableOfflineDictionaryScreen,
  OfflineDictionaryScreenDelegate,
} from "./OfflineDictionaryScreenDelegate";

/**
 * Anchored, so only a leading "locales-" counts. It has no g flag, so `test` keeps no position
 * between calls and the pattern can be shared.
 */
const SENTENCES = /^locales-/;

/** The server names its dictionaries in English. Each is known by its language, or by "locales-" before it. */
function nameDictionary(id: string, name: string): string {
  // "locales-vi" becomes "vi", and an id without the prefix passes through unchanged.
  const code = id.replace(SENTENCES, "");
  const language = nameLanguageWithin(code);
  // Getting the code back unchanged means that no language name was found, so the server's name is
  // the fallback.
  if (language === code) return name;
  // With a known language, "locales-vi" gives the sentences text with the language filled in,
  // while plain "vi" gives just the language's name.
  return SENTENCES.test(id) ? formatString(offlineStrings.sentencesIn, language) : nameLanguage(code);
}

interface Props {
  id: string;
  name: string;
  /**
   * Left out for the general dictionary, and hidden when it equals `name`.
   */
  nativeName?: string;
  screenDelegate: OfflineDictionaryScreenDelegate;
  /**
   * Also called to resume, so it must cope with a download that was begun before.
   */
  onDownload(): void;
}

const DictionaryRow = observer(function DictionaryRow(props: Props) {
  const { id, name, nativeName, screenDelegate, onDownload } = props;
  // `deleteById` is called without its delegate, which works only because it is an arrow function
  // in a field.
  const { downloads, deleteById } = screenDelegate;
  const { text, note, hairline } = usePalette();
  // Looked up by id alone, so two rows with the same id show the same download. Without an entry
  // there is no progress to draw.
  const entry = downloads.getDownloadInfoById(id);
  return (
    <View testID={`DICTIONARY_${id}`} style={[styles.row, { borderTopColor: hairline }]}>
      <View style={styles.texts}>
        <DefaultText kind="name" style={{ color: text }}>
          {name}
        </DefaultText>
        {nativeName && nativeName !== name ? (
          <DefaultText kind="note" style={{ color: note }}>
            {nativeName}
          </DefaultText>
        ) : null}
        {entry ? <DownloadProgress entry={entry} /> : null}
      </View>
      <DownloadButtons
        testID={id}
        name={name}
        entry={entry}
        onDownload={onDownload}
        onResume={onDownload}
        onDelete={() => deleteById(id)}
      />
    </View>
  );
});

/** Says what the dictionaries below are good for. */
function TitleDictionary({ title, desc }: { title: string; desc: string }) {
  // Colours are read at each render, so the texts follow a change of theme.
  const { text, note } = usePalette();
  return (
    <View style={styles.title}>
      <DefaultText kind="heading" role="heading" style={{ color: text }}>
        {title}
      </DefaultText>
      <DefaultText kind="note" style={{ color: note }}>
        {desc}
      </DefaultText>
    </View>
  );
}

export const OfflineDictionaryScreenContainer = defineScreen({
  name: ScreenName.OFFLINE_DICTIONARY_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // A function, so the text is read when the title is needed and not once when the module loads.
  title: () => strings.Offline_dictionary,
  // Makes a new model at each call, so an earlier visit's list isn't carried over.
  model: () => new ObservableOfflineDictionaryScreen(),
  delegate: (screen) => new OfflineDictionaryScreenDelegate(screen),
  // The list is set in one synchronous step, so the screen needs no loading state, only a filled
  // and an empty one.
  onMount: ({ screenDelegate }) => {
    screenDelegate.loadListTransDic();
    // A phone that falls asleep stops the download.
    keepAwake.activate();
  },
  // Pairs with `activate` above; without it the device would be kept awake after the screen is
  // gone.
  onUnmount: () => keepAwake.deactivate(),
  view: ({ observableScreen, screenDelegate }) => {
    // Read inside the view, so the new list is what gets drawn once the delegate replaces it. Only
    // the translation section depends on it: the general dictionary stays on offer when the list
    // is empty.
    const { listTransDict } = observableScreen;
    const { downloads } = screenDelegate;
    return (
      <SettingsPage testID="OFFLINE_DICTIONARY_SCREEN" observableScreen={observableScreen}>
        <TitleDictionary title={offlineStrings.generalTitle} desc={offlineStrings.generalText} />
        <RowCard style={styles.card}>
          <DictionaryRow
            id={baseConstants.generalDicId}
            name={offlineStrings.general}
            screenDelegate={screenDelegate}
            onDownload={() => void downloads.downLoadDictionary()}
          />
        </RowCard>
        <TitleDictionary title={offlineStrings.translationTitle} desc={offlineStrings.translationText} />
        {listTransDict.length > 0 ? (
          <RowCard style={styles.card}>
            {listTransDict.map(({ _id, name, uri, nativeName }, index) => (
              <DictionaryRow
                // biome-ignore lint/suspicious/noArrayIndexKey: a list may name a dictionary twice
                key={`${_id} ${index}`}
                id={_id}
                name={nameDictionary(_id, name)}
                nativeName={nativeName}
                screenDelegate={screenDelegate}
                onDownload={() => void downloads.downLoadDicById(_id, uri)}
              />
            ))}
          </RowCard>
        ) : (
          <View style={styles.card}>
            <StateView kind="empty" isCompact text={offlineStrings.noDictionaries} />
          </View>
        )}
      </SettingsPage>
    );
  },
});

/**
 * Holds only layout. Colours depend on the theme, so the components add them inline.
 */
const styles = StyleSheet.create({
  title: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 },
  card: { marginHorizontal: 16, marginBottom: 24 },
  row: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 10,
    paddingLeft: 16,
    paddingRight: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: 2 },
});
