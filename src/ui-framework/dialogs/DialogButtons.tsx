import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "../controls/Button";
import type { DialogButtonRecord } from "./records/DialogButtonRecord";

interface Props {
  buttonList: readonly DialogButtonRecord[];
  /** Below each other instead of in a row. */
  verticalBtn: boolean;
}

const KINDS = {
  save: "solid",
  delete: "danger",
  deleteText: "dangerText",
  cancel: "quiet",
  border: "outline",
  text: "text",
} as const satisfies Record<string, ComponentProps<typeof Button>["kind"]>;

/** The buttons of a dialog look like what they do. */
export const DialogButtons = ({ buttonList, verticalBtn }: Props) => (
  <View style={[styles.list, verticalBtn ? styles.column : undefined]}>
    {buttonList.map(({ type = "save", ...button }, index) => (
      <Button
        key={button.testID ?? index}
        {...button}
        kind={KINDS[type]}
        style={verticalBtn ? undefined : styles.share}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { alignSelf: "stretch", flexDirection: "row", alignItems: "center", gap: 12 },
  column: { flexDirection: "column", alignItems: "stretch" },
  // A long text gets more of the row.
  share: { flexGrow: 1, flexShrink: 1 },
});
