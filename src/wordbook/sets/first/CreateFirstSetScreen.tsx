/*
 * Shows the offered languages as a list of flag rows, from which the learner picks a first one. A
 * tap hands the whole language to the delegate, which saves it and moves on to the tabs. While
 * that runs, the delegate's isSaving disables the rows. The only other way out is logging out, and
 * both the top bar button and the back press lead to the same confirmation.
 */
import { FlatList, StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { getOwnName, nameLanguage } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { FlagRow } from "@/ui-framework/language-picker/FlagRow";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { paint } from "@/ui-framework/styles/paint";
import { CreateFirstSetScreenDelegate } from "./CreateFirstSetScreenDelegate";

/**
 * For a learner who has no language, or put them all away: the tabs need one. It stands on the night blue of single
 * screens, the same in both themes.
 */
export const CreateFirstSetScreenContainer = defineScreen({
  name: ScreenName.CREATE_FIRST_SET_SCREEN,
  theme: Theme.LIGHT,
  kind: "night",
  topBarID: "CREATE_FIRST_SET_TOP_BAR",
  delegate: (screen) => new CreateFirstSetScreenDelegate(screen),
  topBar: ({ screenDelegate }) => {
    // There is no screen to go back to, so the chevron asks about logging out. The handler can be
    // passed on bare because it is an arrow property of the delegate and keeps its this.
    const leave = new ObservableTopBarButton({
      testID: "LOG_OUT_BTN",
      icon: "chevron-left",
      label: strings.logOut,
      color: paint.white,
      onPress: screenDelegate.showConfirmLogout,
    });
    return new ObservableTitleTopBar({ left: leave });
  },
  // Opens the same question as the chevron and returns true whatever the answer will be, so that
  // the press counts as handled and doesn't also leave the screen.
  onBack: ({ screenDelegate }) => {
    screenDelegate.showConfirmLogout();
    return true;
  },
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    // Read here, and not in renderItem, so that the view itself depends on it. Each run of the
    // view makes a new renderItem, which gives FlatList a changed prop and lets the rows take over
    // the new disabled state. The "any" entry is filtered out of the data, since it stands for no
    // single language to learn.
    const { isSaving } = screenDelegate;
    return (
      <Screen testID="CREATE_FIRST_SET_SCREEN" observableScreen={observableScreen} style={styles.screen}>
        <FlatList
          data={rootStore.remoteConfigStore.existingRemoteConfig.languages.filter(
            ({ languageCode }) => languageCode !== "any",
          )}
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
                text={nameLanguage(item.languageCode)}
                note={getOwnName(item.languageCode)}
                disabled={isSaving}
                onPress={() => screenDelegate.handleLanguageSelect(item)}
              />
            </RowCard>
          )}
        />
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  screen: { backgroundColor: paint.night },
  list: { gap: 12, paddingBottom: 32 },
  title: { marginVertical: 20, textAlign: "center", color: paint.white },
});
