/*
 * Translates Zod issues into failures with stable type names such as `any.empty`, and wraps them
 * in one error. `toSchemaError` flattens the issues through `toFailures`, which may give several
 * failures for one issue and takes the type from `getType`.
 */
import type { z } from "zod";

export interface SchemaFailure {
  /** Keys and list indexes from the root of the value to the failing field. */
  path: (string | number)[];
  type: string;
  context: { name?: string };
  message: string;
}

/** A value broke its rules. Never holds the value itself, which may be a password or a token. */
export class SchemaError extends Error {
  /**
   * An own field, so `isSchemaError` needs no `instanceof` and also knows a copy that kept its
   * fields.
   */
  readonly isSchemaError = true;

  constructor(readonly details: readonly SchemaFailure[]) {
    // A failure at the root has an empty path and is shown as `value`.
    super(details.map(({ path, message }) => `${path.join(".") || "value"}: ${message}`).join("; "));
    this.name = "SchemaError";
  }
}

export const isSchemaError = (failure: unknown): failure is SchemaError =>
  typeof failure === "object" &&
  failure !== null &&
  "isSchemaError" in failure &&
  failure.isSchemaError === true;

export const toSchemaError = (issues: readonly z.core.$ZodIssue[]) =>
  new SchemaError(issues.flatMap((issue) => toFailures(issue)));

function toFailures(issue: z.core.$ZodIssue, parent: SchemaFailure["path"] = []): SchemaFailure[] {
  const path = [...parent, ...issue.path.map((key) => (typeof key === "symbol" ? String(key) : key))];
  // Zod reports the unknown keys of a record in one issue; each becomes a failure of its own, with
  // the key at the end of its path.
  if (issue.code === "unrecognized_keys") {
    const failure = { type: "object.allowUnknown", context: {}, message: "is not allowed" };
    return issue.keys.map((key) => ({ ...failure, path: [...path, key] }));
  }
  // Only the first alternative is told of. Its issues have paths relative to the union, hence
  // `path` as parent.
  if (issue.code === "invalid_union" && issue.errors[0]?.length) {
    return issue.errors[0].flatMap((inner) => toFailures(inner, path));
  }
  const context = issue.code === "custom" && issue.params?.name ? { name: String(issue.params.name) } : {};
  return [{ path, type: getType(issue), context, message: issue.message }];
}

function getType(issue: z.core.$ZodIssue): string {
  switch (issue.code) {
    case "invalid_value":
      return "any.allowOnly";
    case "too_small":
      if (issue.origin !== "string") return `${issue.origin}.min`;
      // A minimum of 1 can only be missed by an empty text; with a minimum of 6, `abc` gives
      // `string.min`.
      return issue.minimum === 1 ? "any.empty" : "string.min";
    case "invalid_format":
      return `string.${issue.format}`;
    case "invalid_type":
      return `${issue.expected}.base`;
    case "custom":
      return String(issue.params?.type ?? "any.custom");
    default:
      return `any.${issue.code}`;
  }
}
