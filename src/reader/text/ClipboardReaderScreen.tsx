import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import type { ClipboardReaderScreenFactory } from "./ClipboardReaderScreenFactory";
import { ExplainReaderScreen } from "./explain/ExplainReaderScreen";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import type { TextReaderParams } from "./TextReaderParams";
import { TextReaderScreen } from "./TextReaderScreen";

type Props = OpenScreen<
  TextReaderParams,
  ClipboardReaderScreenFactory<TextReaderParams>,
  ObservableClipboardReaderScreen,
  ClipboardReaderScreenDelegate
>;

/** A text of the learner's own, to be read, looked up and listened to. */
export function ClipboardReaderScreen({ observableScreen, screenDelegate, navigatorDelegate }: Props) {
  const { textDelegate } = screenDelegate.parts;
  return (
    <TextReaderScreen
      testID="CLIP_BOARD_READER_SCREEN"
      title={strings.clipBoard}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      navigatorDelegate={navigatorDelegate}
    >
      {(theme) => (
        <ExplainReaderScreen
          theme={theme}
          paste={() => void textDelegate.paste()}
          write={textDelegate.goToEdit}
        />
      )}
    </TextReaderScreen>
  );
}
