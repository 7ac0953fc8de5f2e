import { observer } from "mobx-react-lite";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { ClipboardReader } from "./ClipboardReader";
import type { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import type { ClipboardReaderScreenFactory } from "./ClipboardReaderScreenFactory";
import { ExplainReaderScreen } from "./explain/ExplainReaderScreen";
import { HeaderBar } from "./HeaderBar";
import { EditBox } from "./library/EditBox";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import { ReaderFrame } from "./ReaderFrame";
import type { TextReaderParams } from "./TextReaderParams";

type Props = OpenScreen<TextReaderParams, ObservableClipboardReaderScreen, ClipboardReaderScreenDelegate, ClipboardReaderScreenFactory<TextReaderParams>>;

/** A text of the learner's own, to be read, looked up and listened to. */
export const ClipboardReaderScreen = observer(function ClipboardReaderScreen({
  observableScreen,
  screenDelegate,
  navigatorDelegate,
}: Props) {
  const { textDelegate, settingsDelegate } = screenDelegate.parts;
  const { theme } = settingsDelegate;
  const props = { observableScreen, screenDelegate };
  return (
    <ReaderFrame testID="CLIP_BOARD_READER_SCREEN" {...{ theme, observableScreen, navigatorDelegate }}>
      <HeaderBar {...props} />
      {observableScreen.editText !== null ? (
        <EditBox {...props} />
      ) : observableScreen.hasText ? (
        <ClipboardReader {...props} />
      ) : observableScreen.isOpening ? (
        <LoadingView />
      ) : (
        <ExplainReaderScreen paste={() => void textDelegate.paste()} />
      )}
    </ReaderFrame>
  );
});
