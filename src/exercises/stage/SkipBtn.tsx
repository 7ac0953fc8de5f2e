import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";

/** Leaves a question behind. It is not there until there is a way on. */
export const SkipBtn = ({
  testID = "skip-btn",
  size = ButtonSize.LARGE,
  skip,
}: {
  testID?: string;
  size?: ButtonSize;
  skip: (() => void) | undefined;
}) =>
  skip ? (
    <Button
      testID={testID}
      kind="text"
      size={size}
      icon="skip-forward"
      text={strings.SkipQuestion}
      onPress={skip}
    />
  ) : null;
