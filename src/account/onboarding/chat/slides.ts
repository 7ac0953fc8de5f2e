/*
 * Gives the slides for each kind of learner, as texts paired with the names of pictures. The
 * entries are functions, so the texts are read from onboardingStrings when the slides are asked
 * for and not when the module loads.
 */
import { onboardingStrings } from "../onboardingStrings";
import type { Slide } from "../Slides";

export type SlideType = "youtube" | "reader" | "game";

/** What the app can do, by what the learner likes best. */
export const getSlides: Readonly<Record<SlideType, () => Slide[]>> = {
  youtube: () => [
    { text: onboardingStrings.youtube1, picture: "subtitles" },
    { text: onboardingStrings.youtube2, picture: "lookUpInVideo" },
  ],
  reader: () => [
    { text: onboardingStrings.reader1, picture: "article" },
    { text: onboardingStrings.reader2, picture: "lookUpInArticle" },
  ],
  game: () => [
    { text: onboardingStrings.game1, picture: "review" },
    { text: onboardingStrings.game2, picture: "game" },
    { text: onboardingStrings.game3, picture: "offline" },
  ],
};
