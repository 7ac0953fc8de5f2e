import { AbstractResolver } from "../validator/AbstractResolver";
import type { Rules } from "../validator/rules";

class RequiredResolver<R extends Rules> extends AbstractResolver<R> {}

/** Throws a schema error when the record breaks the rules; keys that they do not name may hold anything. */
export function assertRequired(values: object, rules: Rules): void {
  new RequiredResolver(rules).resolve(values, true);
}
