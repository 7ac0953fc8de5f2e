export interface Article {
  id: string;
  title: string;
  description: string;
  author: string;
  /** What it is about: one of our scenes, or the name of a drawing. */
  picture: { scene: string } | { drawing: string };
  /** Topics, and for learners' news a level: "beginner", "intermediate" or "advanced". */
  categories: string[];
  paragraphs: string[];
}

/** Newest first. All of them are our own and stay true. */
export const articles: Article[] = [
  {
    id: "the-first-text-message",
    title: "The first text message",
    description: "It was short, friendly, and nobody could answer it.",
    author: "Tom Okafor",
    picture: { drawing: "mobile phone" },
    categories: ["intermediate", "technology"],
    paragraphs: [
      "On 3 December 1992, a young British engineer called Neil Papworth sat down at his computer and typed two words: “Merry Christmas”. He sent them to the phone of Richard Jarvis, who was at a party. It was the first text message in the world.",
      "Jarvis could read it, but he could not write back. His phone had no way to type letters.",
      "At first, few people saw why anyone would write to a phone that they could simply call. Today, many of us do the opposite: we look at a ringing phone, wait until it stops, and then send a message.",
    ],
  },
  {
    id: "honey-lasts-forever",
    title: "The food that never goes bad",
    description: "Honey from ancient tombs may still be good to eat.",
    author: "Linh Pham",
    picture: { drawing: "honey pot" },
    categories: ["food", "science"],
    paragraphs: [
      "Most food has a date on the package for a good reason. Honey hardly needs one. Archaeologists have found pots of it in tombs that are thousands of years old.",
      "The secret is water, or rather the lack of it. Honey contains so little that bacteria dry out and die in it. It is also quite acidic, which they do not like either.",
      "So if your honey has turned hard and white, do not throw it away. Put the jar into warm water, and it will be golden again.",
    ],
  },
  {
    id: "why-cats-sleep",
    title: "Why do cats sleep so much?",
    description: "They are getting ready for a big moment.",
    author: "Mai Tran",
    picture: { drawing: "cat" },
    categories: ["beginner", "nature"],
    paragraphs: [
      "Many cats sleep for twelve hours a day or more. Are they lazy? No. They are hunters.",
      "A hunting cat has to run very fast for a short time. That takes a lot of energy. So a cat rests for many hours and is ready when it sees a mouse.",
      "Your cat does not have to hunt, because you give it food. But its body does not know that. It is also why your cat wants to play early in the morning, when you want to sleep.",
    ],
  },
  {
    id: "an-octopus-thinks-with-its-arms",
    title: "An octopus thinks with its arms",
    description: "Three hearts, blue blood, and a mind that is spread out.",
    author: "Aisha Khan",
    picture: { drawing: "octopus" },
    categories: ["nature", "science"],
    paragraphs: [
      "An octopus has about five hundred million nerve cells, nearly as many as a dog. But most of them are not in its head. They are in its eight arms.",
      "Each arm can taste what it touches and can decide a good deal on its own. The brain gives the order to look for food, and the arms work out how to do it.",
      "Octopuses open jars, find their way through mazes and sometimes escape from their tanks at night. All this they learn alone, in a life that often lasts only one or two years.",
    ],
  },
  {
    id: "the-extra-metres-of-the-marathon",
    title: "Why a marathon is 42.195 kilometres long",
    description: "The odd number comes from London.",
    author: "Daniel Reed",
    picture: { drawing: "person running" },
    categories: ["sports", "culture"],
    paragraphs: [
      "The first Olympic marathon, in Athens in 1896, was about forty kilometres long. Nobody worried about a few hundred metres more or less.",
      "In 1908 the Games came to London. The race began at Windsor Castle and ended in front of the royal box in the stadium. That made 26 miles and 385 yards, or 42.195 kilometres.",
      "In 1921 this became the official distance. Ever since, runners all over the world have had a royal family to thank for the last, hardest part.",
    ],
  },
  {
    id: "a-test-is-a-good-teacher",
    title: "A test is a good teacher",
    description: "Reading a page again feels useful. Closing the book works better.",
    author: "Mai Tran",
    picture: { scene: "books" },
    categories: ["education", "health"],
    paragraphs: [
      "How do you prepare for an exam? Most students read their notes again and again. The text feels more familiar each time, and that feels like learning.",
      "In experiments, another group read the text only once and then tried to write down what they remembered. A week later, they knew clearly more than those who had only read.",
      "The effort of remembering is what makes a memory strong. So close the book, ask yourself a question, and do not be afraid of wrong answers: they show you what to look at next.",
    ],
  },
  {
    id: "four-days-are-enough",
    title: "Four days may be enough",
    description: "What happened when thousands of people in Iceland worked less.",
    author: "Clara Weiss",
    picture: { scene: "job" },
    categories: ["business", "health"],
    paragraphs: [
      "Between 2015 and 2019, about 2,500 people in Iceland took part in a large trial. They worked thirty-five or thirty-six hours a week instead of forty, for the same pay.",
      "In most places, just as much work was done as before, and sometimes more. Teams had shorter meetings and dropped tasks that nobody needed.",
      "The workers felt less tired and had more time for their families. Since then, most people in the country have won the right to shorter hours.",
    ],
  },
  {
    id: "the-keyboard-that-stayed",
    title: "The keyboard that refuses to change",
    description: "Your phone still has the keys of a machine from the 1870s.",
    author: "Tom Okafor",
    picture: { drawing: "keyboard" },
    categories: ["technology", "culture"],
    paragraphs: [
      "Look at the top row of letters on your keyboard: Q, W, E, R, T, Y. This order comes from a typewriter that went on sale in 1874.",
      "Other orders have been invented since, and their fans say that they are faster or kinder to the fingers. None of them has won.",
      "The reason is habit. Companies build what people know, and people learn what companies build. Even a sheet of glass without any real keys still shows the old letters in the old places.",
    ],
  },
  {
    id: "why-the-sky-is-blue",
    title: "Why is the sky blue?",
    description: "The answer is in the light itself.",
    author: "Mai Tran",
    picture: { scene: "plane" },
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
    picture: { drawing: "sleeping face" },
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
    picture: { scene: "noodles" },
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
    picture: { scene: "train" },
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
    picture: { drawing: "timer clock" },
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
    picture: { scene: "saturn" },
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
    picture: { scene: "plant" },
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
    picture: { scene: "vinyl" },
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
    picture: { drawing: "wrapped gift" },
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
    picture: { drawing: "compass" },
    categories: ["advanced", "culture", "education"],
    paragraphs: [
      "Speakers of Guugu Yimithirr, a language of northern Australia, do not tell you that there is an ant on your left leg. They say that it is on your southern one. Turn around, and the same leg becomes the northern one.",
      "To speak like this, you have to know at every moment which way you are facing, even indoors or at night. Research suggests that people who grow up with such a language develop a remarkable sense of direction, because every conversation trains it.",
      "It would be an exaggeration to claim that our mother tongue decides what we are able to think. What it does decide is what we have to pay attention to, many times a day, for as long as we speak it.",
    ],
  },
];
