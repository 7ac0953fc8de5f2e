import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/** In which language a reader takes its text to be. */
export const getLearnedLanguage = ({ rootStore }: Pick<ScreenTools, "rootStore">): string =>
  rootStore.setStore.currentSet?.learningLanguageCode ?? "en";
