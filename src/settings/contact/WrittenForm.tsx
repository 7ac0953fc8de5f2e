/*
 * Draws the form in which a learner writes to the makers. What it asks, and which fields it shows,
 * comes from the contactForms entry of its form type; the text itself lives in the FormFields of
 * the screen's model. The button calls the delegate's send, which reads those same fields, so the
 * form passes no values along.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField } from "@/ui-framework/forms/InputField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ContactUsScreenDelegate, ObservableContactUsScreen } from "./ContactUsScreenDelegate";
import { contactForms, type WrittenFormType } from "./contactForms";
import { contactStrings } from "./contactStrings";

interface Props {
  /**
   * Excludes CONTACT_SUPPORT, which has no entry in contactForms and is drawn by
   * ContactSupportForm.
   */
  formType: WrittenFormType;
  observableScreen: ObservableContactUsScreen;
  screenDelegate: ContactUsScreenDelegate;
}

/** A letter to the makers. */
export const WrittenForm = observer(function WrittenForm(props: Props) {
  const { formType, observableScreen, screenDelegate } = props;
  // A field that is not shown still exists in the model: the email that was filled in on opening
  // is checked and sent even where hasEmail is not set.
  const { getDescription, getPlaceholder, hasEmail, hasComment } = contactForms[formType];
  const { text, secondaryText } = usePalette();
  // Shared by the message and the comment. The const assertion keeps "sentences" a literal type,
  // where a plain object would widen it to string. Both inputs also set submitBehavior to
  // "newline", so the return key starts a new line and does not submit.
  const letter = { multiline: true, autoCapitalize: "sentences", autoCorrect: true } as const;
  return (
    <FormPage testID="CONTACT_US_SCREEN" observableScreen={observableScreen}>
      <DefaultText style={{ color: secondaryText }}>
        {getDescription()}
        {formType === ContactUsFormType.REPORT_AN_ERROR ? (
          <DefaultText style={[styles.address, { color: text }]}>
            {` ${config.general.supportEmail}.`}
          </DefaultText>
        ) : null}
      </DefaultText>
      {hasEmail ? (
        <InputField
          {...emailInput}
          testID="EMAIL_INPUT"
          label={contactStrings.emailLabel}
          value={observableScreen.email}
        />
      ) : null}
      <InputField
        {...letter}
        testID="TEXT_INPUT"
        label={contactStrings.message}
        placeholder={getPlaceholder()}
        numberOfLines={6}
        submitBehavior="newline"
        value={observableScreen.text}
      />
      {hasComment ? (
        <InputField
          {...letter}
          testID="TEXT_INPUT"
          label={contactStrings.comment}
          placeholder={strings.enterCommentPlaceHolder}
          numberOfLines={3}
          submitBehavior="newline"
          value={observableScreen.comment}
        />
      ) : null}
      <Button testID="SEND_BTN" size={ButtonSize.X_LARGE} text={strings.Send} onPress={screenDelegate.send} />
    </FormPage>
  );
});

const styles = StyleSheet.create({ address: { fontWeight: "bold" } });
