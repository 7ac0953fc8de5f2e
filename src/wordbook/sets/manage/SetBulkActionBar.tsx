import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { SetStatus } from "@/core/enums/SetStatus";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SetManagementScreenIds as Ids } from "./SetManagementScreenIds";

interface Props {
  theme: Theme;
  selectedSetStatus: SetStatus;
  margin: number;
  onChange(setStatus: SetStatus): void;
}

/** What can be done with all chosen sets together. */
export function SetBulkActionBar({ theme, selectedSetStatus, margin, onChange }: Props) {
  const { surface, hairline } = getPalette(theme);
  const isActive = selectedSetStatus === SetStatus.ACTIVE;
  const common = { theme, size: ButtonSize.LARGE, style: styles.button };
  return (
    <View
      style={[styles.bar, { paddingHorizontal: margin, backgroundColor: surface, borderColor: hairline }]}
    >
      <Button
        {...common}
        testID={Ids.BULK_LEFT_BTN}
        kind="tinted"
        icon={isActive ? "archive" : "rotate-ccw"}
        text={isActive ? strings.archive : strings.activate}
        onPress={() => onChange(isActive ? SetStatus.ARCHIVED : SetStatus.ACTIVE)}
      />
      {selectedSetStatus === SetStatus.DELETED ? null : (
        <Button
          {...common}
          testID={Ids.BULK_RIGHT_BTN}
          kind="danger"
          icon="trash-2"
          text={strings.delete}
          onPress={() => onChange(SetStatus.DELETED)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", gap: 12, borderTopWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
  button: { flex: 1 },
});
