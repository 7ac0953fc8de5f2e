import { ErrorCode } from "@/core/enums/ErrorCode";
import { StateView } from "@/ui-framework/controls/StateView";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { termStrings } from "../termStrings";

interface Props {
  errorCode: ErrorCode | undefined;
  fetchDictionaryEntry(): void;
}

/** Why the dictionary says nothing. Languages that it doesn't have are not there at the next try either. */
export function DictionaryFailure({ errorCode, fetchDictionaryEntry }: Props) {
  const isFinal =
    errorCode === ErrorCode.DICTIONARY__SPECIFIC_LANGUAGE_REQUIRED ||
    errorCode === ErrorCode.DICTIONARY__UNSUPPORTED;
  return (
    <StateView
      testID={isFinal ? "DICTIONARY_SPECIFIC_LANGUAGE_REQUIRED" : undefined}
      kind="error"
      isLocal={isFinal}
      isCompact
      text={isFinal ? termStrings.noDictionary : getFailureMessage({ errorCode })}
      onAction={isFinal ? undefined : fetchDictionaryEntry}
    />
  );
}
