/*
 * Rebuilds a rule from the inside out through `mapRule`, setting on each record whether unknown
 * keys pass, and keeps the outcome per rule and setting.
 */
import { z } from "zod";
import { mapRule } from "./mapRule";
import { type Rule, stripped } from "./rules";

/**
 * Keyed by the rule object itself, so a rule built anew for each call would gain nothing; weak
 * keys let unused rules go.
 */
const built = { true: new WeakMap<Rule, Rule>(), false: new WeakMap<Rule, Rule>() };

/** The same rule with every record in it, at any depth, open or closed to keys that it does not name. */
export function buildSchema(rule: Rule, allowUnknownKeys: boolean): Rule {
  const known = built[`${allowUnknownKeys}`];
  const schema = known.get(rule) ?? build(rule, allowUnknownKeys);
  known.set(rule, schema);
  return schema;
}

function build(rule: Rule, allowUnknownKeys: boolean): Rule {
  const buildInner = (inner: Rule) => buildSchema(inner, allowUnknownKeys);
  if (!(rule instanceof z.ZodObject)) return mapRule(rule, buildInner);

  const record = mapRule(rule, buildInner, { catchall: allowUnknownKeys ? z.unknown() : z.never() });
  // Compared by identity on the original shape: a wrapped `stripped`, such as an optional one,
  // would stay in the result.
  const strippedKeys = Object.keys(rule.shape).filter((key) => rule.shape[key] === stripped);
  return strippedKeys.length > 0 ? record.transform((value) => omit(value as object, strippedKeys)) : record;
}

const omit = (value: object, keys: string[]) =>
  Object.fromEntries(Object.entries(value).filter(([key]) => !keys.includes(key)));
