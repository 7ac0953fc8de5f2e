import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { FormPage } from "@/ui-framework/forms/FormPage";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { isGuestEmail } from "../guestPasswords";

interface Props {
  userStore: ObservableUserStore;
  observableScreen: ObservableScreen;
  navigateToChangeEmailScreen(): void;
  navigateToChangePasswordScreen(): void;
}

const SecurityScreen = observer(function SecurityScreen(props: Props) {
  const { userStore, observableScreen } = props;
  const { email = "" } = userStore.currentUser ?? {};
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
            shrink="right"
            onPress={props.navigateToChangeEmailScreen}
          />
          <SectionRow
            showArrow
            testID="CHANGE_PASSWORD_BTN"
            icon="lock"
            leftText={strings.Change_Password}
            onPress={props.navigateToChangePasswordScreen}
          />
        </SectionGroup>
      </View>
    </FormPage>
  );
});

// Groups have a margin of their own.
const styles = StyleSheet.create({ list: { marginHorizontal: -16 } });

export const SecurityScreenContainer = defineScreen({
  name: ScreenName.SECURITY_SCREEN,
  kind: "page",
  topBarID: "SECURITY_TOP_BAR",
  title: () => strings.Security,
  view: ({ observableScreen, navigatorDelegate, rootStore }) => (
    <SecurityScreen
      userStore={rootStore.userStore}
      observableScreen={observableScreen}
      navigateToChangeEmailScreen={() => navigatorDelegate.push(ScreenName.CHANGE_EMAIL_SCREEN)}
      navigateToChangePasswordScreen={() => navigatorDelegate.push(ScreenName.CHANGE_PASSWORD_SCREEN)}
    />
  ),
});
