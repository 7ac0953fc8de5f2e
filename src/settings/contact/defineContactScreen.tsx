/*
 * Builds the container of a contact screen from a screen name and the form it usually shows. The
 * model takes its start values from the passed parameters and the current user, and the delegate,
 * top bar and view are then made around that one model. The form type decides both title and body:
 * CONTACT_SUPPORT shows the support form, and the other types show a written form looked up in
 * contactForms. The top bar button and the back handler both go through the delegate's leave.
 */
import { isGuestEmail } from "@/account/guestPasswords";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import type { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createSettingsStyles } from "../shared/createSettingsStyles";
import { ContactSupportForm } from "./ContactSupportForm";
import { ContactUsScreenDelegate } from "./ContactUsScreenDelegate";
import { contactForms } from "./contactForms";
import { ObservableContactUsScreen } from "./ObservableContactUsScreen";
import { ReportBugDelegate } from "./ReportBugDelegate";
import { WrittenForm } from "./WrittenForm";

/**
 * Both fields may be left out; the model then falls back to the usual form and an empty text.
 */
interface ContactParams {
  initialFormType?: ContactUsFormType;
  /** What the text starts with. */
  message?: string;
}

/**
 * Merged into the shared ScreenParams, so that the parameters of these three screens are checked
 * by type.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CONTACT_US_SCREEN]: ContactParams;
    [ScreenName.SUPPORT_US_SCREEN]: ContactParams;
    [ScreenName.REPORT_BUG_SCREEN]: ContactParams;
  }
}

/**
 * Keeps defineContactScreen to the names that take ContactParams; a new contact screen has to be
 * added here and in ScreenParams.
 */
type ContactName = ScreenName.CONTACT_US_SCREEN | ScreenName.SUPPORT_US_SCREEN | ScreenName.REPORT_BUG_SCREEN;

/**
 * Shared by the request dialogs of the delegate and the linking delegate of the support form, so
 * that both look alike.
 */
const dialogStyles = SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES;

/** Makes the container of a screen for writing to the makers. It opens on that form unless told otherwise. */
export const defineContactScreen = <Name extends ContactName>(name: Name, usualForm: ContactUsFormType) =>
  defineScreen({
    name,
    factory: FormScreenFactory,
    styles: createSettingsStyles(name, "CONTACT_US_TOP_BAR"),
    // The defaults replace only undefined: opened without parameters, the screen starts with
    // usualForm and "", while a given form type wins over usualForm.
    model({ componentId, props, passedProps }) {
      const { initialFormType = usualForm, message = "" } = passedProps;
      const { email } = props.rootStore.userStore.existingCurrentUser;
      // Nobody reads what is sent to the made-up address of a guest.
      const known = isGuestEmail(email) ? "" : email;
      return new ObservableContactUsScreen(componentId, name, initialFormType, message, known);
    },
    delegate: ({ props, observableScreen, screenFactory, navigatorDelegate }) =>
      new ContactUsScreenDelegate(
        observableScreen,
        props.rootStore.eventStore,
        screenFactory.createRequestDialogs(dialogStyles),
        new ReportBugDelegate(props.rootStore.userStore),
        navigatorDelegate,
      ),
    // CONTACT_SUPPORT is sorted out before the lookup in contactForms, here as in the view. The
    // title is a function, so its text is read when it is asked for.
    topBar: ({ observableScreen: { formType }, screenDelegate }) =>
      new ObservableTitleTopBar(
        () =>
          formType === ContactUsFormType.CONTACT_SUPPORT
            ? strings.Support
            : contactForms[formType].getTitle(),
        createBackButton(screenDelegate.leave),
      ),
    // Returning true says that the press has been dealt with, as leave has already taken care of
    // it.
    onBack: ({ screenDelegate }) => {
      screenDelegate.leave();
      return true;
    },
    view: ({ observableScreen, screenDelegate, screenFactory }) => {
      const { formType } = observableScreen;
      return formType === ContactUsFormType.CONTACT_SUPPORT ? (
        <ContactSupportForm
          observableScreen={observableScreen}
          linkingDelegate={screenFactory.createLinkingDelegate(dialogStyles)}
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
