/*
 * Defines the tab with the learner's profile, the settings, facts about the app and the account
 * buttons. The model holds three values that change while the tab is open: the dot for news,
 * developer mode and the state of the sync button. The delegate supplies them, by checks each time
 * the tab appears and by a sync progress that runs from mount to unmount. Rows either name a
 * screen for the navigator or call a method of the delegate.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { languageNames } from "@/state/display-language/DisplayLanguageDelegate";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { describeReminders } from "../reminder/getReminders";
import { settingsStrings } from "../settingsStrings";
import { getGoalSettingDisplay } from "../shared/describeSettings";
import { SettingsGroup } from "../shared/SettingsGroup";
import { themeStrings } from "../theme/themeStrings";
import { MoreScreenDelegate } from "./MoreScreenDelegate";
import { ObservableMoreScreen } from "./ObservableMoreScreen";
import { ProfileHeader } from "./ProfileHeader";

export const MoreScreenContainer = defineScreen({
  name: ScreenName.MORE_SCREEN,
  kind: "tab",
  topBarID: "MORE_TOP_BAR",
  model: () => new ObservableMoreScreen(),
  // The delegate reaches the model through the screen it gets here, so what it writes is what the
  // view reads.
  delegate: (screen) => new MoreScreenDelegate(screen),
  topBar: (screen) => createLearnerTopBar(screen),
  // From here on syncState follows the sync and network stores. Without it a press would still
  // start a round, but the button would show no progress.
  onMount: ({ screenDelegate }) => screenDelegate.syncProgress.start(),
  // Both are changed on other screens.
  onAppear({ screenDelegate }) {
    // Neither check is awaited: the tab is drawn with the values it has, and the dot or the
    // developer group follows once the answers are in. A check for news that fails counts as
    // unread news.
    void screenDelegate.checkWhatsNew();
    void screenDelegate.checkDeveloperMode();
  },
  // The counterpart of the start in onMount; the two have to stay paired.
  onUnmount: ({ screenDelegate }) => screenDelegate.syncProgress.stop(),
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    const { userStore, notificationStore } = rootStore;
    // Signing out empties the stores before the tabs are gone.
    if (!userStore.currentUser) return null;
    // From here on there is a user, which the buttons below rely on: logOut, for instance, reads
    // existingCurrentUser.
    const { settings } = userStore;
    // Two groups are drawn for everyone with an account, the third while isDevMob is true. Rows
    // with onPress need a step or parameters beyond a plain opening: the news row, for instance,
    // also logs the click and clears its dot.
    return (
      <SettingsPage testID="MORE_SCREEN" observableScreen={observableScreen}>
        <ProfileHeader rootStore={rootStore} navigatorDelegate={navigatorDelegate} />
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          header={strings.Settings}
          rows={[
            {
              testID: "SET_UP_ACCOUNT_BTN",
              icon: "user",
              text: strings.myAccount,
              screen: ScreenName.SET_UP_ACCOUNT_SCREEN,
            },
            {
              testID: "SECURITY_BTN",
              icon: "lock",
              text: strings.Security,
              screen: ScreenName.SECURITY_SCREEN,
            },
            {
              icon: "target",
              text: strings.DailyGoals,
              rightText: getGoalSettingDisplay(settings.goalId),
              screen: ScreenName.GOAL_SETTING_SCREEN,
            },
            {
              testID: "REMINDER_BTN",
              icon: "bell",
              text: strings.Reminder,
              // Without the system's permission they stay silent, whatever was chosen.
              rightText: notificationStore.hasPermission ? describeReminders(settings) : strings.off,
              screen: ScreenName.REMINDER_SCREEN,
            },
            {
              testID: "DARK_MODE_BTN",
              icon: "moon",
              text: strings.Theme,
              rightText: themeStrings[settings.themeSettings.trigger],
              screen: ScreenName.THEME_SCREEN,
            },
            {
              testID: "LANGUAGE_DISPLAY_BTN",
              icon: "globe",
              text: settingsStrings.language,
              rightText: languageNames[getLanguage()],
              screen: ScreenName.DISPLAY_LANGUAGE_SCREEN,
            },
            {
              testID: "SETTINGS_BTN",
              icon: "settings",
              text: strings.allSettings,
              screen: ScreenName.SETTINGS_SCREEN,
            },
          ]}
        />
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          header={settingsStrings.about}
          rows={[
            {
              testID: "WHATS_NEW_BTN",
              icon: "star",
              text: strings.What_new,
              hasDot: observableScreen.isWhatNew,
              onPress: screenDelegate.navigateToWhatsNewHistoryScreen,
            },
            {
              testID: "EXTENSION_BTN",
              icon: "monitor",
              text: strings.extensionNotifyBtn,
              description: strings.extensionNotifyDescription,
              onPress: screenDelegate.openExtensionPage,
            },
            {
              testID: "CHAT_WITH_US",
              icon: "message-circle",
              text: strings.chatWithUs,
              onPress: screenDelegate.chatWithUs,
            },
            {
              testID: "RATE_THIS_APP_BTN",
              icon: "heart",
              text: settingsStrings.rateApp,
              onPress: screenDelegate.rateThisApp,
            },
            {
              testID: "VERSION_BTN",
              icon: "smartphone",
              text: settingsStrings.version,
              rightText: baseConstants.version,
              screen: ScreenName.INFO_SETTING_SCREEN,
            },
          ]}
        />
        {observableScreen.isDevMob ? (
          <SettingsGroup
            navigatorDelegate={navigatorDelegate}
            header={settingsStrings.developerMode}
            rows={[
              {
                testID: "AI_IDIOM_BTN",
                icon: "code",
                text: settingsStrings.idiomSample,
                onPress: screenDelegate.navigateToAiIdiomExplain,
              },
            ]}
          />
        ) : null}
        <View style={styles.buttons}>
          <SyncButton
            stores={rootStore}
            observableScreen={observableScreen}
            onPress={screenDelegate.triggerSync}
          />
          <Button
            testID="LOG_OUT_BTN"
            kind="quiet"
            size={ButtonSize.X_LARGE}
            icon="log-out"
            text={strings.logOut}
            onPress={screenDelegate.logOut}
          />
          <Button
            testID="DELETE_ACCOUNT_BTN"
            kind="dangerText"
            text={strings.deleteAccount}
            onPress={screenDelegate.showDeletePopup}
          />
        </View>
      </SettingsPage>
    );
  },
});

/**
 * The stores and the model are passed whole, not as single values, because the values have to be
 * read inside the observer to be followed.
 */
interface SyncButtonProps {
  stores: Pick<RootStores, "networkStore" | "syncStore">;
  observableScreen: ObservableMoreScreen;
  onPress(): void;
}

/**
 * Drawn again when syncState, isConnected or hasFailed changes. The view of the screen reads none
 * of the three itself, so it need not be drawn again for them.
 */
const SyncButton = observer(function SyncButton({ stores, observableScreen, onPress }: SyncButtonProps) {
  const { error } = usePalette();
  const { syncState } = observableScreen;
  // Compared with false, so that a connection that is not known yet does not count as offline and
  // block the button.
  const isOffline = stores.networkStore.isConnected === false;
  const isDone = syncState === "SYNC_COMPLETE";
  // The state is the key, so each value of syncState needs a text. Without a network the button
  // reads Offline whatever the state is.
  const texts = { SYNC: strings.syncNow, SYNCING: `${strings.Syncing}…`, SYNC_COMPLETE: strings.synced };
  // The note needs three things at once: a failed sync, no known loss of the network, and the
  // state SYNC. It therefore stands above the button that offers a new try, and goes when the
  // state turns to SYNCING. In SYNC_COMPLETE there is no onPress, so a press then starts nothing.
  return (
    <>
      {stores.syncStore.hasFailed && !isOffline && syncState === "SYNC" ? (
        <DefaultText role="alert" kind="note" style={[styles.failure, { color: error }]}>
          {settingsStrings.syncFailed}
        </DefaultText>
      ) : null}
      <Button
        testID="SYNC_BTN"
        kind={isDone ? "done" : "tinted"}
        size={ButtonSize.X_LARGE}
        icon={isDone ? "check" : "refresh-cw"}
        text={isOffline ? strings.Offline : texts[syncState]}
        busy={syncState === "SYNCING"}
        disabled={isOffline}
        onPress={isDone ? undefined : onPress}
      />
    </>
  );
});

const styles = StyleSheet.create({
  buttons: { gap: 12, marginHorizontal: 16 },
  failure: { textAlign: "center" },
});
