/*
 * Draws a card that explains a blocked reminder, with a button that calls onAllow. It does not
 * look at the permission itself, so the caller decides when the card appears.
 */
import { StyleSheet } from "react-native";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { reminderScreenStrings } from "./reminderScreenStrings";

interface Props {
  onAllow(): void;
}

/** Says why a reminder stays silent, and leads to where that is changed. */
export function PermissionNote({ onAllow }: Props) {
  const { secondaryText } = usePalette();
  // The alert role lets a screen reader announce the text when the card turns up.
  return (
    <Card testID="PERMISSION_NOTE" style={styles.card}>
      <DefaultText role="alert" style={{ color: secondaryText }}>
        {reminderScreenStrings.blocked}
      </DefaultText>
      <Button kind="tinted" text={reminderScreenStrings.allow} onPress={onAllow} />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, marginHorizontal: 16 } });
