export interface Article {
  id: string;
  title: string;
  description: string;
  author: string;
  scene: string;
  /** Topics, and for learners' news a level: "beginner", "intermediate" or "advanced". */
  categories: string[];
  paragraphs: string[];
}

/** Newest first. All of them are our own and stay true. */
export const articles: Article[] = [
  {
    id: "why-the-sky-is-blue",
    title: "Why is the sky blue?",
    description: "The answer is in the light itself.",
    author: "Mai Tran",
    scene: "hills",
    categories: ["beginner", "science"],
    paragraphs: [
      "Light from the sun looks white. But it has many colours in it: red, orange, yellow, green, blue and violet.",
      "The air around the Earth is full of very small things. We cannot see them. When light meets them, the blue part goes in all directions. The red part goes straight on.",
      "So blue light comes to our eyes from everywhere in the sky. In the evening, the sun is low, and its light has a long way through the air. Most of the blue is gone then. That is why the evening sky is red.",
    ],
  },
  {
    id: "the-sleep-you-need",
    title: "How much sleep do you need?",
    description: "Most adults need more than they think.",
    author: "Daniel Reed",
    scene: "city",
    categories: ["health", "science"],
    paragraphs: [
      "Most adults need seven hours of sleep or more each night. Teenagers need eight to ten, and babies sleep for most of the day.",
      "While you sleep, your brain sorts what you learned during the day. People who sleep well after a lesson remember more of it than people who stay awake.",
      "If you find it hard to fall asleep, go to bed at the same time every day, keep the room dark and cool, and leave your phone in another room.",
    ],
  },
  {
    id: "a-street-made-of-soup",
    title: "Breakfast in Hanoi",
    description: "The city wakes up with a bowl of noodle soup.",
    author: "Linh Pham",
    scene: "noodles",
    categories: ["beginner", "food", "travel"],
    paragraphs: [
      "It is six in the morning in Hanoi. The streets are already busy. People sit on small plastic chairs and eat phở, a hot soup with noodles, herbs and meat.",
      "The soup takes a long time. The cook starts in the evening and lets the bones boil all night. In the morning, each bowl is ready in one minute.",
      "You can add lime, chilli and more herbs. Do not wait too long: phở is best when it is very hot.",
    ],
  },
  {
    id: "trains-instead-of-planes",
    title: "The quiet return of the night train",
    description: "Fall asleep in one country and wake up in another.",
    author: "Clara Weiss",
    scene: "train",
    categories: ["travel"],
    paragraphs: [
      "For years, night trains were disappearing from Europe. Cheap flights were faster, and the old sleeping cars were expensive to repair.",
      "Now some of them are coming back. Many travellers want to fly less, and a bed on a train also saves a night in a hotel.",
      "The journey is slower, of course. But there is no queue at security, your bag stays beside you, and you arrive in the middle of the city.",
    ],
  },
  {
    id: "the-tomato-timer",
    title: "The kitchen timer that changed how people study",
    description: "Twenty-five minutes of work, five minutes of rest.",
    author: "Tom Okafor",
    scene: "books",
    categories: ["intermediate", "education"],
    paragraphs: [
      "In the late 1980s, an Italian student called Francesco Cirillo could not concentrate on his books. He made a small promise to himself: just a few minutes of real work. To measure them, he took a kitchen timer from the shelf. It had the shape of a tomato.",
      "The idea grew into a method. You choose one task, set the timer to twenty-five minutes, and work until it rings. Then you take a break of five minutes. After four rounds, you rest for longer.",
      "The method is popular because it is so easy to begin. Nobody has to finish a whole chapter; it is enough to start the clock.",
    ],
  },
  {
    id: "rings-of-saturn",
    title: "Saturn is losing its rings",
    description: "There is no need to hurry: it will take millions of years.",
    author: "Aisha Khan",
    scene: "saturn",
    categories: ["science"],
    paragraphs: [
      "The rings of Saturn look solid, but they are made of countless pieces of ice. Some are as small as a grain of sand, others as large as a house.",
      "The planet slowly pulls this ice in. It falls as a kind of rain, and scientists think that the rings may be gone in about a hundred million years.",
      "We are lucky to live at a time when they can still be seen, even through a small telescope.",
    ],
  },
  {
    id: "plants-on-the-desk",
    title: "What a plant on your desk can do",
    description: "It will not clean the air, but it may clear your head.",
    author: "Mai Tran",
    scene: "plant",
    categories: ["intermediate", "health", "nature"],
    paragraphs: [
      "You may have heard that plants clean the air in a room. That is true only in a very small box. In a real office, you would need hundreds of them to notice any difference.",
      "Still, a plant is worth its water. People who can see something green while they work often say that they feel calmer, and a short look away from the screen gives tired eyes a rest.",
      "If you always forget to water your plants, choose one that forgives you. A snake plant can live for weeks without a drop.",
    ],
  },
  {
    id: "records-are-back",
    title: "Why people buy records again",
    description: "Music is everywhere, so some listeners want to hold it.",
    author: "Daniel Reed",
    scene: "vinyl",
    categories: ["culture"],
    paragraphs: [
      "Almost every song in the world is now one touch away. Yet more and more people buy music on vinyl, the black records that their grandparents played.",
      "Many say that it is not only about the sound. A record has a cover to look at and two sides to listen to in order. You cannot skip a song without standing up.",
      "In a time of endless choice, that small effort has become a pleasure.",
    ],
  },
  {
    id: "the-price-of-free",
    title: "The price of “free”",
    description: "Why a gift can change our minds more than a discount.",
    author: "Clara Weiss",
    scene: "market",
    categories: ["advanced", "business"],
    paragraphs: [
      "Imagine two chocolates on a table: an excellent one for fifteen cents and an ordinary one for a single cent. In a well-known experiment, most people chose the better chocolate. Then the researchers took one cent off both prices, so that the ordinary one cost nothing at all. The difference in price was exactly the same, and yet most people suddenly preferred the free chocolate.",
      "Economists call this the zero price effect. Whatever costs nothing seems to carry no risk: if we do not like it, we have lost nothing. In the warm glow of a gift, we forget to compare.",
      "Shops make use of this every day. Free delivery persuades customers to add things to the basket that they never intended to buy. The next time something is free, it may be worth asking what you would pay for it otherwise.",
    ],
  },
  {
    id: "languages-shape-directions",
    title: "Where north matters more than left",
    description: "Some languages have no everyday words for “left” and “right”.",
    author: "Aisha Khan",
    scene: "map",
    categories: ["advanced", "culture", "education"],
    paragraphs: [
      "Speakers of Guugu Yimithirr, a language of northern Australia, do not tell you that there is an ant on your left leg. They say that it is on your southern one. Turn around, and the same leg becomes the northern one.",
      "To speak like this, you have to know at every moment which way you are facing, even indoors or at night. Research suggests that people who grow up with such a language develop a remarkable sense of direction, because every conversation trains it.",
      "It would be an exaggeration to claim that our mother tongue decides what we are able to think. What it does decide is what we have to pay attention to, many times a day, for as long as we speak it.",
    ],
  },
];

export const levels = ["beginner", "intermediate", "advanced"];
