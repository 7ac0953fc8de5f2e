/*
 * Shows a named switch with the measures of a settings row, and leaves the value to its owner.
 */
import { StyleSheet } from "react-native";
import { SwitchOption } from "../SwitchOption";

interface Props {
  testID: string;
  name: string;
  value: boolean;
  /**
   * Receives the value that is wanted, not the present one: a row with true calls next(false).
   */
  next(value: boolean): void;
}

/** A setting of the reader that is on or off. */
export function ItemSwitchTitle({ name, value, next, ...look }: Props) {
  return (
    <SwitchOption
      {...look}
      text={name}
      isSelected={value}
      barHeight={24}
      wrapperStyle={styles.row}
      containerStyle={styles.bar}
      onSelect={() => next(!value)}
    />
  );
}

const styles = StyleSheet.create({ row: { minHeight: 52, paddingHorizontal: 16 }, bar: { minWidth: 52 } });
