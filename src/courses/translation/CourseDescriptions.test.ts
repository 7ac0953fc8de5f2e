/*
 * Follows one course through a change of level: at level 3 the description stays English and
 * nothing is requested, at level 1 the reaction in `CourseDescriptions` asks for a translation and
 * the description changes once it is in the cache.
 */
import { observable, runInAction } from "mobx";
import { ObservableNetworkStore } from "@/core/store/ObservableNetworkStore";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ObservableTranslateCacheStore } from "@/state/translate-cache/ObservableTranslateCacheStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { CourseDescriptions } from "./CourseDescriptions";

test("only beginners read in their own language what a course is about", async () => {
  // Upper case stands for the translation, so that a translated text differs from its source.
  const translate = jest
    .spyOn(TranslateFullDelegate.prototype, "translateWithLocales")
    .mockImplementation(async (text) => text.toUpperCase());
  // Has to be observable: the reaction reads the level, and with a plain object the change below
  // would not set it off.
  const settings = observable({ nativeLanguage: "vi", level: 3 });
  const rootStore = {
    translateCacheStore: new ObservableTranslateCacheStore(),
    userStore: { settings } as unknown as ObservableUserStore,
    networkStore: new ObservableNetworkStore(),
    setStore: {} as ObservableSetStore,
  };
  const course = { title: "Hello", description: "Name and home" } as ObservableNewCourse;
  const screen = createFakeScreen({ eventBus: createTestCore({}).bus, rootStore });
  const { getDescription } = new CourseDescriptions(screen, () => [course]);
  expect(getDescription(course)).toBe("Name and home");
  expect(translate).not.toHaveBeenCalled();
  runInAction(() => {
    settings.level = 1;
  });
  // The translation arrives asynchronously; until then the English text is answered.
  await until(() => getDescription(course) === "NAME AND HOME");
});
