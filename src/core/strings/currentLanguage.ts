import { observable, runInAction } from "mobx";
import { locale } from "@/platform/locale";
import { DisplayLanguage } from "../enums/DisplayLanguage";

/** The device's language as a tag: "vi-VN". */
const getInterfaceLanguage = (): string => locale.getLanguages()[0] ?? DisplayLanguage.EN;

/** The device's language when the app speaks it, else English. */
export function getDeviceLanguage(): DisplayLanguage {
  const code = getInterfaceLanguage().slice(0, 2);
  return Object.values(DisplayLanguage).find((language) => language === code) ?? DisplayLanguage.EN;
}

const current = observable.box(getDeviceLanguage());

/** Observable: a view that reads a text draws itself again when the language changes. */
export const getLanguage = (): DisplayLanguage => current.get();

export function setLanguage(code: DisplayLanguage): void {
  runInAction(() => current.set(code));
}
