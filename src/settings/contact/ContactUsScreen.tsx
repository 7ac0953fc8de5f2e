/*
 * Defines the three screens for writing to the makers through one factory; they differ in name and
 * in the form they open on. The model fixes the form type from the passed props, and that type
 * then decides both the title and the view: a list of support channels, or a form to fill in. The
 * top bar's button and onBack both go through the delegate's leave, so a written message is asked
 * about either way.
 */
import { isGuestEmail } from "@/account/guestPasswords";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ContactSupportForm } from "./ContactSupportForm";
import { ContactUsScreenDelegate, ObservableContactUsScreen } from "./ContactUsScreenDelegate";
import { contactForms } from "./contactForms";
import { WrittenForm } from "./WrittenForm";

interface ContactParams {
  initialFormType?: ContactUsFormType;
  /** What the text starts with. */
  message?: string;
}

/**
 * Merged into the ScreenParams interface of that module, which gives each of the three screen
 * names the same optional parameters.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CONTACT_US_SCREEN]: ContactParams;
    [ScreenName.SUPPORT_US_SCREEN]: ContactParams;
    [ScreenName.REPORT_BUG_SCREEN]: ContactParams;
  }
}

/**
 * Limits the factory to names that have ContactParams above; a new contact screen needs an entry
 * in both places.
 */
type ContactName = ScreenName.CONTACT_US_SCREEN | ScreenName.SUPPORT_US_SCREEN | ScreenName.REPORT_BUG_SCREEN;
/** Makes the container of a screen for writing to the makers. It opens on that form unless told otherwise. */
const defineContactScreen = <Name extends ContactName>(name: Name, usualForm: ContactUsFormType) =>
  defineScreen({
    name,
    topBarID: "CONTACT_US_TOP_BAR",
    model({ rootStore, passedProps }) {
      // The defaults fill in for undefined. CONTACT_US_SCREEN opened without a type shows
      // FEEDBACK, but pushed with FEATURE_REQUEST it shows that form.
      const { initialFormType = usualForm, message = "" } = passedProps;
      const { email } = rootStore.userStore.existingCurrentUser;
      // Nobody reads what is sent to the made-up address of a guest.
      const known = isGuestEmail(email) ? "" : email;
      // The message becomes both the first text and the mark against which isWritten compares, so
      // a prefilled text does not count as the learner's own.
      return new ObservableContactUsScreen(initialFormType, message, known);
    },
    delegate: (screen) => new ContactUsScreenDelegate(screen),
    topBar: ({ screenDelegate, observableScreen: { formType } }) =>
      new ObservableTitleTopBar({
        // CONTACT_SUPPORT has no entry in contactForms, so it must be ruled out before the lookup.
        // The view makes the same split.
        title: () =>
          formType === ContactUsFormType.CONTACT_SUPPORT
            ? strings.Support
            : contactForms[formType].getTitle(),
        left: createBackButton(screenDelegate.leave),
      }),
    onBack: ({ screenDelegate }) => {
      screenDelegate.leave();
      return true;
    },
    view: ({ observableScreen, screenDelegate, dialogDelegate }) => {
      const { formType } = observableScreen;
      return formType === ContactUsFormType.CONTACT_SUPPORT ? (
        <ContactSupportForm
          observableScreen={observableScreen}
          linkingDelegate={new LinkingDelegate(dialogDelegate)}
        />
      ) : (
        <WrittenForm
          formType={formType}
          observableScreen={observableScreen}
          screenDelegate={screenDelegate}
        />
      );
    },
  });

export const SupportUsScreenContainer = defineContactScreen(
  ScreenName.SUPPORT_US_SCREEN,
  ContactUsFormType.CONTACT_SUPPORT,
);

export const ReportBugScreenContainer = defineContactScreen(
  ScreenName.REPORT_BUG_SCREEN,
  ContactUsFormType.REPORT_A_BUG,
);

/**
 * Other forms are reached through this screen too, by passing initialFormType.
 */
export const ContactUsScreenContainer = defineContactScreen(
  ScreenName.CONTACT_US_SCREEN,
  ContactUsFormType.FEEDBACK,
);
