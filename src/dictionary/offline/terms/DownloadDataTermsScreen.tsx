import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { offlineStrings } from "../offlineStrings";
import type { DownloadDataTermsScreenDelegate } from "./DownloadDataTermsScreenDelegate";
import type { ObservableDownloadDataTermsScreen } from "./ObservableDownloadDataTermsScreen";
import { SetItem } from "./SetItem";

type Props = OpenScreen<
  object,
  ScreenFactory,
  ObservableDownloadDataTermsScreen,
  DownloadDataTermsScreenDelegate
>;

export const DownloadDataTermsScreen = observer(function DownloadDataTermsScreen(props: Props) {
  const { observableScreen, screenDelegate, themeStore } = props;
  const { theme } = themeStore;
  const { screenLayout, selectedSetIds, settings } = observableScreen;
  const sets = screenDelegate.getSets();
  return (
    <SettingsPage testID="DOWNLOAD_DATA_TERMS_SCREEN" theme={theme} observableScreen={observableScreen}>
      {sets.length > 0 ? (
        <View style={styles.page}>
          <DefaultText style={{ color: getPalette(theme).secondaryText }}>
            {offlineStrings.termsText}
          </DefaultText>
          <RowCard theme={theme}>
            {sets.map((set) => (
              <SetItem
                key={set.setId}
                theme={theme}
                screenLayout={screenLayout}
                set={set}
                isSelected={selectedSetIds.has(set.setId)}
                selectItem={screenDelegate.selectItem}
              />
            ))}
          </RowCard>
          <Progress {...props} />
          <Button
            testID="CONTINUE_DOWNLOAD_BTN"
            theme={theme}
            kind={settings.isDownloading ? "quiet" : "solid"}
            size={ButtonSize.X_LARGE}
            text={settings.isDownloading ? strings.Cancel : strings.Download}
            disabled={selectedSetIds.size === 0}
            onPress={settings.isDownloading ? screenDelegate.stop : () => void screenDelegate.download()}
          />
        </View>
      ) : (
        <StateView theme={theme} kind="empty" text={offlineStrings.noSets} />
      )}
    </SettingsPage>
  );
});

const Progress = observer(function Progress({ observableScreen, themeStore }: Props) {
  const { theme } = themeStore;
  const { settings, outcome } = observableScreen;
  const { numberDownloaded, total, percentDownloaded, isDownloading } = settings;
  if (!isDownloading && !outcome) return null;
  const text = outcome || formatString(offlineStrings.termsProgress, numberDownloaded, total);
  return (
    <View style={styles.progress}>
      <DefaultText kind="note" aria-live="polite" style={{ color: getPalette(theme).note }}>
        {text}
      </DefaultText>
      {isDownloading ? <ProgressBar theme={theme} fillValue={percentDownloaded} label={text} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16 },
  progress: { gap: 8 },
});
