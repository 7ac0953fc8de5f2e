import { Button } from "@/ui-framework/controls/Button";
import { ReaderBar } from "../shared/bar/ReaderBar";
import { textReaderStrings } from "./textReaderStrings";

interface Props {
  disabled?: boolean;
  onPress(): void;
}

/** Leads from a scan or a document to its bare text, which can be resized, searched and read aloud. */
export function ReadAsTextBar(button: Props) {
  return (
    <ReaderBar>
      <Button
        {...button}
        testID="READ_AS_TEXT_BTN"
        kind="text"
        icon="align-left"
        text={textReaderStrings.readAsText}
      />
    </ReaderBar>
  );
}
