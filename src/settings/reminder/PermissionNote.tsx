import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { reminderScreenStrings } from "./reminderScreenStrings";

interface Props {
  theme: Theme;
  onAllow(): void;
}

/** Says why a reminder stays silent, and leads to where that is changed. */
export function PermissionNote({ theme, onAllow }: Props) {
  return (
    <Card testID="PERMISSION_NOTE" theme={theme} style={styles.card}>
      <DefaultText role="alert" style={{ color: getPalette(theme).secondaryText }}>
        {reminderScreenStrings.blocked}
      </DefaultText>
      <Button theme={theme} kind="tinted" text={reminderScreenStrings.allow} onPress={onAllow} />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, marginHorizontal: 16 } });
