import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { TextField } from "@/ui-framework/controls/TextField";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { FlagRow } from "../FlagRow";
import { SetFormIds } from "../SetFormIds";
import { setStrings } from "../setStrings";
import type { EditSetScreenDelegate } from "./EditSetScreenDelegate";
import { EditSetScreenIds } from "./EditSetScreenIds";
import type { ObservableEditSetScreen } from "./ObservableEditSetScreen";

interface Props {
  theme: Theme;
  observableScreen: ObservableEditSetScreen;
  screenDelegate: EditSetScreenDelegate;
}

export const EditSetScreen = observer(function EditSetScreen(props: Props) {
  const { theme, observableScreen, screenDelegate } = props;
  const { screenLayout, setName } = observableScreen;
  const { language } = screenDelegate;
  return (
    <Screen
      testID={EditSetScreenIds.SCREEN}
      observableScreen={observableScreen}
      style={{ backgroundColor: getPalette(theme).page }}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      >
        <TextField
          testID={SetFormIds.SET_NAME_INPUT}
          theme={theme}
          label={setStrings.name}
          placeholder={language?.fullName}
          value={setName}
          onChangeText={screenDelegate.onChangeName}
          onSubmitEditing={screenDelegate.saveEdit}
        />
        <RowCard theme={theme}>
          <FlagRow
            testID={SetFormIds.SHOW_LEARNING_LANGUAGE_PICKER_BTN}
            theme={theme}
            countryCode={language?.countryCode ?? ""}
            text={language?.fullName ?? ""}
            note={setStrings.language}
            onPress={screenDelegate.chooseLanguage}
          >
            <Feather name="chevron-right" size={20} color={getPalette(theme).note} />
          </FlagRow>
        </RowCard>
      </ScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({ page: { gap: 24, paddingVertical: 24 } });
