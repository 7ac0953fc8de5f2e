/*
 * Draws one chip for each entry of a table of openers, and a press runs that entry. The entries go
 * three ways: through the dialog delegate, through the navigator delegate, or straight to the
 * snack bar and toast functions. Both delegates come from the screen that hosts the chips, so the
 * light boxes open over that screen.
 */
import { StyleSheet, View } from "react-native";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { Images } from "@/core/theme/Images";
import type { OpenScreen } from "../containers/OpenScreen";
import { Chip } from "../controls/Chip";
import { showSnackBar, showToast } from "../messages/messages";

/**
 * For menu items that are there to be looked at; the handler itself does nothing.
 */
const nothing = () => {};
const levels = ["Beginner", "Intermediate", "Advanced"];

/** Opens each light box as a feature would. */
export function GalleryLightBoxes({ navigatorDelegate, dialogDelegate: dialogs }: OpenScreen) {
  // Shared by the buttons and items below that should close what is open. The delegate is called
  // when pressed, not when the table is built.
  const onPress = () => dialogs.dismiss();
  // Each key is the chip's label, its React key and its testID, so renaming one also changes the
  // ID that a test looks for. The chips appear in the order written here.
  const openers = {
    Example: () => navigatorDelegate.push(ScreenName.EXAMPLE_SCREEN),
    Success: () =>
      dialogs.showSuccessDialog({
        noExitScreen: true,
        title: "12 days in a row",
        message: "See you tomorrow!",
      }),
    // No work stands behind this dialog, so a timer ends the waiting after 2000 ms, which is two
    // seconds.
    Waiting: () => {
      dialogs.showSavingDialog();
      setTimeout(() => dialogs.endWaiting(), 2000);
    },
    // Passes an error code in place of a text, so the wording is not chosen here.
    Failure: () => dialogs.showFailedDialog({ errorCode: "GENERAL__NETWORK" }),
    Choice: () =>
      dialogs.confirm({
        icon: Images.EGG_MAN_DELETE,
        title: "Delete this word book?",
        message: "Its 64 words stay in your other word books.",
        answer: "Delete",
        isDestructive: true,
        // Runs on confirmation and just reports it; there is no word book behind the question.
        onConfirm: () => showToast("Deleted"),
      }),
    // The two answers differ in text and type but share one handler, which dismisses the dialog.
    Answers: () =>
      dialogs.showCustomDialog({
        titleFirst: true,
        title: "How well did you know it?",
        message: "“Harbour” comes back",
        messageBold: "in 3 days.",
        verticalBtn: true,
        closeOnTouchOutside: true,
        buttonList: [
          { text: "Well", type: "save", onPress },
          { text: "Not at all", type: "cancel", onPress },
        ],
      }),
    Notice: () =>
      dialogs.showNotifyDialog({
        title: "Your data",
        message: "Tovi asks your phone whether it may remember which videos you like.",
        closeOnTouchOutside: true,
        buttonList: [
          { text: "Continue", onPress },
          { text: "Not now", type: "text", onPress },
        ],
      }),
    Actions: () =>
      navigatorDelegate.showActionMenu({
        title: "Action",
        desc: "Weather",
        items: [
          { icon: "edit", text: "Rename", onPress: nothing },
          { icon: "archive", text: "Archive", onPress: nothing },
          { icon: "layers", text: "Flash cards", onPress: nothing },
          { icon: "trash", text: "Delete", textColor: "red", onPress: nothing },
        ],
      }),
    // The map is keyed by the level's own text, so the selected ID has to be such a text:
    // "Intermediate" marks the second of the three.
    Select: () =>
      navigatorDelegate.showSelectionMenu({
        title: "Select",
        desc: "English level",
        selectedIds: ["Intermediate"],
        items: new Map(levels.map((text) => [text, { text, onPress }])),
      }),
    // Here the keys are numbers, so the selected ID is one too: 1 marks English. A map keeps the
    // order of insertion, which puts English before 日本語.
    Languages: () =>
      navigatorDelegate.showSelectionMenu({
        title: "Select",
        desc: "Language to learn",
        selectedIds: [1],
        items: new Map([
          [1, { text: "English", flag: "US", onPress }],
          [2, { text: "日本語", flag: "JP", onPress }],
        ]),
        buttons: [
          { text: "Manage", onPress },
          { text: "Add language", onPress },
        ],
      }),
    // The position is given as fixed numbers and is not measured from a view, so it does not
    // follow the layout of the page.
    Coach: () =>
      navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_TUTORIAL_SCREEN, {
        onClickAdd: onPress,
        top: 120,
        left: 260,
      }),
    // The container for this name is the one the gallery registers with a lazy loader, so the
    // first opening may have to wait for an import.
    Chat: () =>
      navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_CHAT_WITH_SCREEN, { where: ChatWhere.READER }),
    Sheet: () => navigatorDelegate.showLightBox(ScreenName.GALLERY_SHEET_SCREEN, {}),
    "Snack bar": () => showSnackBar({ text: "Word archived", actionText: "Undo" }),
    Toast: () => showToast("Copied"),
  };
  return (
    <View style={looks.chips}>
      {Object.entries(openers).map(([name, open]) => (
        <Chip key={name} testID={name} role="checkbox" text={name} onPress={open} />
      ))}
    </View>
  );
}

/**
 * Wrapping lets the row of chips run on to further lines in a narrow column.
 */
const looks = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8, marginHorizontal: 16 },
});
