/*
 * Checks which source names the learner's own language: a stored choice, the language of the app,
 * that of the country, or the default.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ObservableNetworkStore } from "@/core/store/ObservableNetworkStore";
import { setLanguage } from "@/core/strings/currentLanguage";
import type { ObservableSetStore } from "../set/ObservableSetStore";
import { NativeLanguageSettingDelegate } from "./NativeLanguageSettingDelegate";

test("who has not said what their language is reads the app in it, or speaks that of the country", () => {
  const networkStore = new ObservableNetworkStore();
  const getName = (nativeLanguage?: string, learned = "en") => {
    const setStore = { currentSet: { learningLanguageCode: learned } } as ObservableSetStore;
    const userStore = { settings: { nativeLanguage } };
    return new NativeLanguageSettingDelegate({ userStore, networkStore, setStore }).getLanguageName();
  };
  // The app starts in English, which is also what is learned, and no country is known, so the
  // default is left.
  expect(getName()).toBe("Tiếng Việt");
  networkStore.langNativeCode = "de";
  // Learning English rules out the app's language and leaves the country's; learning French does
  // not, so English comes first.
  expect([getName(), getName(undefined, "fr")]).toEqual(["Deutsch", "English"]);
  setLanguage(DisplayLanguage.ZH);
  expect(getName()).toBe("中文");
  setLanguage(DisplayLanguage.EN);
  expect(getName("zh")).toBe("中文");
  // A choice without a known name still stands, and no guess replaces it.
  expect(getName("tlh")).toBe("");
});
