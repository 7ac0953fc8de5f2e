import { describeDifficulty, getCatalogue } from "./videos";

const ownCollections = [
  {
    courseID: "out-and-about",
    title: "Out and about",
    description: "Order, ask and pay: what you say between the front door and the evening train.",
    difficulty: 1,
    isFeatured: true,
    units: [
      ["breakfast-at-the-cafe", "an-umbrella-for-two"],
      ["last-train-to-the-coast", "a-plant-for-a-busy-man"],
    ],
  },
  {
    courseID: "curious-minds",
    title: "Curious minds",
    description: "Whales, records and planets: three answers that nobody expects.",
    difficulty: 3,
    isFeatured: false,
    units: [["why-whales-sing", "the-song-on-the-other-side", "a-short-day-on-saturn"]],
  },
  {
    courseID: "sure-of-yourself",
    title: "Sure of yourself",
    description: "A job interview, a bargain and a book club: hold your own in a longer talk.",
    difficulty: 5,
    isFeatured: true,
    units: [["a-good-question", "nothing-is-free"], ["reading-between-the-lines"]],
  },
];

/** Videos that belong together, in units. */
export function getCollections(origin: string) {
  const catalogue = getCatalogue(origin);
  return ownCollections.map((collection) => {
    const units = collection.units.map((videoIds, index) => ({
      unitID: `${collection.courseID}-${index + 1}`,
      dialogs: videoIds.flatMap((id) => catalogue.filter(({ _id }) => _id === id)),
    }));
    const dialogs = units.flatMap((unit) => unit.dialogs);
    return {
      ...collection,
      backdrop: dialogs[0]?.backdrop ?? "",
      difficultyDescription: describeDifficulty(collection.difficulty),
      primaryCategory: dialogs[0]?.primaryCategory ?? "",
      unitCount: units.length,
      dialogCount: dialogs.length,
      units,
    };
  });
}
