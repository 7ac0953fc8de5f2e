/*
 * Stacks a header with an optional action above a row of the given children. One testID serves
 * both: the row gets it as it is, the action a name derived from it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { ShelfRow } from "@/ui-framework/lists/ShelfRow";

interface Props {
  testID?: string;
  /**
   * Goes to the row only; the header is not told of it.
   */
  margin: number;
  title: string;
  /** "See all" when not given. */
  actionText?: string;
  onAction?(): void;
  children: ReactNode;
}

/** Things side by side under their title. */
export function Shelf({ testID, margin, title, actionText, onAction, children }: Props) {
  // A testID of "NEW" gives the action "NEW_ALL_BTN"; without one the action has none either.
  return (
    <View style={styles.shelf}>
      <SectionHeader
        title={title}
        actionText={actionText}
        actionTestID={testID && `${testID}_ALL_BTN`}
        onAction={onAction}
      />
      <ShelfRow testID={testID} margin={margin}>
        {children}
      </ShelfRow>
    </View>
  );
}

const styles = StyleSheet.create({ shelf: { gap: 12, paddingBottom: 24 } });
