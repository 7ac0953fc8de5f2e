/*
 * Joins a fixed list of collections with the video catalogue. The list holds only video ids;
 * `getCollections` puts the catalogue's entries in their place and derives counts, picture and
 * category from what it found. The result is built anew at each call, because the catalogue
 * depends on the origin.
 */
import { describeDifficulty, getCatalogue } from "./videos";

/**
 * The ids in `units` have to match ids of the catalogue: one without a match disappears without an
 * error. Their order is the order of the answer, and the first video that is found also lends the
 * collection its backdrop and category.
 */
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
    courseID: "a-smile-at-the-end",
    title: "A smile at the end",
    description: "Soup, streets and sleepless nights: six short talks with a little surprise.",
    difficulty: 1,
    isFeatured: true,
    units: [
      ["the-same-from-both-ends", "a-little-spicy", "the-way-to-the-beach"],
      ["the-phone-in-the-kitchen", "the-best-part-of-the-evening", "a-cake-with-real-berries"],
    ],
  },
  {
    courseID: "clever-answers",
    title: "Clever answers",
    description:
      "Too many meetings, too much rain, a picture that may hang upside down: somebody has an idea.",
    difficulty: 3,
    isFeatured: true,
    units: [
      ["one-less-meeting", "a-day-in-the-sun", "half-an-hour-early"],
      ["a-very-patient-student", "the-boat-that-hung-upside-down", "the-coffee-nap"],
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
  {
    courseID: "worth-a-second-look",
    title: "Worth a second look",
    description: "Old light, slow hearts and words with two meanings, for those who like to think about it.",
    difficulty: 5,
    isFeatured: false,
    units: [
      ["greetings-from-saturn", "the-slowest-heart", "a-seat-for-the-cello"],
      ["a-remarkable-oversight", "something-a-little-quieter", "the-second-act"],
    ],
  },
];

/** Videos that belong together, in units. */
export function getCollections(origin: string) {
  const catalogue = getCatalogue(origin);
  return ownCollections.map((collection) => {
    // Unit ids count from 1, so the second unit of "out-and-about" is "out-and-about-2". They
    // depend on the position: moving a unit changes its id.
    const units = collection.units.map((videoIds, index) => ({
      unitID: `${collection.courseID}-${index + 1}`,
      dialogs: videoIds.flatMap((id) => catalogue.filter(({ _id }) => _id === id)),
    }));
    // Counts only videos that were found, whereas `unitCount` includes a unit that ended up empty.
    // With all ids found, "out-and-about" has 2 units and 4 dialogs.
    const dialogs = units.flatMap((unit) => unit.dialogs);
    // The spread has to come first: `units` below then replaces the lists of bare ids.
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
