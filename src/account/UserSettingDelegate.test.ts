/*
 * Checks which settings saveUserSetting sends out and which display language is current
 * afterwards, for full, partial, unusable and missing answers.
 */
import { ActionType } from "@/core/actions/ActionType";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { on } from "@/core/events/on";
import { getLanguage, setLanguage } from "@/core/strings/currentLanguage";
import { createTestCore } from "@/core/testing/createTestCore";
import { UserSettingDelegate } from "./UserSettingDelegate";

// Unusable answers leave no row: "0" parses to 0, "abc" to NaN, and "unheard of" is the alias of
// no level.
test.each([
  [
    { level: "advanced", phone: "0912", langNativeCode: "vi" },
    [
      ["userLevel", 6],
      ["userPhone", "0912"],
      ["userNativeLanguage", "vi"],
      ["globalDisplayLanguage", { trigger: "Tiếng Việt" }],
    ],
    DisplayLanguage.VI,
  ],
  [{ langNativeCode: "en", phone: "0" }, [["userNativeLanguage", "en"]], DisplayLanguage.ZH],
  [{ level: "unheard of", phone: "abc" }, [], DisplayLanguage.ZH],
  [undefined, [], DisplayLanguage.ZH],
])("the answers %j are kept as settings", (answers, rows, language) => {
  // Starting from ZH shows both outcomes: VI must come from the delegate, and ZH means that it
  // left the language alone.
  setLanguage(DisplayLanguage.ZH);
  const { bus } = createTestCore({});
  const edits: unknown[] = [];
  bus.subscribe(on(ActionType.USER__EDIT, (edit) => edits.push(edit)));
  new UserSettingDelegate(bus).saveUserSetting(answers);
  const extraData = rows.map(([dataName, dataValue]) => ({ dataName, dataValue }));
  // Exactly one edit is expected, with an empty extraData when no answer was usable.
  expect(edits).toEqual([{ user: { extraData } }]);
  expect(getLanguage()).toBe(language);
});
