import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableRootStore } from "@/core/store/ObservableRootStore";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { languageNames } from "@/state/display-language/DisplayLanguageDelegate";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { FloatingDictionaryButton } from "@/ui-framework/controls/FloatingDictionaryButton";
import { settingsStrings } from "../settingsStrings";
import { getGoalSettingDisplay, getReadableTime } from "../shared/describeSettings";
import { SettingsGroup } from "../shared/SettingsGroup";
import { SynchronizerScreenDelegate } from "../synchronizer/SynchronizerScreenDelegate";
import { themeStrings } from "../theme/themeStrings";
import { MoreScreenDelegate } from "./MoreScreenDelegate";
import { ObservableMoreScreen } from "./ObservableMoreScreen";
import { ProfileHeader } from "./ProfileHeader";
import { SyncButton } from "./SyncButton";
import { SyncProgress } from "./SyncProgress";

class MoreScreenFactory extends ScreenFactory {
  createScreenDelegate(observableScreen: ObservableMoreScreen): MoreScreenDelegate {
    const { rootStore } = this.props;
    return new MoreScreenDelegate(
      this.eventBus,
      rootStore.userStore,
      observableScreen,
      this.createRootScreenDelegate(),
      this.createDialogDelegate(),
      this.createLinkingDelegate(),
      this.createNavigatorDelegate(),
    );
  }
}

interface Props {
  rootStore: ObservableRootStore;
  observableScreen: ObservableMoreScreen;
  screenDelegate: MoreScreenDelegate;
  synchronizerScreenDelegate: SynchronizerScreenDelegate;
  chatDelegate: ChatDelegate;
  navigatorDelegate: NavigatorDelegate;
}

const MoreScreen = observer(function MoreScreen(props: Props) {
  const { rootStore, observableScreen, screenDelegate, navigatorDelegate } = props;
  const { userStore, notificationStore } = rootStore;
  // Signing out empties the stores before the tabs are gone.
  if (!userStore.currentUser) return null;
  const { goalId, globalReminder, themeSettings } = userStore.settings;
  // Without the system's permission the reminder stays silent, whatever was chosen.
  const isReminderActive = notificationStore.hasPermission === true && globalReminder.reminderEnabled;
  return (
    <SettingsPage
      testID="MORE_SCREEN"
      observableScreen={observableScreen}
      overlay={<FloatingDictionaryButton onPress={screenDelegate.goDic} />}
    >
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
            rightText: getGoalSettingDisplay(goalId),
            screen: ScreenName.GOAL_SETTING_SCREEN,
          },
          {
            testID: "REMINDER_BTN",
            icon: "bell",
            text: strings.Reminder,
            rightText: isReminderActive ? getReadableTime(globalReminder) : strings.off,
            screen: ScreenName.REMINDER_SCREEN,
          },
          {
            testID: "DARK_MODE_BTN",
            icon: "moon",
            text: strings.Theme,
            rightText: themeStrings[themeSettings.trigger],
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
            onPress: () => props.chatDelegate.chatWithUs(ChatWhere.PROFILE),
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
          onPress={props.synchronizerScreenDelegate.triggerSync}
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
          kind="text"
          text={strings.deleteAccount}
          onPress={screenDelegate.showDeletePopup}
        />
      </View>
    </SettingsPage>
  );
});

const styles = StyleSheet.create({ buttons: { gap: 12, marginHorizontal: 16 } });

export const MoreScreenContainer = defineScreen({
  name: ScreenName.MORE_SCREEN,
  kind: "tab",
  topBarID: "MORE_TOP_BAR",
  factory: MoreScreenFactory,
  model: () => new ObservableMoreScreen(),
  delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate, rootStore }) => ({
    more: screenFactory.createScreenDelegate(observableScreen),
    synchronizer: new SynchronizerScreenDelegate(eventBus),
    syncProgress: new SyncProgress(observableScreen, rootStore),
    chat: new ChatDelegate(eventBus, navigatorDelegate, rootStore.userStore),
  }),
  topBar: (screen) => createLearnerTopBar(screen),
  onMount: ({ observer, screenDelegate }) => screenDelegate.syncProgress.start(observer),
  // Both are changed on other screens.
  onAppear({ screenDelegate }) {
    void screenDelegate.more.checkWhatsNew();
    void screenDelegate.more.checkDeveloperMode();
  },
  onUnmount: ({ screenDelegate }) => screenDelegate.syncProgress.stop(),
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => (
    <MoreScreen
      rootStore={rootStore}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.more}
      synchronizerScreenDelegate={screenDelegate.synchronizer}
      chatDelegate={screenDelegate.chat}
      navigatorDelegate={navigatorDelegate}
    />
  ),
});
