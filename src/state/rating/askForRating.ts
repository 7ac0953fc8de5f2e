import dayjs from "dayjs";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

interface Moment {
  /** What the learner has just done. */
  momentFrom: string;
  /** Runs once the learner has answered, and at once when nothing is asked. */
  onBack?(): void;
}

const waits: Readonly<Record<string, "ratingAppType1" | "ratingAppType2" | "ratingAppType3">> = {
  type1: "ratingAppType1",
  type2: "ratingAppType2",
  type3: "ratingAppType3",
};

/** Asks for a rating, unless the learner gave one or was asked a short time ago. */
export function askForRating(
  { rootStore, navigatorDelegate }: Pick<OpenScreen, "rootStore" | "navigatorDelegate">,
  { momentFrom, onBack }: Moment,
): void {
  const { ratedApp, ratingTime, ratingType = "" } = rootStore.globalVarStore;
  const wait = waits[ratingType];
  const isEarly = ratingTime && wait && dayjs().diff(ratingTime, "second") < get(wait);
  if (ratedApp || isEarly) onBack?.();
  else navigatorDelegate.showModal(ScreenName.RATING_SCREEN, { onBack, momentFrom });
}
