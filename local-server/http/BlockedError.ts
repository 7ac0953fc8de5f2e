import { ServerError } from "./ServerError";

/** The app recognises a blocked account by this very sentence, as plain text. */
export class BlockedError extends ServerError {
  constructor() {
    super("USER__FORBIDDEN", "The account is blocked");
  }

  override get body(): object {
    return { ...super.body, message: "Your account has been blocked by the administrator." };
  }
}
