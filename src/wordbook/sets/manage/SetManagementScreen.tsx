/*
 * Shows the learner's sets under three tabs, one for each status, and lets them be changed singly
 * or together. The model filters the store's sets by the selected tab, the rows report taps to the
 * delegate, and the delegate changes the model or the sets, from which the view follows. Choosing
 * several sets switches the screen into selection mode: the bulk bar appears, the add button goes,
 * and the top bar offers to cancel. The chosen flags lie on the shared sets, so they are cleared
 * on the way out.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { setStrings } from "../setStrings";
import { SetItem } from "./SetItem";
import { ObservableSetManagementScreen, SetManagementScreenDelegate } from "./SetManagementScreenDelegate";

/**
 * Drives both the tabs and the text for an empty list. The name is a key of setStrings and also
 * part of the testID, so renaming one touches both. Active has no text of its own and falls back
 * on a general one.
 */
const TABS = [
  { key: SetStatus.ACTIVE, name: "active", empty: undefined },
  { key: SetStatus.ARCHIVED, name: "archived", empty: "noArchived" },
  { key: SetStatus.DELETED, name: "deleted", empty: "noDeleted" },
] as const;

/** The languages that the learner learns, learnt and gave up. */
export const SetManagementScreenContainer = defineScreen({
  name: ScreenName.SET_MANAGEMENT_SCREEN,
  topBarID: "SET_MANAGEMENT_TOP_BAR",
  // The model gets the store itself, not a copy of its sets, so the list follows changes made
  // elsewhere.
  model: ({ rootStore }) => new ObservableSetManagementScreen(rootStore.setStore),
  delegate: (screen) => new SetManagementScreenDelegate(screen),
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    const topBar = new ObservableTitleTopBar({ title: () => strings.manageLanguage, left: back });
    // The top bar is built once, so the cancel button has to be put in and taken out by a
    // reaction. The autorun reads isSelectionModeOn and runs again whenever it changes; a plain
    // assignment would keep the state from the start.
    observer.autorun(() => {
      topBar.right = observableScreen.isSelectionModeOn
        ? new ObservableTopBarButton({
            testID: "CANCEL_BTN",
            text: strings.Cancel,
            onPress: screenDelegate.clearSelections,
          })
        : null;
    });
    return topBar;
  },
  // The sets are shared with other screens, and so is what is chosen.
  onUnmount: ({ screenDelegate }) => screenDelegate.clearSelections(),
  onBack: ({ observableScreen, screenDelegate }) => {
    // Has to be read before clearing, which sets the mode to false. While sets are chosen, back
    // returns true and only ends the choosing; the next press finds the mode off, returns false
    // and is left to the usual handling.
    const wasChoosing = observableScreen.isSelectionModeOn;
    screenDelegate.clearSelections();
    return wasChoosing;
  },
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { page, note } = usePalette();
    // The list and the mode are read from the model here, so the view depends on both. The list is
    // already filtered by tab, and the rows need no further check of their status.
    const { selectedSetStatus, setList, isSelectionModeOn, screenLayout } = observableScreen;
    const margin = getPageMargin(screenLayout.width);
    // Gives a key of setStrings, not the text: ARCHIVED leads to "noArchived" and so to
    // setStrings.noArchived. ACTIVE gives undefined, and the view then takes
    // strings.Oops_Nothing_here.
    const empty = TABS.find(({ key }) => key === selectedSetStatus)?.empty;
    return (
      <Screen
        testID="SET_MANAGEMENT_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <View style={{ paddingHorizontal: margin }}>
          <TextTabs
            tabs={TABS.map(({ key, name }) => ({
              key,
              text: setStrings[name],
              testID: `SELECT_TAB_BTN_BY_SET_STATUS_${name}`,
            }))}
            selected={selectedSetStatus}
            onSelect={screenDelegate.selectAndFetchSets}
          />
        </View>
        {setList.length === 0 ? (
          <StateView kind="empty" text={empty ? setStrings[empty] : strings.Oops_Nothing_here} />
        ) : (
          <PageScrollView
            testID="SET_LIST"
            contentContainerStyle={[styles.list, { paddingHorizontal: margin }]}
          >
            {selectedSetStatus === SetStatus.DELETED ? (
              <DefaultText kind="note" style={{ color: note }}>
                {setStrings.comeBack}
              </DefaultText>
            ) : null}
            <RowCard>
              {setList.map((set) => (
                <SetItem
                  key={set.setId}
                  set={set}
                  isCurrent={set.setId === rootStore.setStore.currentSetId}
                  isSelectionModeOn={isSelectionModeOn}
                  showSetActionMenu={screenDelegate.showSetActionMenu}
                  selectItem={screenDelegate.selectItem}
                />
              ))}
            </RowCard>
            {selectedSetStatus === SetStatus.ACTIVE && !isSelectionModeOn ? (
              <Button
                testID="ADD_BTN"
                kind="tinted"
                size={ButtonSize.LARGE}
                icon="plus"
                text={strings.addLanguage}
                onPress={screenDelegate.addSet}
              />
            ) : null}
          </PageScrollView>
        )}
        {isSelectionModeOn ? (
          <SetBulkActionBar
            selectedSetStatus={selectedSetStatus}
            margin={margin}
            clickLeft={screenDelegate.clickLeftBulkAction}
            clickRight={screenDelegate.clickRightBulkAction}
          />
        ) : null}
      </Screen>
    );
  },
});

interface SetBulkActionBarProps {
  selectedSetStatus: SetStatus;
  /**
   * The same page margin that the tabs and the list use, which keeps the buttons in line with the
   * rows.
   */
  margin: number;
  /**
   * Archives the chosen sets on the active tab and makes them active again on the other two.
   */
  clickLeft(): void;
  /**
   * Moves the chosen sets to the deleted ones, except on the deleted tab, where it leads to
   * confirmDeleteWords instead.
   */
  clickRight(): void;
}

/** What can be done with all chosen sets together. */
function SetBulkActionBar({ selectedSetStatus, margin, clickLeft, clickRight }: SetBulkActionBarProps) {
  const { surface, hairline } = usePalette();
  // The archived tab is the case where both flags are false: the left button then shows activate
  // with the rotate-ccw icon, and the right one delete.
  const isActive = selectedSetStatus === SetStatus.ACTIVE;
  const isDeleted = selectedSetStatus === SetStatus.DELETED;
  const common = {
    numberOfLines: 2,
    size: isDeleted ? ButtonSize.NORMAL : ButtonSize.LARGE,
    style: styles.button,
  };
  return (
    <View
      style={[styles.bar, { paddingHorizontal: margin, backgroundColor: surface, borderColor: hairline }]}
    >
      <Button
        {...common}
        testID="BULK_LEFT_BTN"
        kind="tinted"
        icon={isActive ? "archive" : "rotate-ccw"}
        text={isActive ? strings.archive : isDeleted ? strings.recoverAll : strings.activate}
        onPress={clickLeft}
      />
      <Button
        {...common}
        testID="BULK_RIGHT_BTN"
        kind="danger"
        icon="trash-2"
        text={isDeleted ? strings.deleteAll : strings.delete}
        onPress={clickRight}
      />
    </View>
  );
}

/**
 * The flex of 1 on each button splits the bar evenly, however long the two labels are.
 */
const styles = StyleSheet.create({
  list: { gap: 16, paddingVertical: 16 },
  bar: { flexDirection: "row", gap: 12, borderTopWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
  button: { flex: 1 },
});
