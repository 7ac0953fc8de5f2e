import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { TextField } from "@/ui-framework/controls/TextField";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { followsOwnLanguage } from "../../terms/dictionary/getMeaningLanguage";
import { FlagRow } from "../FlagRow";
import { SetFormIds } from "../SetFormIds";
import { setStrings } from "../setStrings";
import type { EditSetScreenDelegate } from "./EditSetScreenDelegate";
import { EditSetScreenIds } from "./EditSetScreenIds";
import type { ObservableAddEditSetScreen } from "./ObservableAddEditSetScreen";

interface Props {
  theme: Theme;
  observableScreen: ObservableAddEditSetScreen;
  screenDelegate: EditSetScreenDelegate;
}

export const EditSetScreen = observer(function EditSetScreen(props: Props) {
  const { theme, observableScreen, screenDelegate } = props;
  const { screenLayout, setFormState } = observableScreen;
  const { language, meaningLanguage } = screenDelegate;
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
          value={setFormState.setName}
          onChangeText={screenDelegate.onChangeName}
          onSubmitEditing={screenDelegate.saveEdit}
        />
        <RowCard theme={theme}>
          <FlagRow
            theme={theme}
            role="none"
            disabled
            countryCode={language?.countryCode ?? ""}
            text={language?.fullName ?? ""}
            note={setStrings.wordLanguage}
          />
          <FlagRow
            testID={SetFormIds.SHOW_TRANSLATED_TO_LANGUAGE_PICKER_BTN}
            theme={theme}
            countryCode={meaningLanguage?.countryCode ?? ""}
            text={meaningLanguage?.fullName ?? ""}
            note={
              followsOwnLanguage(setFormState.learningLanguageCode)
                ? setStrings.ownLanguage
                : setStrings.meaningLanguage
            }
            onPress={screenDelegate.chooseMeaningLanguage}
          >
            <Feather name="chevron-right" size={20} color={getPalette(theme).note} />
          </FlagRow>
        </RowCard>
      </ScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({ page: { gap: 24, paddingVertical: 24 } });
