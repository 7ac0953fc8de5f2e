import { z } from "zod";

// The words that rules are written in. Each is a Zod schema: `.optional()` says that the key may be absent,
// `.nullable()` that it may be null.

export type Rule = z.ZodType;
export type Rules = Readonly<Record<string, Rule>>;

/** A text that is not empty. */
export const text = z.string().min(1);
export const anyText = z.string();
export const email = z.email();
export const textOfAtLeast = (length: number) => z.string().min(length);

/** A text that matches; the name tells failures of different patterns on one field apart. */
export const pattern = (expression: RegExp, name?: string) =>
  z.string().refine((value) => expression.test(value), {
    message: `does not match ${name ?? expression.source}`,
    params: { type: name ? "string.regex.name" : "string.regex.base", name },
  });

// Query strings and build settings carry numbers and booleans as texts.
const NUMERIC = /^-?\d+(\.\d+)?$/;
const toNumber = (value: unknown) =>
  typeof value === "string" && NUMERIC.test(value) ? Number(value) : value;
const toBoolean = (value: unknown) => (value === "true" ? true : value === "false" ? false : value);

// Only the form servers send: other texts are read differently by each JavaScript engine.
const DATE = /^\d{4}-\d\d-\d\d(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$/;
const toDate = (value: unknown) => (typeof value === "string" && DATE.test(value) ? new Date(value) : value);

export const number = z.preprocess(toNumber, z.number());
export const integer = z.preprocess(toNumber, z.int());
export const boolean = z.preprocess(toBoolean, z.boolean());
export const date = z.preprocess(toDate, z.date());

const present = () =>
  z.custom<unknown>((value) => value !== undefined, {
    message: "is required",
    params: { type: "any.required" },
  });
export const anything = present();

/** The key must be there, may hold anything, and is left out of the result. */
export const stripped = present() as unknown as z.ZodOptional<z.ZodUndefined>;

type Values<T> = readonly T[] | Readonly<Record<string, T>>;
export const oneOf = <const T extends string | number | boolean>(values: Values<T>): z.ZodType<T> =>
  (Array.isArray(values)
    ? z.literal(values)
    : z.enum(values as Record<string, string>)) as unknown as z.ZodType<T>;

type ResolverClass = new () => { getRules(): Rules | Rule };
type RulesOf<R> = R extends new () => { getRules(): infer Inner } ? Inner : R;
export type RecordRule<R> =
  RulesOf<R> extends Rule ? RulesOf<R> : RulesOf<R> extends Rules ? z.ZodObject<RulesOf<R>> : never;

/** Takes a resolver class, what `getRules()` gives, or keys with their rules. */
export function record<const R extends ResolverClass | Rules | Rule>(source: R): RecordRule<R> {
  const rules = typeof source === "function" ? new source().getRules() : source;
  return (rules instanceof z.ZodType ? rules : z.object(rules as Rules)) as RecordRule<R>;
}
export const list = <T extends Rule>(rule: T) => z.array(rule);
export const anyList = z.array(z.unknown());
export const anyRecord = z.record(z.string(), z.unknown());
/** Values that all follow one rule, under keys that are not known before. */
export const tableOf = <T extends Rule>(rule: T) => z.record(z.string(), rule);
export const orderedList = <const T extends readonly [Rule, ...Rule[]]>(...rules: T) => z.tuple(rules);
export const alternatives = <const T extends readonly [Rule, ...Rule[]]>(...rules: T) => z.union(rules);
