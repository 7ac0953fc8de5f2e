/*
 * Builds a text field over a MobX box and shows it as the body of an input dialog with two
 * buttons. Typing writes to the box, which redraws the field, and both the save button and the
 * keyboard's submit key end in `save`, which reads the box.
 */
import { observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import { TextField } from "../controls/TextField";
import type { DialogDelegate } from "./DialogDelegate";

/** Asks for the name of a playlist or clip book. */
export class BookNameDelegate {
  constructor(private readonly dialogDelegate: DialogDelegate) {}

  ask(title: string, currentName: string, onSave: (name: string) => void): void {
    const name = observable.box(currentName);
    // The keyboard's own key saves too, and is no button of the dialog.
    let isSaved = false;
    // A blank name leaves the dialog open. An unchanged one closes it without calling `onSave`: if
    // the current name is "Verbs", then " Verbs " is trimmed to "Verbs" and the dialog is only
    // dismissed.
    const save = () => {
      const typed = name.get().trim();
      if (!typed || isSaved) return;
      isSaved = true;
      this.dialogDelegate.dismiss();
      if (typed !== currentName) onSave(typed);
    };
    // Made once per `ask`, outside any render. A component type that changed between renders would
    // remount the field and lose its focus.
    const Field = observer(() => (
      <TextField
        testID="BOOK_NAME_INPUT"
        label={strings.Enter_a_name}
        autoFocus
        maxLength={100}
        value={name.get()}
        onChangeText={(text) => runInAction(() => name.set(text))}
        onSubmitEditing={save}
      />
    ));
    this.dialogDelegate.showInput({
      title,
      mainElem: <Field />,
      closeOnTouchOutside: true,
      buttonList: [
        { text: strings.Cancel, type: "cancel", onPress: () => this.dialogDelegate.dismiss() },
        { testID: "SAVE_BOOK_NAME_BTN", text: strings.Save, type: "save", onPress: save },
      ],
    });
  }
}
