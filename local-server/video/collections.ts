import { describeDifficulty, getCatalogue } from "./videos";

const ownCollections = [
  {
    courseID: "out-and-about",
    title: "Out and about",
    description: "Order, ask and pay: what you say between the front door and the evening train.",
    difficulty: 1,
    isFeatured: true,
    videoIds: ["breakfast-at-the-cafe", "last-train-to-the-coast"],
  },
  {
    courseID: "curious-minds",
    title: "Curious minds",
    description: "Two talks that show what a good question can do.",
    difficulty: 3,
    isFeatured: false,
    videoIds: ["why-whales-sing", "a-good-question"],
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
