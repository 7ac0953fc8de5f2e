import { z } from "zod";
import { mapRule } from "./mapRule";
import type { Rule } from "./rules";

/** Every key of the record may be absent; of rows that differ by one key, every other key. */
export function withOptionalKeys(rule: Rule, neededKey?: string): Rule {
  if (rule instanceof z.ZodObject) {
    const keys = Object.keys(rule.shape).filter((key) => key !== neededKey);
    return rule.partial(Object.fromEntries(keys.map((key) => [key, true])) as never);
  }
  if (rule instanceof z.ZodUnion) {
    const names = [rule, ...(rule.options as Rule[])].map(
      ({ def }) => (def as { discriminator?: string }).discriminator,
    );
    return mapRule(rule, (option) => withOptionalKeys(option, neededKey ?? names.find(Boolean)));
  }
  return rule;
}

type Partially<T> = T extends Date ? T : T extends object ? { [K in keyof T]?: Partially<T[K]> } : T;

/** For records that are sent in part: every key may be absent, also in the records and rows inside. */
export function partial<T extends Rule>(rule: T): z.ZodType<Partially<z.infer<T>>> {
  const isRow = rule instanceof z.ZodUnion;
  return withOptionalKeys(isRow ? rule : mapRule(rule, partial)) as z.ZodType<Partially<z.infer<T>>>;
}
