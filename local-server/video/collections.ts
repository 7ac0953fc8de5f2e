import { describeDifficulty, getCatalogue } from "./videos";

const ownCollections = [
  {
    courseID: "out-and-about",
    title: "Out and about",
    description: "Order, ask and pay: what you say between the front door and the evening train.",
    difficulty: 1,
    isFeatured: true,
    videoIds: [
      "breakfast-at-the-cafe",
      "last-train-to-the-coast",
      "an-umbrella-for-two",
      "a-plant-for-a-busy-man",
    ],
  },
  {
    courseID: "curious-minds",
    title: "Curious minds",
    description: "Whales, records and planets: three answers that nobody expects.",
    difficulty: 3,
    isFeatured: false,
    videoIds: ["why-whales-sing", "the-song-on-the-other-side", "a-short-day-on-saturn"],
  },
  {
    courseID: "sure-of-yourself",
    title: "Sure of yourself",
    description: "A job interview, a bargain and a book club: hold your own in a longer talk.",
    difficulty: 5,
    isFeatured: true,
    videoIds: ["a-good-question", "nothing-is-free", "reading-between-the-lines"],
  },
];

/** Videos that belong together, one unit for each. */
export function getCollections(origin: string) {
  const catalogue = getCatalogue(origin);
  return ownCollections.map(({ videoIds, ...collection }) => {
    const dialogs = videoIds.flatMap((id) => catalogue.filter(({ _id }) => _id === id));
    return {
      ...collection,
      backdrop: dialogs[0]?.backdrop ?? "",
      difficultyDescription: describeDifficulty(collection.difficulty),
      primaryCategory: dialogs[0]?.primaryCategory ?? "",
      unitCount: dialogs.length,
      dialogCount: dialogs.length,
      units: dialogs.map((video) => ({ unitID: `${collection.courseID}-${video._id}`, dialogs: [video] })),
    };
  });
}
