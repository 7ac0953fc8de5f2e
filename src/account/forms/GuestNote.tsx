/*
 * Shows a note with the password that the app made for a guest account. The password is looked up
 * by email; as long as none is found, nothing is rendered. It starts out masked, and one press
 * both reveals it and writes it into the form's field. A failed lookup is reported and leaves the
 * note away.
 */
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { FormField } from "@/ui-framework/forms/FormField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { getGuestPassword } from "../guestPasswords";

interface Props {
  email: string;
  /** Takes the password when it is shown, so that nobody has to copy it. */
  field: FormField;
}

/** The app made up the password of a guest, and tells it on request. Others see nothing. */
export function GuestNote({ email, field }: Props) {
  const { text, secondaryText } = usePalette();
  // Undefined while the lookup runs, after it fails, and for accounts without a guest password.
  const [password, setPassword] = useState<string>();
  // The mask has a fixed length, so it does not give away how long the password is.
  const [isShown, setShown] = useState(false);
  // Runs again when the email changes, since the password belongs to that address.
  useEffect(() => {
    getGuestPassword(email).then(setPassword, (failure) => reportFailure(failure, "Guest password"));
  }, [email]);
  // Stands after the hooks, because React needs the same hooks in each render. Below it, password
  // is known to be a string.
  if (!password) return null;

  // The button goes away after this, so the field is filled once and later edits by the learner
  // are kept.
  const show = () => {
    setShown(true);
    field.set(password);
  };
  return (
    <Card testID="GUEST_NOTE" style={styles.card}>
      <DefaultText style={{ color: secondaryText }}>
        {`${strings.guest_note} `}
        <DefaultText selectable style={[styles.password, { color: text }]}>
          {isShown ? password : "••••••••"}
        </DefaultText>
      </DefaultText>
      {isShown ? null : (
        <Button
          testID="SHOW_GUEST_PASSWORD_BTN"
          kind="tinted"
          size={ButtonSize.NORMAL}
          text={controlStrings.showPassword}
          onPress={show}
        />
      )}
    </Card>
  );
}

/**
 * The password's style sits on a text nested in the note, so it flows on in the same line.
 */
const styles = StyleSheet.create({ card: { gap: 12 }, password: { fontWeight: "bold" } });
