/** The codes that the app's error conversion knows, with the status each one travels under. */
const statusByCode = {
  GENERAL__INVALID_DATA: 400,
  DICTIONARY__UNSUPPORTED: 400,
  USER__INVALID_EMAIL: 400,
  USER__WEAK_PASSWORD: 400,
  USER__UNAUTHORIZED: 401,
  USER__DELETED: 401,
  USER__WRONG_CREDENTIALS: 403,
  USER__FORBIDDEN: 403,
  GENERAL__NOT_FOUND: 404,
  USER__EMAIL_ALREADY_REGISTERED: 409,
  COIN__NOT_ENOUGH: 409,
  COIN__NOT_EARNED: 409,
  GENERAL__TOO_LARGE: 413,
  USER__TOO_MANY_ATTEMPTS: 429,
  GENERAL__UNKNOWN_ERROR: 500,
  GENERAL__TIMED_OUT: 504,
};

export type ServerErrorCode = keyof typeof statusByCode;

export class ServerError extends Error {
  readonly code: ServerErrorCode;

  constructor(code: ServerErrorCode, detail: string) {
    super(detail);
    this.code = code;
  }

  get status(): number {
    return statusByCode[this.code];
  }

  get body(): object {
    // Readers take the first message for the error code, so it holds the code and not a sentence.
    return {
      error: true,
      errorCode: this.code,
      detail: this.message,
      message: [{ messages: [{ id: this.code, message: this.code }] }],
    };
  }
}
