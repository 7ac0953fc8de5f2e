import type { Theme } from "@/core/enums/Theme";
import { Button } from "@/ui-framework/controls/Button";
import { ReaderBar } from "../shared/bar/ReaderBar";
import { textReaderStrings } from "./textReaderStrings";

interface Props {
  theme: Theme;
  disabled?: boolean;
  onPress(): void;
}

/** Leads from a scan or a document to its bare text, which can be resized, searched and read aloud. */
export function ReadAsTextBar({ theme, ...button }: Props) {
  return (
    <ReaderBar theme={theme}>
      <Button
        {...button}
        testID="READ_AS_TEXT_BTN"
        theme={theme}
        kind="text"
        icon="align-left"
        text={textReaderStrings.readAsText}
      />
    </ReaderBar>
  );
}
