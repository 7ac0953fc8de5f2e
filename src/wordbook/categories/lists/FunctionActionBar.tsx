/*
 * Draws a row of four buttons that act on a selection. One of them gives way to a restore button
 * when its status is the one the selection already has. The caller supplies the handlers and the
 * status, and the bar keeps no state of its own.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { categoryStrings } from "../categoryStrings";

const { ARCHIVED, IGNORED, DELETED } = VocabularyStatus;

/**
 * The handlers are passed on as bare functions, so they lose their `this`. An implementation that
 * needs it has to bind them, for example as arrow function fields.
 */
interface BulkActions {
  archiveAll(): void;
  ignoreAll(): void;
  deleteAll(): void;
  restoreAll(): void;
  /** Shows the menu with all else. */
  show(): void;
}

interface Props {
  actions: BulkActions;
  /** Nothing is selected. */
  disabled: boolean;
  /** What has this status already can be restored in its place. */
  status?: VocabularyStatus;
}

/** What can be done to all that is selected, below the list. */
export function FunctionActionBar({ actions, disabled, status }: Props) {
  const { surface, hairline, text } = usePalette();
  // The `null` of the last button matters: it equals neither a status nor undefined, so the menu
  // is never replaced. With undefined there, a bar without a `status` would show restore in its
  // place.
  const buttons = [
    {
      testID: "ARCHIVE_BTN",
      icon: "archive",
      text: strings.ArchiveCard,
      onPress: actions.archiveAll,
      status: ARCHIVED,
    },
    {
      testID: "IGNORE_BTN",
      icon: "eye-off",
      text: strings.ignoreCard,
      onPress: actions.ignoreAll,
      status: IGNORED,
    },
    {
      testID: "DELETE_BTN",
      icon: "trash",
      text: strings.delete,
      onPress: actions.deleteAll,
      status: DELETED,
    },
    { testID: "MORE_BTN", icon: "more-horizontal", text: strings.more, onPress: actions.show, status: null },
  ] as const;
  const restore = {
    testID: "RESTORE_BTN",
    icon: "rotate-ccw",
    text: categoryStrings.restore,
    onPress: actions.restoreAll,
  } as const;
  // With `status` ARCHIVED the bar reads restore, ignore, delete, more. Without a status, or with
  // ACTIVE, nothing matches and the four stay as they are.
  return (
    <View role="toolbar" style={[styles.bar, { backgroundColor: surface, borderTopColor: hairline }]}>
      {buttons
        .map((each) => (each.status === status ? restore : each))
        .map((button) => (
          <Touchable
            key={button.testID}
            testID={button.testID}
            disabled={disabled}
            style={[styles.button, disabled ? styles.disabled : undefined]}
            onPress={button.onPress}
          >
            <Feather name={button.icon} size={20} color={text} />
            <DefaultText kind="tab" numberOfLines={1} style={{ color: text }}>
              {button.text}
            </DefaultText>
          </Touchable>
        ))}
    </View>
  );
}

/**
 * Buttons share the width up to 120 each and are then centred: on a bar of 800 the four take 480
 * and leave 160 on either side.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", justifyContent: "center", borderTopWidth: StyleSheet.hairlineWidth },
  button: {
    flex: 1,
    maxWidth: 120,
    minHeight: 56,
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderRadius: 8,
  },
  disabled: { opacity: 0.3 },
});
