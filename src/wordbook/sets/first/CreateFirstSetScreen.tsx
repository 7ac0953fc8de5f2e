import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { FlagRow } from "@/ui-framework/language-picker/FlagRow";
import type { OfferedLanguage } from "@/ui-framework/language-picker/LanguagePicker";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { paint } from "@/ui-framework/styles/paint";
import type { CreateFirstSetScreenDelegate } from "./CreateFirstSetScreenDelegate";

interface Props {
  observableScreen: ObservableScreen;
  languages: readonly OfferedLanguage[];
  screenDelegate: CreateFirstSetScreenDelegate;
}

/** Stands on the night blue of single screens, the same in both themes. */
export const CreateFirstSetScreen = observer(function CreateFirstSetScreen(props: Props) {
  const { observableScreen, languages, screenDelegate } = props;
  const { isSaving } = screenDelegate;
  return (
    <Screen testID="CREATE_FIRST_SET_SCREEN" observableScreen={observableScreen} style={styles.screen}>
      <FlatList
        data={languages.filter(({ languageCode }) => languageCode !== "any")}
        keyExtractor={({ languageCode }) => languageCode}
        contentContainerStyle={[
          styles.list,
          { paddingHorizontal: getPageMargin(observableScreen.screenLayout.width) },
        ]}
        ListHeaderComponent={
          <DefaultText role="heading" kind="title" style={styles.title}>
            {strings.What_do_you_want_to_learn}
          </DefaultText>
        }
        renderItem={({ item }) => (
          <RowCard>
            <FlagRow
              testID={`SELECT_LANGUAGE_BTN_BY_LANGUAGE_NAME_${item.fullName}`}
              countryCode={item.countryCode}
              text={item.fullName}
              disabled={isSaving}
              onPress={() => screenDelegate.handleLanguageSelect(item)}
            />
          </RowCard>
        )}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({
  screen: { backgroundColor: paint.night },
  list: { gap: 12, paddingBottom: 32 },
  title: { marginVertical: 20, textAlign: "center", color: paint.white },
});
