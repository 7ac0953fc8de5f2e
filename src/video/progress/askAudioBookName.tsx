import { type IObservableValue, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { TextField } from "@/ui-framework/controls/TextField";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { videoStrings } from "../videoStrings";

interface Naming {
  dialogDelegate: Pick<DialogDelegate, "confirm">;
  theme: Theme;
  /** As the learner types it. */
  name: IObservableValue<string>;
  /** For a learner who leaves the field empty. */
  usualName: string;
  onNamed(name: string): void;
}

/** Asks under which name the library is to keep a recording. */
export function askAudioBookName({ dialogDelegate, theme, name, usualName, onNamed }: Naming): void {
  dialogDelegate.confirm({
    title: strings.Save_audio,
    mainElem: <NameField theme={theme} name={name} />,
    answer: strings.save_audio_book,
    answerID: "SAVE_AUDIO_BOOK_BTN",
    onConfirm: () => onNamed(name.get().trim() || usualName),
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
