import { Images } from "@/core/theme/Images";
import { onboardingStrings } from "../onboardingStrings";
import type { Slide } from "../Slides";

export type SlideType = "youtube" | "reader" | "game";

/** What the app can do, by what the learner likes best. */
export const getSlides: Readonly<Record<SlideType, () => Slide[]>> = {
  youtube: () => [
    { text: onboardingStrings.youtube1, picture: Images.YOUTUBE_IMG_1 },
    { text: onboardingStrings.youtube2, picture: Images.YOUTUBE_IMG_2 },
  ],
  reader: () => [
    { text: onboardingStrings.reader1, picture: Images.READER_IMG_EN_1 },
    { text: onboardingStrings.reader2, picture: Images.READER_IMG_EN_2 },
  ],
  game: () => [
    { text: onboardingStrings.game1, picture: Images.VOCA_IMG_EN_1 },
    { text: onboardingStrings.game2, picture: Images.VOCA_IMG_EN_2 },
    { text: onboardingStrings.game3, picture: Images.VOCA_IMG_EN_3 },
  ],
};
