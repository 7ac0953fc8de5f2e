import { observable, reaction, runInAction } from "mobx";
import { DisplayLanguage } from "../enums/DisplayLanguage";
import { getLanguage } from "./currentLanguage";
import { en } from "./texts/en";

type Texts = Readonly<Record<keyof typeof en, string>>;

const LOADERS: Record<DisplayLanguage, () => Promise<Texts>> = {
  [DisplayLanguage.EN]: async () => en,
  [DisplayLanguage.VI]: async () => (await import("./texts/vi")).vi,
  [DisplayLanguage.ZH]: async () => (await import("./texts/zh")).zh,
};
const loaded = observable.map<DisplayLanguage, Texts>({}, { deep: false });

/** A browser fetches a language when it is needed. Until it has come, English stands in. */
export const strings: Texts = new Proxy(en, {
  get: (_, key) => (loaded.get(getLanguage()) ?? en)[key as keyof Texts],
});

/** Resolves when the texts of these languages can be read, or could not be fetched: the next call tries again. */
export async function loadStrings(...languages: DisplayLanguage[]): Promise<void> {
  await Promise.allSettled(
    languages.map(async (language) => {
      const texts = await LOADERS[language]();
      runInAction(() => loaded.set(language, texts));
    }),
  );
}

reaction(getLanguage, (language) => void loadStrings(language), { fireImmediately: true });
