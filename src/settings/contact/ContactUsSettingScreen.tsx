/*
 * Lists the ways to reach the makers in two groups: reporting a bug, support and chat in the
 * first, feedback and ideas in the second. Two rows name a screen of their own to go to. The chat
 * row calls the ChatDelegate, and the rows of the second group push the shared contact screen with
 * the form it should open on.
 */
import { ChatWhere } from "@/core/enums/ChatWhere";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SettingsGroup } from "../shared/SettingsGroup";
import { contactForms } from "./contactForms";

/** The ways to reach the makers. */
export const ContactUsSettingScreenContainer = defineScreen({
  name: ScreenName.CONTACT_US_SETTING_SCREEN,
  topBarID: "MORE_TOP_BAR",
  // A function, so the string is looked up when the title is asked for and not when the module
  // loads.
  title: () => strings.contactUs,
  delegate: (screen) => new ChatDelegate(screen),
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => {
    // Gives the part of a row that opens a given form, to be spread into the row. With FEEDBACK it
    // yields an onPress that pushes CONTACT_US_SCREEN with that as initialFormType. It lives
    // inside the view because it needs the navigator.
    const open = (initialFormType: ContactUsFormType) => ({
      onPress: () => navigatorDelegate.push(ScreenName.CONTACT_US_SCREEN, { initialFormType }),
    });
    return (
      <SettingsPage testID="CONTACT_US_SETTING_SCREEN" observableScreen={observableScreen}>
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          rows={[
            {
              testID: "REPORT_A_BUG_BTN",
              icon: "alert-circle",
              text: strings.Report_Bug,
              screen: ScreenName.REPORT_BUG_SCREEN,
            },
            {
              testID: "CONTACT_SUPPORT_BTN",
              icon: "life-buoy",
              text: strings.Support,
              screen: ScreenName.SUPPORT_US_SCREEN,
            },
            {
              testID: "CONTACT_SUPPORT_BTN",
              icon: "message-circle",
              text: strings.chatSupport,
              onPress: () => screenDelegate.chatWithUs(ChatWhere.PROFILE),
            },
          ]}
        />
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          rows={[
            {
              testID: "FEEDBACK_BTN",
              icon: "edit-3",
              text: contactForms[ContactUsFormType.FEEDBACK].getTitle(),
              ...open(ContactUsFormType.FEEDBACK),
            },
            {
              testID: "FEATURE_REQUEST_BTN",
              icon: "gift",
              text: contactForms[ContactUsFormType.FEATURE_REQUEST].getTitle(),
              ...open(ContactUsFormType.FEATURE_REQUEST),
            },
          ]}
        />
      </SettingsPage>
    );
  },
});
