/*
 * Draws the two buttons that act on all chosen sets at once. The selected status alone decides
 * their labels, icons and size, while what a press does is up to the two callbacks, so the caller
 * has to keep these in step with the labels.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { SetStatus } from "@/core/enums/SetStatus";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  selectedSetStatus: SetStatus;
  margin: number;
  /**
   * Runs under the label archive for active sets, activate for archived ones and recoverAll for
   * deleted ones.
   */
  clickLeft(): void;
  clickRight(): void;
}

/** What can be done with all chosen sets together. */
export function SetBulkActionBar({ selectedSetStatus, margin, clickLeft, clickRight }: Props) {
  const { surface, hairline } = usePalette();
  const isActive = selectedSetStatus === SetStatus.ACTIVE;
  const isDeleted = selectedSetStatus === SetStatus.DELETED;
  // Spread into both buttons so that they keep the same size and, through flex, share the width
  // equally. Props written after the spread would win over these.
  const common = {
    numberOfLines: 2,
    size: isDeleted ? ButtonSize.NORMAL : ButtonSize.LARGE,
    style: styles.button,
  };
  return (
    <View
      style={[styles.bar, { paddingHorizontal: margin, backgroundColor: surface, borderColor: hairline }]}
    >
      <Button
        {...common}
        testID="BULK_LEFT_BTN"
        kind="tinted"
        icon={isActive ? "archive" : "rotate-ccw"}
        text={isActive ? strings.archive : isDeleted ? strings.recoverAll : strings.activate}
        onPress={clickLeft}
      />
      <Button
        {...common}
        testID="BULK_RIGHT_BTN"
        kind="danger"
        icon="trash-2"
        text={isDeleted ? strings.deleteAll : strings.delete}
        onPress={clickRight}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", gap: 12, borderTopWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
  button: { flex: 1 },
});
