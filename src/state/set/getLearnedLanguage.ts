import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";

/** In which language a text is taken to be that the learner reads. */
export const getLearnedLanguage = (
  { rootStore }: Pick<Services, "rootStore"> = ServiceRegistry.services,
): string => rootStore.setStore.currentSet?.learningLanguageCode ?? "en";
