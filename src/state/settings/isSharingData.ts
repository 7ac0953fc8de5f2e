import type { RootStores } from "@/core/store/RootStores";

/** The learner's own choice always holds. Without one, data is shared only where no consent is needed. */
export const isSharingData = ({ userStore, adStore }: Pick<RootStores, "userStore" | "adStore">): boolean =>
  userStore.settings.globalDataSharing ?? !adStore.isRequestLocationInEeaOrUnknown;
