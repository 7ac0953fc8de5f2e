import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { browsingStrings } from "../browsingStrings";

interface Props {
  margin: number;
  /** What can be searched here. */
  label: string;
  value: string;
  isFilterOn: boolean;
  /** What the filter holds; topics and levels when not given. */
  filterLabel?: string;
  /** Left out while there is nothing to filter. */
  onFilter?(): void;
  onChangeText(text: string): void;
  onSearch(): void;
  onCancel(): void;
}

/** The top of a screen that searches videos. */
export function SearchBar({ margin, label, value, isFilterOn, filterLabel, onFilter, ...actions }: Props) {
  return (
    <View style={[styles.bar, { paddingHorizontal: margin }]}>
      <SearchField
        testID="SEARCH_INPUT"
        label={label}
        value={value}
        autoFocus
        style={styles.input}
        onChangeText={actions.onChangeText}
        onSubmitEditing={actions.onSearch}
      />
      {onFilter ? (
        <IconButton
          testID="FILTER_BTN"
          icon="filter"
          kind={isFilterOn ? "tinted" : "plain"}
          label={filterLabel ?? browsingStrings.filter}
          onPress={onFilter}
        />
      ) : null}
      <Button testID="BACK_BTN" kind="text" text={strings.Cancel} onPress={actions.onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 4, paddingVertical: 8 },
  input: { flex: 1 },
});
