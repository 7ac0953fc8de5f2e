import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatDate } from "@/core/strings/formatDate";
import { formatString } from "@/core/strings/formatString";
import { nameSet, nameSetWithin } from "@/core/strings/nameLanguage";
import { corners } from "@/core/theme/measures";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { FlagRow } from "@/ui-framework/language-picker/FlagRow";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { setStrings } from "../setStrings";

interface Props {
  set: ObservableSet;
  isCurrent: boolean;
  isSelectionModeOn: boolean;
  showSetActionMenu(set: ObservableSet): void;
  selectItem(set: ObservableSet): void;
}

/** A language of the learner. A long touch chooses it together with others. */
export const SetItem = observer(function SetItem(props: Props) {
  const { set, isCurrent, isSelectionModeOn, showSetActionMenu, selectItem } = props;
  const { setName, learningCountryCode, createdAt } = set;
  const palette = usePalette();
  const isSelected = set.isSelected.get();
  return (
    <FlagRow
      testID={`SET_BTN_BY_NAME_${setName}`}
      countryCode={learningCountryCode}
      text={nameSet(set)}
      note={createdAt && formatString(setStrings.since, formatDate(createdAt))}
      role={isSelectionModeOn ? "checkbox" : "button"}
      aria-checked={isSelectionModeOn ? isSelected : undefined}
      onPress={() => (isSelectionModeOn ? selectItem(set) : showSetActionMenu(set))}
      onLongPress={() => selectItem(set)}
      button={
        isSelectionModeOn ? null : (
          <IconButton
            testID={`SET_OPTIONS_BTN_BY_NAME_${setName}`}
            icon="more-vertical"
            label={formatString(setStrings.options, nameSetWithin(set))}
            onPress={() => showSetActionMenu(set)}
          />
        )
      }
    >
      {isCurrent ? (
        <View style={[styles.label, { backgroundColor: palette.tint }]}>
          <DefaultText kind="small" style={{ color: palette.textOnTint }}>
            {setStrings.inUse}
          </DefaultText>
        </View>
      ) : null}
      {isSelectionModeOn ? <ChoiceMark role="checkbox" isSelected={isSelected} /> : null}
    </FlagRow>
  );
});

const styles = StyleSheet.create({
  label: { borderRadius: corners.full, paddingHorizontal: 10, paddingVertical: 4 },
});
