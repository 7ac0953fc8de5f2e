import { ErrorCode } from "../enums/ErrorCode";

interface SSOError {
  error: unknown;
  messages?: { message?: string }[];
}

/** Failures of the sign-on service and of `apiHttpClient`: the server's own code or text is passed on. */
export class SSOErrorConverter {
  isSSOError(failure: unknown): failure is SSOError {
    return typeof failure === "object" && failure !== null && "error" in failure && Boolean(failure.error);
  }

  convertToErrorCode(failure: unknown): string {
    const message = this.isSSOError(failure) ? failure.messages?.[0]?.message : undefined;
    return message || ErrorCode.GENERAL__UNKNOWN_ERROR;
  }
}
