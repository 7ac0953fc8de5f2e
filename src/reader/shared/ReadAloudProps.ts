import type { Theme } from "@/core/enums/Theme";
import type { ObservableReaderScreen } from "./ObservableReaderScreen";
import type { BaseReadAloudDelegate } from "./speaking/BaseReadAloudDelegate";

/** The props of either reader's views hold these. */
export interface ReadAloudProps {
  theme: Theme;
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
