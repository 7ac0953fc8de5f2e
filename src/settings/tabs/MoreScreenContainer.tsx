/*
 * Defines the Profile tab with rows for the account, security and language, and a button for
 * logging out. The view reads the user from the store and sends presses either straight to the
 * navigator or to the screen delegate. Logging out first passes through a dialog, whose two
 * answers are the closures leave and stay. Guests, recognised by their email, get other texts, and
 * for them declining leads on to setting up an account.
 */
import { ScrollView, StyleSheet } from "react-native";
import { DisplayLanguageDelegate, languageNames } from "@/account/DisplayLanguageDelegate";
import { isGuestEmail } from "@/account/guestPasswords";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { tabStrings } from "./tabStrings";

/** The account part of the Profile tab, until the tab has all its settings. */
export const MoreScreenContainer = defineScreen({
  name: ScreenName.MORE_SCREEN,
  styles: createScreenStyles(PrimaryScreenStyle, ScreenName.MORE_SCREEN),
  topBar: () => new ObservableTitleTopBar("Profile"),
  delegate: ({ props, eventBus, observer, screenFactory, navigatorDelegate }) => {
    const { userStore } = props.rootStore;
    const dialogDelegate = screenFactory.createDialogDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
    // Runs in two steps: the dialog is told to close, and the root is replaced only once the light
    // box reports UNMOUNTED. Changing the root earlier would pull the screen away from under a
    // dialog that is still closing.
    const leave = () => {
      dialogDelegate.dismiss();
      observer.when(
        () => props.observableLightBox.state === LightBoxState.UNMOUNTED,
        () => screenFactory.createRootScreenDelegate().setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN),
      );
    };
    return {
      chooseLanguage: new DisplayLanguageDelegate(eventBus, userStore, navigatorDelegate).showMenu,
      confirmLogOut: () => {
        // Read at the press and not when the delegate is made, so a guest who has since set up an
        // account gets the message for a full account.
        const isGuest = isGuestEmail(userStore.existingCurrentUser.email);
        // For a guest the second button is labelled as creating an account, so it also opens that
        // screen; for others it just closes the dialog.
        const stay = () => {
          dialogDelegate.dismiss();
          if (isGuest) navigatorDelegate.push(ScreenName.SET_UP_ACCOUNT_SCREEN);
        };
        // The styles of the buttons run against their usual sense: logging out has the type
        // "cancel" and staying has "save", while the testIDs keep OKAY_BTN for logging out. Tests
        // and changes should go by onPress.
        dialogDelegate.showChoiceDialog({
          title: strings.logOut,
          message: isGuest ? strings.logOutMessage1 : strings.logOutMessage2,
          closeOnTouchOutside: true,
          buttonList: [
            { testID: "OKAY_BTN", text: strings.logOut, type: "cancel", onPress: leave },
            {
              testID: "CANCEL_BTN",
              text: isGuest ? strings.Creat_account : strings.Cancel,
              type: "save",
              onPress: stay,
            },
          ],
        });
      },
    };
  },
  view: ({ props, themeStore, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { screenLayout } = observableScreen;
    // The user can be absent, and the empty object then stands in, so the view still renders with
    // an empty email. A user with an email but no display name is shown by the email.
    const { email = "", displayName } = props.rootStore.userStore.currentUser ?? {};
    const isGuest = isGuestEmail(email);
    // Passed to the group and all its rows, so that they share one theme and one layout.
    const common = { theme: themeStore.theme, screenLayout };
    // The page padding is 16 less than the page margin because the content brings 16 of its own,
    // as the log out button does: a margin of 24 gives a padding of 8, and the button starts at
    // 24.
    return (
      <Screen testID={ScreenName.MORE_SCREEN} observableScreen={observableScreen}>
        <ScrollView
          contentContainerStyle={[styles.page, { paddingHorizontal: getPageMargin(screenLayout.width) - 16 }]}
        >
          <SectionGroup {...common} header={strings.myAccount}>
            <SectionRow
              {...common}
              testID="ACCOUNT_ROW"
              icon="user"
              leftText={isGuest ? tabStrings.guest : displayName || email}
              description={isGuest ? undefined : email}
              showArrow
              onPress={() => navigatorDelegate.push(ScreenName.SET_UP_ACCOUNT_SCREEN)}
            />
            <SectionRow
              {...common}
              testID="SECURITY_ROW"
              icon="lock"
              leftText={strings.Security}
              showArrow
              onPress={() => navigatorDelegate.push(ScreenName.SECURITY_SCREEN)}
            />
            <SectionRow
              {...common}
              testID="LANGUAGE_ROW"
              icon="globe"
              leftText={tabStrings.language}
              rightText={languageNames[getLanguage()]}
              showArrow
              onPress={screenDelegate.chooseLanguage}
            />
          </SectionGroup>
          <Button
            testID="LOG_OUT_BTN"
            theme={themeStore.theme}
            kind="quiet"
            size={ButtonSize.X_LARGE}
            icon="log-out"
            text={strings.logOut}
            style={styles.logOut}
            onPress={screenDelegate.confirmLogOut}
          />
        </ScrollView>
      </Screen>
    );
  },
});

/**
 * The 16 here belongs with the 16 taken off the page padding in the view; change both together.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 24 },
  logOut: { marginHorizontal: 16 },
});
