/*
 * Lists the two ways to change how one signs in, by e-mail address or by password, and opens the
 * screen for the row that is pressed. It changes nothing itself; the address it shows comes from
 * the user store.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { isGuestEmail } from "../guestPasswords";

export const SecurityScreenContainer = defineScreen({
  name: ScreenName.SECURITY_SCREEN,
  topBarID: "SECURITY_TOP_BAR",
  // A function, so the title is looked up when it is asked for and not when this module loads.
  title: () => strings.Security,
  view: ({ observableScreen, navigatorDelegate, rootStore }) => {
    // Covers both a missing user and a user without an address: either way email is an empty text,
    // which isGuestEmail can take.
    const { email = "" } = rootStore.userStore.currentUser ?? {};
    return (
      <FormPage testID="SECURITY_SCREEN" observableScreen={observableScreen}>
        <View style={styles.list}>
          <SectionGroup header={strings.wend_ACCOUNT}>
            <SectionRow
              showArrow
              testID="CHANGE_EMAIL_BTN"
              icon="mail"
              leftText={strings.Change_Email}
              // A guest has never seen the address that stands for them.
              rightText={isGuestEmail(email) ? undefined : email}
              onPress={() => navigatorDelegate.push(ScreenName.CHANGE_EMAIL_SCREEN)}
            />
            <SectionRow
              showArrow
              testID="CHANGE_PASSWORD_BTN"
              icon="lock"
              leftText={strings.Change_Password}
              onPress={() => navigatorDelegate.push(ScreenName.CHANGE_PASSWORD_SCREEN)}
            />
          </SectionGroup>
        </View>
      </FormPage>
    );
  },
});

// Groups have a margin of their own.
const styles = StyleSheet.create({ list: { marginHorizontal: -16 } });
