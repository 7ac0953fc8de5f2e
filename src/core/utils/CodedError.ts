/** A failure that already knows the code to answer with: an `ErrorCode`, or a server's own text. */
export class CodedError extends Error {
  override readonly name = "CodedError";

  constructor(
    readonly errorCode: string,
    message: string = errorCode,
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}
