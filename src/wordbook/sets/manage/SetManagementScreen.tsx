import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { SetStatus } from "@/core/enums/SetStatus";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { setStrings } from "../setStrings";
import type { ObservableSetManagementScreen } from "./ObservableSetManagementScreen";
import { SetBulkActionBar } from "./SetBulkActionBar";
import { SetItem } from "./SetItem";
import type { SetManagementScreenDelegate } from "./SetManagementScreenDelegate";

interface Props {
  currentSetId: string | undefined;
  observableScreen: ObservableSetManagementScreen;
  screenDelegate: SetManagementScreenDelegate;
}

const TABS = [
  { key: SetStatus.ACTIVE, name: "active", empty: undefined },
  { key: SetStatus.ARCHIVED, name: "archived", empty: "noArchived" },
  { key: SetStatus.DELETED, name: "deleted", empty: "noDeleted" },
] as const;

export const SetManagementScreen = observer(function SetManagementScreen(props: Props) {
  const { currentSetId, observableScreen, screenDelegate } = props;
  const { page, note } = usePalette();
  const { selectedSetStatus, setList, isSelectionModeOn, screenLayout } = observableScreen;
  const margin = getPageMargin(screenLayout.width);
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
        <ScrollView testID="SET_LIST" contentContainerStyle={[styles.list, { paddingHorizontal: margin }]}>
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
                isCurrent={set.setId === currentSetId}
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
        </ScrollView>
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
});

const styles = StyleSheet.create({ list: { gap: 16, paddingVertical: 16 } });
