import { type IObservableValue, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { TextField } from "@/ui-framework/controls/TextField";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { videoStrings } from "../videoStrings";

interface Naming {
  dialogDelegate: Pick<DialogDelegate, "showInput" | "dismiss">;
  theme: Theme;
  /** As the learner types it. */
  name: IObservableValue<string>;
  /** For a learner who leaves the field empty. */
  usualName: string;
  onNamed(name: string): void;
}

/** Asks under which name the library is to keep a recording. */
export function askAudioBookName({ dialogDelegate, theme, name, usualName, onNamed }: Naming): void {
  let chosen = "";
  dialogDelegate.showInput({
    title: strings.Save_audio,
    mainElem: <NameField theme={theme} name={name} />,
    closeOnTouchOutside: true,
    buttonList: [
      { text: strings.Cancel, type: "cancel", onPress: () => dialogDelegate.dismiss() },
      {
        testID: "SAVE_AUDIO_BOOK_BTN",
        text: strings.save_audio_book,
        type: "save",
        onPress: () => {
          chosen = name.get().trim() || usualName;
          dialogDelegate.dismiss();
        },
      },
    ],
    // The next dialog has to wait until this one is gone.
    onClose: () => {
      if (chosen) onNamed(chosen);
    },
  });
}

const NameField = observer(function NameField({ theme, name }: Pick<Naming, "theme" | "name">) {
  return (
    <TextField
      testID="AUDIO_BOOK_NAME_INPUT"
      theme={theme}
      label={videoStrings.recordingName}
      autoFocus
      maxLength={100}
      value={name.get()}
      onChangeText={(text) => runInAction(() => name.set(text))}
    />
  );
});
