import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/ui-framework/containers/Screen";
import { SyncingNotice } from "../lists/SyncingNotice";
import { CategoryBulkActionBar } from "./CategoryBulkActionBar";
import { CategoryList } from "./CategoryList";
import type { ManageScreenProps } from "./ManageScreenProps";

export const ManageScreen = observer(function ManageScreen(props: ManageScreenProps) {
  const { props: screenProps, observableScreen, screenDelegate } = props;
  const { categoryListState } = observableScreen;
  return (
    <Screen testID="MANAGE_SCREEN" observableScreen={observableScreen}>
      <View style={styles.list}>
        <CategoryList {...props} />
        {categoryListState.isSelectionModeOn.get() ? null : (
          <SyncingNotice
            notices={categoryListState}
            syncStore={screenProps.rootStore.syncStore}
            refresh={screenDelegate.screen.refresh}
          />
        )}
      </View>
      <CategoryBulkActionBar {...props} />
    </Screen>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 } });
