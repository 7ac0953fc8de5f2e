import type { Action } from "@/core/actions/Action";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import type { EventBus } from "@/core/events/EventBus";
import { getLanguage, setLanguage } from "@/core/strings/currentLanguage";
import { UserSettingDelegate } from "./UserSettingDelegate";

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
  setLanguage(DisplayLanguage.ZH);
  const published: Action[] = [];
  const bus = { publish: (action: Action) => published.push(action) } as unknown as EventBus;
  new UserSettingDelegate(bus).saveUserSetting(answers);
  const extraData = rows.map(([dataName, dataValue]) => ({ dataName, dataValue }));
  expect(published).toEqual([{ type: "USER__EDIT", payload: { user: { extraData } } }]);
  expect(getLanguage()).toBe(language);
});
