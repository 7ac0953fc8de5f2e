/*
 * Rebuilds one level of a Zod schema by passing the schemas in its definition to `replace`; going
 * deeper is up to that callback.
 */
import type { z } from "zod";
import type { Rule } from "./rules";

/** The same rule with each rule that it holds (keys, rows, alternatives ...) replaced. */
export function mapRule(rule: Rule, replace: (inner: Rule) => Rule, changes?: object): Rule {
  const def = rule.def as unknown as z.core.$ZodTypeDef & Record<string, unknown>;
  const inner: Record<string, unknown> = {};
  for (const key of ["element", "innerType", "valueType", "in", "out"]) {
    if (def[key]) inner[key] = replace(def[key] as Rule);
  }
  for (const key of ["items", "options"]) {
    if (def[key]) inner[key] = (def[key] as Rule[]).map(replace);
  }
  if (def.shape) {
    const keys = Object.entries(def.shape as Record<string, Rule>);
    inner.shape = Object.fromEntries(keys.map(([key, value]) => [key, replace(value)]));
  }
  // A rule without inner rules comes back as the same object, so comparisons by identity still
  // hold.
  if (!changes && Object.keys(inner).length === 0) return rule;
  // Spreading `def` first keeps checks such as a minimum length.
  return rule.clone({ ...def, ...inner, ...changes } as never) as Rule;
}
