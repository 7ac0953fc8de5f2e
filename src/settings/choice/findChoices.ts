/*
 * Narrows a list of choices to those whose text or description contains the searched text,
 * comparing both without accents and capitals.
 */
import type { SettingChoice } from "./ChoiceSetting";

/** Without accents and capitals: "tieng" finds "Tiếng Việt". */
const simplify = (text: string) =>
  text.normalize("NFD").replace(/\p{M}/gu, "").replace(/đ/gi, "d").toLowerCase();

export function findChoices<Value>(
  choices: readonly SettingChoice<Value>[],
  text: string,
): readonly SettingChoice<Value>[] {
  const wanted = simplify(text.trim());
  // Blank text, such as spaces alone, finds everything.
  if (!wanted) return choices;
  return choices.filter((choice) => simplify(`${choice.text}\n${choice.description ?? ""}`).includes(wanted));
}
