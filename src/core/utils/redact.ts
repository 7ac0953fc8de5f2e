/**
 * Walks a value recursively and builds a copy in which fields with a name that matches
 * `SECRET_KEY` are missing and secrets inside texts are blanked. One `seen` map goes through the
 * whole walk, so cycles end and an object met twice gives a single copy.
 */
const SECRET_KEY =
  /^(config|request|headers|authorization|cookie|password|.*password|.*token|.*secret|jwt|api_?key|key_ai|email|phoneNumber)$/i;
/**
 * The label stays and the value goes up to the next delimiter: `token=abc&x=1` becomes
 * `token=[removed]&x=1`.
 */
const SECRET_TEXT = /\b(Bearer\s+|(?:access_?token|token|api_?key|password|jwt|key)=)[^\s&"',;]+/gi;
const MAX_DEPTH = 6;

/**
 * A copy without request settings, tokens, passwords and addresses of people, for everything that is logged,
 * reported or kept. Errors stay errors of their class.
 */
export function redact<T>(value: T): T {
  return copy(value, 0, new Map()) as T;
}

function copy(value: unknown, depth: number, seen: Map<object, unknown>): unknown {
  if (typeof value === "string") return value.replace(SECRET_TEXT, "$1[removed]");
  if (typeof value !== "object" || value === null) return value;
  if (seen.has(value)) return seen.get(value);
  if (value instanceof Error) return copyError(value, depth, seen);
  // Texts and errors return before this, so at depth 6 a text still comes through while a list or
  // record is cut off.
  if (depth >= MAX_DEPTH) return "[removed]";
  if (Array.isArray(value)) {
    const list: unknown[] = [];
    // Noted before it is filled, or a list that holds itself would recurse without end.
    seen.set(value, list);
    for (const item of value) list.push(copy(item, depth + 1, seen));
    return list;
  }
  const prototype = Object.getPrototypeOf(value);
  if (prototype !== Object.prototype && prototype !== null) return value instanceof Date ? value : "[object]";
  const record: Record<string, unknown> = {};
  seen.set(value, record);
  copyFields(value, record, depth, seen);
  return record;
}

function copyError(error: Error, depth: number, seen: Map<object, unknown>): Error {
  // Keeps `instanceof` working without running a constructor whose arguments are not known here.
  const result: Error = Object.create(Object.getPrototypeOf(error));
  seen.set(error, result);
  for (const key of ["name", "message", "stack"] as const) {
    define(result, key, copy(error[key], depth, seen));
  }
  if (error.cause !== undefined) define(result, "cause", copy(error.cause, depth + 1, seen));
  copyFields(error, result, depth, seen);
  return result;
}

function copyFields(from: object, to: object, depth: number, seen: Map<object, unknown>): void {
  for (const [key, value] of Object.entries(from)) {
    // The second check spares `name`, `message`, `stack` and `cause`, which `copyError` has
    // already defined as not enumerable.
    if (SECRET_KEY.test(key) || Object.hasOwn(to, key)) continue;
    define(to, key, copy(value, depth + 1, seen), true);
  }
}

/**
 * Defining instead of assigning keeps a key like `__proto__` plain data and is not stopped by a
 * setter or read-only field on the prototype.
 */
function define(target: object, key: string, value: unknown, enumerable = false): void {
  Object.defineProperty(target, key, { value, enumerable, configurable: true, writable: true });
}
