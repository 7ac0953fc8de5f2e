interface Clip {
  title: string;
  /** The positions of its first line and of the line behind its last one. */
  lines: [number, number?];
}

interface OwnVideo {
  id: string;
  title: string;
  description: string;
  scene: string;
  difficulty: number;
  /** Ids of favourite topics, the main one first. */
  topics: number[];
  duration: number;
  popularity: number;
  publishedAt: string;
  isFeatured?: boolean;
  clips: Clip[];
  /** It shows these videos one after the other, and has no lines of its own. */
  parts?: string[];
}

/** What there is to watch, oldest first. */
export const ownVideos: OwnVideo[] = [
  {
    id: "breakfast-at-the-cafe",
    title: "Breakfast at the corner café",
    description: "Ben has an hour before work, and the apple cake is still warm.",
    scene: "cafe",
    difficulty: 1,
    topics: [17, 7],
    duration: 38,
    popularity: 0.9,
    publishedAt: "2025-01-06T08:00:00.000Z",
    isFeatured: true,
    clips: [
      { title: "Ordering coffee and cake", lines: [0, 4] },
      { title: "For here or to go?", lines: [4] },
    ],
  },
  {
    id: "eight-short-stories",
    title: "Eight short stories in a row",
    description: "Five and a half minutes of English. Cut out the part that you want to practise.",
    scene: "talk",
    difficulty: 3,
    topics: [7],
    duration: 329,
    popularity: 0.1,
    publishedAt: "2025-01-13T08:00:00.000Z",
    clips: [],
    parts: [
      "breakfast-at-the-cafe",
      "last-train-to-the-coast",
      "why-whales-sing",
      "a-good-question",
      "an-umbrella-for-two",
      "a-plant-for-a-busy-man",
      "the-song-on-the-other-side",
      "a-short-day-on-saturn",
    ],
  },
  {
    id: "last-train-to-the-coast",
    title: "The last train to the coast",
    description: "She missed her connection, and there is one train left tonight.",
    scene: "train",
    difficulty: 2,
    topics: [5, 7],
    duration: 42,
    popularity: 0.7,
    publishedAt: "2025-01-20T08:00:00.000Z",
    clips: [
      { title: "Is this the train to the coast?", lines: [0, 4] },
      { title: "A ticket and a good seat", lines: [4] },
    ],
  },
  {
    id: "why-whales-sing",
    title: "Why whales sing",
    description: "A low sound in the deep: who is singing, and who can hear it?",
    scene: "whale",
    difficulty: 3,
    topics: [11, 13],
    duration: 42,
    popularity: 0.8,
    publishedAt: "2025-02-10T08:00:00.000Z",
    isFeatured: true,
    clips: [
      { title: "A song for hours", lines: [0, 5] },
      { title: "How far a song travels", lines: [5] },
    ],
  },
  {
    id: "a-good-question",
    title: "A good question in a job interview",
    description: "A web designer talks about his work, his weak side, and then asks something back.",
    scene: "job",
    difficulty: 4,
    topics: [1, 21],
    duration: 51,
    popularity: 0.6,
    publishedAt: "2025-03-03T08:00:00.000Z",
    clips: [
      { title: "Tell me about yourself", lines: [0, 6] },
      { title: "Do you have any questions?", lines: [6] },
    ],
  },
  {
    id: "an-umbrella-for-two",
    title: "An umbrella for two",
    description: "It rains, the bus is late, and one umbrella is big enough.",
    scene: "rain",
    difficulty: 1,
    topics: [7, 3],
    duration: 35,
    popularity: 0.75,
    publishedAt: "2025-03-17T08:00:00.000Z",
    clips: [
      { title: "Waiting for the bus", lines: [0, 5] },
      { title: "Meeting a neighbour", lines: [5] },
    ],
  },
  {
    id: "a-plant-for-a-busy-man",
    title: "A plant for a busy man",
    description: "His plants always die. Maybe he is too kind to them.",
    scene: "plant",
    difficulty: 2,
    topics: [9, 11],
    duration: 38,
    popularity: 0.55,
    publishedAt: "2025-03-31T08:00:00.000Z",
    clips: [
      { title: "What went wrong?", lines: [0, 5] },
      { title: "Once a week is enough", lines: [5] },
    ],
  },
  {
    id: "the-song-on-the-other-side",
    title: "The song on the other side",
    description: "Her grandfather's record hides its best song where nobody looks.",
    scene: "vinyl",
    difficulty: 3,
    topics: [8, 4],
    duration: 40,
    popularity: 0.65,
    publishedAt: "2025-04-14T08:00:00.000Z",
    isFeatured: true,
    clips: [
      { title: "A hit that everybody knows", lines: [0, 4] },
      { title: "Turn the record over", lines: [4] },
    ],
  },
  {
    id: "a-short-day-on-saturn",
    title: "A short day on Saturn",
    description: "The days there are over quickly, but a birthday is a long wait.",
    scene: "saturn",
    difficulty: 5,
    topics: [13, 2],
    duration: 43,
    popularity: 0.85,
    publishedAt: "2025-04-28T08:00:00.000Z",
    isFeatured: true,
    clips: [
      { title: "How old would you be?", lines: [0, 4] },
      { title: "A planet that could float", lines: [4] },
    ],
  },
  {
    id: "nothing-is-free",
    title: "Nothing is free",
    description: "Why we carry home what we never wanted, as long as it is a gift.",
    scene: "market",
    difficulty: 6,
    topics: [1, 17],
    duration: 41,
    popularity: 0.5,
    publishedAt: "2025-05-12T08:00:00.000Z",
    clips: [
      { title: "Two lemons and three bags", lines: [0, 4] },
      { title: "Nobody is immune", lines: [4] },
    ],
  },
  {
    id: "reading-between-the-lines",
    title: "Reading between the lines",
    description: "Two members of a book club, one unread novel, and a great many idioms.",
    scene: "books",
    difficulty: 7,
    topics: [4, 2],
    duration: 41,
    popularity: 0.45,
    publishedAt: "2025-05-26T08:00:00.000Z",
    clips: [
      { title: "What did you make of the ending?", lines: [0, 4] },
      { title: "In the same boat", lines: [4] },
    ],
  },
];
