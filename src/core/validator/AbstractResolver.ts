import { z } from "zod";
import { mapRule } from "./mapRule";
import { withOptionalKeys } from "./partial";
import { type RecordRule, type Rule, type Rules, record, stripped } from "./rules";
import { toSchemaError } from "./SchemaError";

export const MOST_WRONG_ROWS = 200;

const built = { true: new WeakMap<Rule, Rule>(), false: new WeakMap<Rule, Rule>() };

/** The same rule with every record in it, at any depth, open or closed to keys that it does not name. */
function buildSchema(rule: Rule, allowUnknownKeys: boolean): Rule {
  const known = built[`${allowUnknownKeys}`];
  const schema = known.get(rule) ?? build(rule, allowUnknownKeys);
  known.set(rule, schema);
  return schema;
}

function build(rule: Rule, allowUnknownKeys: boolean): Rule {
  const buildInner = (inner: Rule) => buildSchema(inner, allowUnknownKeys);
  if (rule instanceof z.ZodArray && !rule.def.checks?.length)
    return limitFailures(buildInner(rule.element as Rule));
  if (!(rule instanceof z.ZodObject)) return mapRule(rule, buildInner);

  const record = mapRule(rule, buildInner, { catchall: allowUnknownKeys ? z.unknown() : z.never() });
  const strippedKeys = Object.keys(rule.shape).filter((key) => rule.shape[key] === stripped);
  return strippedKeys.length > 0 ? record.transform((value) => omit(value as object, strippedKeys)) : record;
}

/**
 * A list that is given up after many wrong rows: all that is to be said of a hundred thousand would take up the memory
 * of a phone.
 */
function limitFailures(row: Rule): Rule {
  if (row instanceof z.ZodUnknown) return z.array(row);
  return z.array(z.unknown()).transform((rows, context) => {
    const good: unknown[] = [];
    let failures = 0;
    for (const [index, value] of rows.entries()) {
      const result = row.safeParse(value);
      if (result.success) {
        good.push(result.data);
        continue;
      }
      for (const issue of result.error.issues)
        context.issues.push({ ...issue, path: [index, ...issue.path] } as never);
      failures += 1;
      if (failures === MOST_WRONG_ROWS) break;
    }
    return good;
  });
}

const omit = (value: object, keys: string[]) =>
  Object.fromEntries(Object.entries(value).filter(([key]) => !keys.includes(key)));

type Output<R extends Rules | Rule> = z.infer<RecordRule<R>>;
/** The record that a resolver gives: `type Term = Resolved<VocabularyResolver>`. */
export type Resolved<T extends { getRules(): Rules | Rule }> = Output<ReturnType<T["getRules"]>>;

/**
 * Checks and normalises one shape of data. `allowUnknownKeys` holds for every depth of the value: true keeps
 * keys that the rules do not name, false makes them a failure.
 */
export abstract class AbstractResolver<R extends Rules | Rule = Rules | Rule> {
  private readonly schemas: Partial<Record<"one" | "many" | "parts", Rule>> = {};

  constructor(readonly rules: R) {}

  getRules(): R {
    return this.rules;
  }

  resolve(value: unknown, allowUnknownKeys: boolean): Output<R> {
    return check(this.getSchema("one"), value, allowUnknownKeys) as Output<R>;
  }

  resolveArray(values: unknown, allowUnknownKeys: boolean): Output<R>[] {
    return check(this.getSchema("many"), values, allowUnknownKeys) as Output<R>[];
  }

  resolvePartialArray(values: unknown, allowUnknownKeys: boolean): Partial<Output<R>>[] {
    return check(this.getSchema("parts"), values, allowUnknownKeys) as Partial<Output<R>>[];
  }

  isValid(value: unknown, allowUnknownKeys: boolean): boolean {
    return buildSchema(this.getSchema("one"), allowUnknownKeys).safeParse(value).success;
  }

  // Made at first use: building every schema of the app would delay its start.
  private getSchema(form: "one" | "many" | "parts"): Rule {
    if (!this.schemas[form]) {
      const one = record(this.rules) as Rule;
      this.schemas[form] = form === "one" ? one : z.array(form === "many" ? one : withOptionalKeys(one));
    }
    return this.schemas[form];
  }
}

function check(rule: Rule, value: unknown, allowUnknownKeys: boolean): unknown {
  const result = buildSchema(rule, allowUnknownKeys).safeParse(value);
  if (!result.success) throw toSchemaError(result.error.issues);
  return result.data;
}

/** A resolver class from its rules: `class SetResolver extends resolverOf({ setId: text }) {}`. */
export const resolverOf = <const R extends Rules | Rule>(rules: R) =>
  class extends AbstractResolver<R> {
    constructor() {
      super(rules);
    }
  };
