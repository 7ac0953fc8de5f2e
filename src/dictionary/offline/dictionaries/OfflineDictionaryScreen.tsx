import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { keepAwake } from "@/platform/keep-awake";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { DownloadDelegate } from "../downloads/DownloadDelegate";
import { offlineStrings } from "../offlineStrings";
import { DictionaryRow } from "./DictionaryRow";
import {
  ObservableOfflineDictionaryScreen,
  OfflineDictionaryScreenDelegate,
} from "./OfflineDictionaryScreenDelegate";

interface TitleDictionaryProps {
  title: string;
  desc: string;
}

/** Says what the dictionaries below are good for. */
function TitleDictionary({ title, desc }: TitleDictionaryProps) {
  const { text, note } = usePalette();
  return (
    <View style={titleDictionaryStyles.title}>
      <DefaultText kind="heading" role="heading" style={{ color: text }}>
        {title}
      </DefaultText>
      <DefaultText kind="note" style={{ color: note }}>
        {desc}
      </DefaultText>
    </View>
  );
}

const titleDictionaryStyles = StyleSheet.create({
  title: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 },
});

type Props = OpenScreen<object, ObservableOfflineDictionaryScreen, OfflineDictionaryScreenDelegate>;

const OfflineDictionaryScreen = observer(function OfflineDictionaryScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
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
              name={name}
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
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 24 },
});

export const OfflineDictionaryScreenContainer = defineScreen({
  name: ScreenName.OFFLINE_DICTIONARY_SCREEN,
  kind: "page",
  topBarID: "THEME_TOP_BAR",
  title: () => strings.Offline_dictionary,
  model: () => new ObservableOfflineDictionaryScreen(),
  delegate: ({ eventBus, observableScreen, dialogDelegate, rootStore }) =>
    new OfflineDictionaryScreenDelegate(
      observableScreen,
      dialogDelegate,
      new DownloadDelegate(eventBus, rootStore.downloadStore),
    ),
  onMount: ({ screenDelegate }) => {
    screenDelegate.loadListTransDic();
    // A phone that falls asleep stops the download.
    keepAwake.activate();
  },
  onUnmount: () => keepAwake.deactivate(),
  view: OfflineDictionaryScreen,
});
