import { scenes } from "@/core/theme/Images";
import type { PictureSource } from "@/core/theme/PictureSource";
import { newsStrings } from "./newsStrings";

export interface NewsTopic {
  id: string;
  /** What the news service calls it. */
  alias: string;
  /** In the language of the app. */
  readonly title: string;
  image: PictureSource;
}

const topic = (alias: keyof typeof newsStrings, image: PictureSource): NewsTopic => ({
  id: alias,
  alias,
  get title() {
    return newsStrings[alias];
  },
  image,
});

/** What learners can read about. Levels are chosen beside them. */
export const dataTopics: readonly NewsTopic[] = [
  topic("nature", scenes.whale),
  topic("science", scenes.saturn),
  topic("travel", scenes.train),
  topic("food", scenes.noodles),
  topic("history", scenes.lighthouse),
  topic("people", scenes.talk),
  topic("culture", scenes.lanterns),
  topic("music", scenes.vinyl),
  topic("health", scenes.bicycle),
  topic("education", scenes.books),
  topic("technology", scenes.television),
  topic("business", scenes.job),
  topic("sports", scenes.hills),
];
