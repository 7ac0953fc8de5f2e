import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { StateView } from "@/ui-framework/controls/StateView";
import { offlineStrings } from "../offlineStrings";
import { DictionaryRow } from "./DictionaryRow";
import type { ObservableOfflineDictionaryScreen } from "./ObservableOfflineDictionaryScreen";
import type { OfflineDictionaryScreenDelegate } from "./OfflineDictionaryScreenDelegate";
import { TitleDictionary } from "./TitleDictionary";

type Props = OpenScreen<object, ObservableOfflineDictionaryScreen, OfflineDictionaryScreenDelegate>;

export const OfflineDictionaryScreen = observer(function OfflineDictionaryScreen(props: Props) {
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
