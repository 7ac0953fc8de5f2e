/*
 * Draws the page on which a learner ticks sets and downloads the pictures and sounds of their
 * terms. The view reads one observable model and passes taps to the delegate, which changes that
 * model. Opening the page ticks the current set, a single button starts or stops the download, and
 * leaving the page stops it. A separate part below the list shows progress and then the outcome.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { nameSet } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getFlag } from "@/ui-framework/controls/getFlag";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { offlineStrings } from "../offlineStrings";
import {
  DownloadDataTermsScreenDelegate,
  ObservableDownloadDataTermsScreen,
} from "./DownloadDataTermsScreenDelegate";

interface SetChoiceItemProps {
  set: Pick<ObservableSet, "setId" | "setName" | "learningLanguageCode" | "learningCountryCode">;
  isSelected: boolean;
  /**
   * Takes the id, so one function of the delegate serves all rows. The row keeps no state: its
   * tick comes back through `isSelected`.
   */
  selectItem(setId: string): void;
}

/** A set whose terms can be chosen. */
const SetChoiceItem = observer(function SetChoiceItem(props: SetChoiceItemProps) {
  const { set, isSelected, selectItem } = props;
  return (
    <SectionRow
      testID={`SET_ITEM_CONTAINER_BY_SET_NAME_${set.setName}`}
      role="checkbox"
      aria-checked={isSelected}
      picture={<Picture source={getFlag(set.learningCountryCode)} width={24} />}
      leftText={nameSet(set)}
      customRight={<ChoiceMark role="checkbox" isSelected={isSelected} />}
      onPress={() => selectItem(set.setId)}
    />
  );
});

export const DownloadDataTermsScreenContainer = defineScreen({
  name: ScreenName.DOWNLOAD_DATA_TERMS_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // A function, so the text is looked up when the title is asked for, not when the module loads.
  title: () => strings.download_data,
  model: () => new ObservableDownloadDataTermsScreen(),
  delegate: (screen) => new DownloadDataTermsScreenDelegate(screen),
  // `selectItem` toggles. It ticks the current set here because a new model starts with nothing
  // chosen; a second call with the same id would untick it.
  onMount: ({ screenDelegate }) => {
    const current = screenDelegate.getCurrentSet();
    if (current) screenDelegate.selectItem(current.setId);
  },
  // Without this the remaining files would go on loading after the page is gone.
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  view: ({ observableScreen, screenDelegate }) => {
    const { secondaryText } = usePalette();
    // `isDownloading` turns the one button from a solid Download into a quiet Cancel. It stays
    // true after a stop until the files under way have ended, so Cancel remains until then.
    const { selectedSetIds, settings } = observableScreen;
    // With no sets at all, the page shows a note in place of the list and the button.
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
            <Progress observableScreen={observableScreen} />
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
  },
});

interface ProgressProps {
  observableScreen: ObservableDownloadDataTermsScreen;
}

/**
 * Reads the counts itself as an observer, so that a finished file redraws these lines and not the
 * whole list of sets.
 */
const Progress = observer(function Progress({ observableScreen }: ProgressProps) {
  const { note } = usePalette();
  const { settings, outcome } = observableScreen;
  // The two measures differ: `numberDownloaded` leaves out failures, the percentage counts every
  // file tried. After 5 of 10 files with one failure they are 4 and 50, so the bar can fill up
  // while the number stays below the total.
  const { numberDownloaded, total, percentDownloaded, isDownloading } = settings;
  // Nothing is drawn before the first download, after a stopped one, or once a tick has changed
  // after the end, since each of these leaves the outcome empty.
  if (!isDownloading && !outcome) return null;
  // The outcome is cleared when a download starts, so the counts show while it runs. They read 0
  // and 1 until the first file has ended, because the real total arrives with it.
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
