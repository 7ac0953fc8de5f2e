import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { offlineStrings } from "../offlineStrings";
import type { DownloadDataTermsScreenDelegate } from "./DownloadDataTermsScreenDelegate";
import type { ObservableDownloadDataTermsScreen } from "./ObservableDownloadDataTermsScreen";
import { SetChoiceItem } from "./SetChoiceItem";

type Props = OpenScreen<object, ObservableDownloadDataTermsScreen, DownloadDataTermsScreenDelegate>;

export const DownloadDataTermsScreen = observer(function DownloadDataTermsScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { secondaryText } = usePalette();
  const { selectedSetIds, settings } = observableScreen;
  const sets = screenDelegate.getSets();
  return (
    <SettingsPage testID="DOWNLOAD_DATA_TERMS_SCREEN" observableScreen={observableScreen}>
      {sets.length > 0 ? (
        <View style={styles.page}>
          <DefaultText style={{ color: secondaryText }}>{offlineStrings.termsText}</DefaultText>
          <RowCard>
            {sets.map((set) => (
              <SetChoiceItem
                key={set.setId}
                set={set}
                isSelected={selectedSetIds.has(set.setId)}
                selectItem={screenDelegate.selectItem}
              />
            ))}
          </RowCard>
          <Progress {...props} />
          <Button
            testID="CONTINUE_DOWNLOAD_BTN"
            kind={settings.isDownloading ? "quiet" : "solid"}
            size={ButtonSize.X_LARGE}
            text={settings.isDownloading ? strings.Cancel : strings.Download}
            disabled={selectedSetIds.size === 0}
            onPress={settings.isDownloading ? screenDelegate.stop : () => void screenDelegate.download()}
          />
        </View>
      ) : (
        <StateView kind="empty" text={offlineStrings.noSets} />
      )}
    </SettingsPage>
  );
});

const Progress = observer(function Progress({ observableScreen }: Props) {
  const { note } = usePalette();
  const { settings, outcome } = observableScreen;
  const { numberDownloaded, total, percentDownloaded, isDownloading } = settings;
  if (!isDownloading && !outcome) return null;
  const text = outcome || formatString(offlineStrings.termsProgress, numberDownloaded, total);
  return (
    <View style={styles.progress}>
      <DefaultText kind="note" aria-live="polite" style={{ color: note }}>
        {text}
      </DefaultText>
      {isDownloading ? <ProgressBar fillValue={percentDownloaded} label={text} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16 },
  progress: { gap: 8 },
});
