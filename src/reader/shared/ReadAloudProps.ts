/*
 * Describes the little that the reading tools need from a reader, so that any screen with this
 * model and these three voice actions can use them.
 */
import type { BaseReadAloudDelegate } from "./BaseReadAloudDelegate";
import type { ObservableReaderScreen } from "./ObservableReaderScreen";

/** The props of either reader's views hold these. */
export interface ReadAloudProps {
  observableScreen: ObservableReaderScreen;
  screenDelegate: {
    parts: {
      readAloudDelegate: Pick<
        BaseReadAloudDelegate,
        "togglePopupSpeedAudio" | "changeAudioSpeed" | "togglePopupAudio"
      >;
    };
  };
}
