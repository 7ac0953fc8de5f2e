import type { CourseContent } from "./CourseContent";

export const tableForTwo: CourseContent = {
  id: 101,
  title: "A table for two",
  description: "Order, taste and pay: the words of cafés and markets.",
  scene: "cafe",
  level: "1",
  englishLevel: "A1",
  tags: ["Food", "Everyday life"],
  isFeatured: true,
  outcome: ["Order food and drinks politely", "Ask for the price and pay", "Say what you like"],
  outcomeVi: ["Gọi đồ ăn và đồ uống lịch sự", "Hỏi giá và trả tiền", "Nói món mình thích"],
  publishedAt: "2025-01-10T08:00:00.000Z",
  groups: [
    {
      title: "At the café",
      scene: "cafe",
      units: [
        {
          title: "Your first order",
          scene: "cafe",
          lessons: [
            {
              name: "Something to drink",
              videoId: "breakfast-at-the-cafe",
              words: `
                coffee | I would like a small coffee, please. | a hot, dark drink made from roasted beans | cà phê | 咖啡 | coffee
                milk | Do you take milk in your tea? | a white drink that comes from cows | sữa | 牛奶 | milk
                thirsty | I was so thirsty that I drank two glasses of water. | needing something to drink | khát nước | 口渴的 |
                cup | She holds the warm cup in both hands. | a small round thing with a handle that you drink from | cốc, tách | 杯子 | tea
              `,
              quiz: {
                question: "The waiter asks: “For here or to go?” You want to sit down. What do you say?",
                answers: [
                  { text: "For here, please.", isCorrect: true, explain: "“For here” means that you stay." },
                  {
                    text: "To go, please.",
                    isCorrect: false,
                    explain: "“To go” means that you take it away.",
                  },
                  {
                    text: "Go away, please.",
                    isCorrect: false,
                    explain: "That is rude: it tells him to leave.",
                  },
                ],
              },
            },
            {
              name: "Something sweet",
              words: `
                cake | The apple cake is still warm. | a sweet food that is baked in an oven | bánh ngọt | 蛋糕 | cake
                fresh | The bread is fresh this morning. | made or picked a short time ago | tươi, mới làm | 新鲜的 |
                piece | Can I have one more piece? | a part that is cut from something bigger | miếng | 一块 |
                share | Let's share the last cookie. | to divide something with another person | chia sẻ | 分享 |
              `,
            },
          ],
        },
      ],
    },
    {
      title: "At the market",
      scene: "market",
      units: [
        {
          title: "Fill your basket",
          scene: "market",
          lessons: [
            {
              name: "Fruit and vegetables",
              words: `
                orange | This orange is sweet and full of juice. | a round fruit with a thick skin that you peel | quả cam | 橙子 | orange
                ripe | The bananas will be ripe tomorrow. | ready to eat | chín | 成熟的 |
                carrot | Rabbits are not the only ones who like a carrot. | a long orange vegetable that grows in the ground | cà rốt | 胡萝卜 | carrot
                basket | My basket is almost full. | a light container with a handle, for carrying things | cái giỏ | 篮子 | basket
              `,
            },
            {
              name: "How much is it?",
              words: `
                cheap | Tomatoes are cheap in summer. | costing only a little money | rẻ | 便宜的 |
                price | The price is on the sign. | the money that you pay for something | giá | 价格 |
                change | Here is your change: two dollars. | the money you get back when you pay too much | tiền thừa | 找回的零钱 | coin
                pay | Can I pay by card? | to give money for something | trả tiền | 付款 | credit card
              `,
            },
          ],
        },
      ],
    },
  ],
};
