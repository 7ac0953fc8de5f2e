/*
 * Shows a button that saves a meaning and then turns into a sign that it is saved. The component
 * itself remembers only that a save is running; whether the word is saved comes from the parent
 * through `isAdded`.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui-framework/controls/Button";
import { aiStrings } from "../aiStrings";

interface Props {
  testID?: string;
  isAdded: boolean;
  disabled?: boolean;
  /**
   * The boolean is ignored here: the button changes its look only when `isAdded` does.
   */
  addWord(): Promise<boolean>;
}

/** Saves the text above it as a meaning. */
export function AddDefinition({ testID, isAdded, disabled, addWord }: Props) {
  const [isSaving, setIsSaving] = useState(false);
  const add = () => {
    setIsSaving(true);
    // Runs after a rejection too, so the button does not stay busy when saving fails.
    void addWord().finally(() => setIsSaving(false));
  };
  return (
    <View style={styles.end}>
      <Button
        testID={testID}
        kind={isAdded ? "text" : "tinted"}
        icon={isAdded ? "check" : "plus"}
        text={isAdded ? aiStrings.saved : aiStrings.save}
        disabled={disabled}
        busy={isSaving}
        onPress={isAdded ? undefined : add}
      />
    </View>
  );
}

const styles = StyleSheet.create({ end: { flexDirection: "row", justifyContent: "flex-end" } });
