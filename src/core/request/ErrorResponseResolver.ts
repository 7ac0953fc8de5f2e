import { resolverOf } from "../validator/AbstractResolver";
import { text } from "../validator/rules";

/** The body that the main API sends with a failure status. */
export class ErrorResponseResolver extends resolverOf({ errorCode: text }) {}
