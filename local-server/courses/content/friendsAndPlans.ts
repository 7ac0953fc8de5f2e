import type { CourseContent } from "./CourseContent";

export const friendsAndPlans: CourseContent = {
  id: 108,
  title: "Friends and plans",
  description: "Make plans, share a laugh, and save a forgotten birthday.",
  scene: "balloon",
  level: "2",
  englishLevel: "A2",
  tags: ["People", "Free time"],
  outcome: [
    "Invite friends and answer an invitation",
    "Talk about movies, music and free time",
    "Find the right words for good days and small mistakes",
  ],
  outcomeVi: [
    "Mời bạn bè và trả lời lời mời",
    "Nói về phim, âm nhạc và thời gian rảnh",
    "Tìm đúng lời cho ngày vui và những lỗi nhỏ",
  ],
  publishedAt: "2025-08-04T08:00:00.000Z",
  groups: [
    {
      title: "Time for friends",
      scene: "cafe",
      units: [
        {
          title: "Are you free?",
          scene: "cafe",
          lessons: [
            {
              name: "Will you come?",
              words: `
                free | I don't work on Friday. Are you free, too? | with nothing that you have to do | rảnh | 有空的 | | Thứ Sáu tôi không đi làm. Bạn cũng rảnh chứ? | 我星期五不上班，你也有空吗？
                plan | We need a plan for Sunday. Do you have an idea? | what you want to do later | kế hoạch | 计划 | | Chúng ta cần một kế hoạch cho Chủ nhật. Bạn có ý tưởng gì không? | 我们得给星期天做个计划。你有什么主意吗？
                invite | I want to invite all my friends to my party. | to ask somebody to come | mời | 邀请 | | Tôi muốn mời tất cả bạn bè đến bữa tiệc của mình. | 我想邀请所有朋友来参加我的聚会。
                join | We're going to the beach. Do you want to join us? | to do something together with others | tham gia, đi cùng | 加入，一起去 | | Chúng tôi sắp ra biển. Bạn muốn đi cùng không? | 我们要去海边，你想一起去吗？
                maybe | I don't know yet, but maybe I can come. | it's possible, but you are not sure | có lẽ | 也许 | | Tôi chưa biết, nhưng có lẽ tôi đến được. | 我还不知道，不过也许能来。
              `,
              quiz: {
                question:
                  "A friend asks: “Would you like to come for dinner?” But you have no time. What do you say?",
                answers: [
                  {
                    text: "No.",
                    isCorrect: false,
                    explain: "That's short and cold, like soup from yesterday.",
                  },
                  {
                    text: "I'd love to, but I have to work.",
                    isCorrect: true,
                    explain: "Kind and clear: you want to come, but you can't.",
                  },
                  {
                    text: "I don't like dinner.",
                    isCorrect: false,
                    explain: "Everybody likes dinner! Now your friend is sad.",
                  },
                ],
              },
            },
            {
              name: "Where and when?",
              words: `
                tonight | Look, a full moon! We don't need a lamp tonight. | in the evening of this day | tối nay | 今晚 | | Nhìn kìa, trăng tròn! Tối nay mình không cần đèn. | 看，满月！今晚我们不用开灯了。
                bring | Please bring your guitar to the party. | to take something with you to a place | mang đến | 带来 | | Nhớ mang đàn ghi-ta đến bữa tiệc nhé. | 请把你的吉他带到聚会上来。
                wait | I'm five minutes late. Please wait for me! | to stay until somebody comes | chờ, đợi | 等 | | Tôi đến muộn năm phút. Chờ tôi với nhé! | 我晚到五分钟，请等等我！
                pick up | I can pick up your mother at the station at six. | to drive to people and take them with you | đón | 开车接 | | Sáu giờ tôi có thể đến ga đón mẹ bạn. | 我六点可以开车去车站接你妈妈。
                on my way | Don't start without me! I'm on my way. | already coming, but not there yet | đang trên đường đến | 在路上 | | Đừng bắt đầu khi chưa có tôi! Tôi đang trên đường đến. | 等我到了再开始！我已经在路上了。
              `,
              chat: [
                {
                  question: "Hi, it's Leo! Do you want to see a movie tonight?",
                  answer: "I'd love to! What time does it start?",
                  hint: "Say yes, and ask for the time.",
                  instruction: "Your friend Leo has an idea. Answer him.",
                  vi: "Bạn Leo của bạn có một ý tưởng. Hãy trả lời bạn ấy.",
                  zh: "你的朋友利奥有个主意。回答他。",
                },
                {
                  question: "It starts at eight. Where should we meet?",
                  answer: "Let's meet in front of the station.",
                  hint: "Let's meet …",
                  instruction: "Choose a place.",
                  vi: "Hãy chọn một chỗ hẹn.",
                  zh: "选一个见面的地方。",
                },
                {
                  question: "Perfect! But it's raining. What do we do?",
                  answer: "No problem. I'll bring a big umbrella!",
                  hint: "I'll bring …",
                  instruction: "Help Leo with the rain.",
                  vi: "Hãy giúp Leo lo chuyện trời mưa.",
                  zh: "下雨了，帮利奥想想办法。",
                },
              ],
            },
          ],
        },
        {
          title: "Just for fun",
          scene: "hills",
          lessons: [
            {
              name: "What do you like to do?",
              words: `
                dance | I love this song! Come and dance with me. | to move your body to music | nhảy, khiêu vũ | 跳舞 | woman dancing | Tôi thích bài này lắm! Ra nhảy với tôi đi. | 我太喜欢这首歌了！来和我跳舞吧。
                draw | I can draw a cat with only five lines. | to make a picture with a pencil | vẽ | 画 | pencil | Tôi chỉ cần năm nét là vẽ được một con mèo. | 我只用五笔就能画出一只猫。
                take photos | With this camera, you can take photos underwater. | to make pictures with your phone, for example | chụp ảnh | 拍照 | camera | Với chiếc máy ảnh này, bạn có thể chụp ảnh dưới nước. | 用这台相机可以在水下拍照。
                go camping | In summer we go camping and sleep in a tent. | to live outside for a few days | đi cắm trại | 去露营 | camping | Mùa hè, chúng tôi đi cắm trại và ngủ trong lều. | 夏天，我们去露营，睡在帐篷里。
                collect | I collect old postcards. I have two hundred now. | to find and keep things that you like | sưu tầm | 收集 | | Tôi sưu tầm bưu thiếp cũ. Giờ tôi có hai trăm tấm rồi. | 我收集旧明信片，现在已经有两百张了。
              `,
              poll: {
                question: "It's Sunday, and it's raining. What do you do?",
                answers: [
                  "I read a good book.",
                  "I call a friend.",
                  "I sleep until lunch.",
                  "I go out and get wet.",
                ],
              },
            },
            {
              name: "Let's play!",
              words: `
                game | Chess is a quiet game for two people. | something with rules that you play for fun | trò chơi | 游戏 | chess pawn | Cờ vua là trò chơi yên tĩnh dành cho hai người. | 国际象棋是一种安静的双人游戏。
                player | Each player gets seven cards, and the youngest one starts. | somebody who is in the game | người chơi | 玩家 | | Mỗi người chơi được chia bảy lá bài, và người nhỏ tuổi nhất đi trước. | 每个玩家拿七张牌，年纪最小的先出。
                rule | There's only one rule at our table: no phones! | something that you must or must not do | luật, quy định | 规则 | | Bàn ăn nhà tôi chỉ có một luật: không dùng điện thoại! | 我们家餐桌上只有一条规则：不许玩手机！
                dice | Throw the dice and hope for a six! | you throw them to get a number | xúc xắc | 骰子 | game die | Hãy gieo xúc xắc và mong ra mặt sáu! | 掷骰子吧，希望是个六！
                cheat | You looked at my cards! Please don't cheat! | to do something wrong so that you win | ăn gian, gian lận | 作弊，耍赖 | | Bạn nhìn bài của tôi! Đừng ăn gian chứ! | 你偷看我的牌！别耍赖！
              `,
              quiz: {
                question: "You play cards with your little sister, and she wins. What do you say?",
                answers: [
                  {
                    text: "You cheated!",
                    isCorrect: false,
                    explain: "Do you know that for sure? Maybe she is just very good.",
                  },
                  {
                    text: "I never want to play again!",
                    isCorrect: false,
                    explain: "You will, tomorrow. And you will need somebody to play with.",
                  },
                  {
                    text: "Well played!",
                    isCorrect: true,
                    explain: "How nice! That's what you say after a good game.",
                  },
                ],
              },
            },
          ],
        },
      ],
    },
    {
      title: "Something to talk about",
      scene: "vinyl",
      units: [
        {
          title: "Movies and music",
          scene: "vinyl",
          lessons: [
            {
              name: "How was the movie?",
              words: `
                movie | The movie is two hours long, so buy some popcorn. | a long story that you watch | phim | 电影 | clapper board | Phim dài hai tiếng, nên mua ít bỏng ngô đi. | 电影有两个小时，买点儿爆米花吧。
                funny | He is so funny that I can't stop laughing. | making you laugh | buồn cười, hài hước | 好笑的，搞笑的 | face with tears of joy | Anh ấy hài hước đến mức tôi không nhịn được cười. | 他太搞笑了，我笑得停不下来。
                scary | It was so scary that I slept with the light on. | making you afraid | đáng sợ | 吓人的 | ghost | Phim đáng sợ đến mức tôi phải để đèn mà ngủ. | 太吓人了，我睡觉都开着灯。
                boring | The story was so boring that I fell asleep. | not interesting at all | chán, nhàm chán | 无聊的 | yawning face | Câu chuyện chán đến mức tôi ngủ quên mất. | 故事太无聊了，我都睡着了。
                exciting | The last game was so exciting that nobody sat down. | so good that you can't stop watching | hấp dẫn, hồi hộp | 精彩的，令人激动的 | | Trận cuối hấp dẫn đến mức không ai ngồi xuống. | 最后一场比赛太精彩了，没有一个人坐着。
              `,
              page: `<h2>So funny that I cried</h2>
<p>“It was funny” is nice. But how funny was it? Say it with <b>so … that</b>:</p>
<ul><li>It was <b>so</b> funny <b>that</b> I cried.</li>
<li>It was <b>so</b> long <b>that</b> I got hungry.</li></ul>
<p>When you talk to friends, you can leave out “that”: “It was so good I saw it twice!”</p>`,
            },
            {
              name: "Turn it up!",
              words: `
                song | She knows every word of this song. | music with words that you can sing | bài hát | 歌曲 | musical notes | Cô ấy thuộc từng lời của bài hát này. | 这首歌的每一句歌词她都会。
                listen | I close my eyes and listen to the music. | to hear something because you want to | nghe, lắng nghe | 听 | headphone | Tôi nhắm mắt lại và lắng nghe điệu nhạc. | 我闭上眼睛听音乐。
                band | My brother is in a band. They practice in our kitchen. | people who make music together | ban nhạc | 乐队 | | Anh trai tôi ở trong một ban nhạc. Họ tập trong bếp nhà tôi. | 我哥哥在一个乐队里，他们在我们家厨房排练。
                concert | Five thousand people danced at the concert in the park. | when many people come to hear musicians play | buổi hòa nhạc, buổi diễn | 音乐会，演唱会 | | Năm nghìn người nhảy theo nhạc ở buổi diễn trong công viên. | 公园的演唱会上，五千人跟着音乐跳舞。
                loud | The music is too loud. The baby can't sleep. | easy to hear, even from far away | to, ồn | 大声的，吵的 | speaker high volume | Nhạc to quá. Em bé không ngủ được. | 音乐太吵了，宝宝睡不着。
              `,
              quiz: {
                question: "The music is so loud that you can't hear your friend. What do you ask?",
                answers: [
                  {
                    text: "Can you turn it down?",
                    isCorrect: true,
                    explain: "Right! After that, it's not so loud.",
                  },
                  {
                    text: "Can you turn it up?",
                    isCorrect: false,
                    explain: "Oh no! Now the whole street can hear it.",
                  },
                  {
                    text: "Can you turn around?",
                    isCorrect: false,
                    explain: "Now you only see your friend's back, and it's still loud.",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "Stay in touch",
          scene: "talk",
          lessons: [
            {
              name: "Send me a message",
              words: `
                message | Anna sent this message to all her friends: “Party at six!” | a few words for somebody, often on a phone | tin nhắn | 信息，消息 | speech balloon | Anna gửi tin nhắn này cho tất cả bạn bè: “Sáu giờ có tiệc nhé!” | 安娜给所有朋友发了这条信息：“六点开派对！”
                emoji | Mom ends every text with a smiling emoji. | a little picture of a face, for example | biểu tượng cảm xúc | 表情符号 | smiling face with smiling eyes | Mẹ luôn kết thúc tin nhắn bằng một biểu tượng cảm xúc mặt cười. | 妈妈每次发短信，最后都要加一个笑脸表情符号。
                reply | I wrote to him last week, but he didn't reply. | to write or say something back | trả lời, hồi âm | 回复 | | Tuần trước tôi viết cho anh ấy, nhưng anh ấy không trả lời. | 我上周给他写了信，可是他没回复。
                call back | Grandma phoned while I was out, so I'll call back now. | to phone somebody who phoned you first | gọi lại | 回电话 | telephone receiver | Bà gọi lúc tôi đi vắng, nên giờ tôi gọi lại đây. | 奶奶打来时我不在家，现在我给她回电话。
                later | I'm busy now, but I can help you later. | not now, but after some time | lát nữa, sau | 待会儿，以后 | | Giờ tôi đang bận, nhưng lát nữa tôi giúp bạn được. | 我现在很忙，不过待会儿可以帮你。
              `,
              quiz: {
                question: "Your friend writes: “Dinner at seven? Let me know!” What does she want?",
                answers: [
                  {
                    text: "A cooking lesson",
                    isCorrect: false,
                    explain: "She can cook. She only needs to know how many plates.",
                  },
                  {
                    text: "An answer from you",
                    isCorrect: true,
                    explain: "Right! “Let me know” means “tell me”.",
                  },
                  {
                    text: "Nothing, she knows everything",
                    isCorrect: false,
                    explain: "Not yet! She doesn't know if you are coming.",
                  },
                ],
              },
            },
            {
              name: "Guess what!",
              words: `
                joke | Grandpa tells the same joke every year, and we still laugh. | a short, funny story | chuyện cười | 笑话 | | Năm nào ông cũng kể đúng một chuyện cười ấy, và chúng tôi vẫn cười. | 爷爷每年都讲同一个笑话，可我们还是会笑。
                guess | You don't know the answer? Then guess! | to give an answer when you are not sure | đoán | 猜 | thinking face | Bạn không biết câu trả lời à? Thế thì đoán đi! | 你不知道答案？那就猜吧！
                secret | Don't tell anybody, please. It's a secret. | something that only one or two people know | bí mật | 秘密 | shushing face | Đừng kể với ai nhé. Đây là bí mật. | 请别告诉任何人，这是秘密。
                believe | You made this cake? I can't believe it! | to think that something is true | tin là thật | 相信 | | Bạn làm cái bánh này à? Tôi không tin nổi! | 这个蛋糕是你做的？我简直不敢相信！
                news | I have good news: it's a girl! | something new that people tell you | tin tức | 消息，新闻 | newspaper | Tôi có tin vui: là con gái! | 告诉你一个好消息：是个女孩！
              `,
              chat: [
                {
                  question: "Guess what! I got a new job!",
                  answer: "Wow, that's great news! Where?",
                  hint: "Show that you are happy, and ask a question.",
                  instruction: "Mia has news. Answer her.",
                  vi: "Mia có tin mới. Hãy trả lời cô ấy.",
                  zh: "米娅有新消息。回答她。",
                },
                {
                  question: "In a bakery! But I start at four in the morning.",
                  answer: "At four? I can't believe it!",
                  hint: "I can't …",
                  instruction: "That's very early! Show your surprise.",
                  vi: "Sớm quá! Hãy tỏ ra ngạc nhiên.",
                  zh: "太早了！表示你很惊讶。",
                },
                {
                  question: "I know! But I can bring you fresh bread every day.",
                  answer: "You are the best friend in the world!",
                  hint: "You are …",
                  instruction: "Say something very nice to Mia.",
                  vi: "Hãy nói điều gì đó thật dễ thương với Mia.",
                  zh: "对米娅说句特别好听的话。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "Good days, bad days",
      scene: "noodles",
      units: [
        {
          title: "Let's celebrate!",
          scene: "noodles",
          lessons: [
            {
              name: "A surprise party",
              words: `
                party | Forty people danced in our kitchen. What a party! | when people meet to eat, talk and dance | bữa tiệc | 聚会，派对 | party popper | Bốn mươi người nhảy múa trong bếp nhà tôi. Bữa tiệc vui quá! | 四十个人在我们的厨房里跳舞。多棒的聚会啊！
                gift | Thank you for the gift! I always need warm socks. | something that you give to somebody | món quà | 礼物 | wrapped gift | Cảm ơn bạn vì món quà! Tôi lúc nào cũng cần tất ấm. | 谢谢你的礼物！暖和的袜子我总是用得上。
                surprise | Don't tell her about the cake. It's a surprise. | something nice that you didn't know about before | điều bất ngờ | 惊喜 | | Đừng kể với cô ấy về cái bánh nhé. Đó là điều bất ngờ. | 别告诉她蛋糕的事，这是个惊喜。
                candle | The lights went out, so we lit a candle. | a small light that burns on a birthday cake | nến | 蜡烛 | candle | Đèn tắt hết nên chúng tôi thắp một cây nến. | 灯都灭了，我们就点了一根蜡烛。
                celebrate | Grandma is eighty today! Let's celebrate with a big dinner. | to do something special on a happy day | ăn mừng | 庆祝 | partying face | Hôm nay bà tròn tám mươi tuổi! Cùng ăn mừng một bữa thật to nào. | 奶奶今天八十岁了！我们吃顿大餐庆祝一下吧。
              `,
              talk: [
                {
                  question: "How do you celebrate your birthday?",
                  answer: "I have dinner with my family, and we eat a lot of cake.",
                  hint: "I … with my …",
                  instruction: "Talk about your birthday.",
                  vi: "Hãy kể về ngày sinh nhật của bạn.",
                  zh: "说说你怎么过生日。",
                },
                {
                  question: "What was your best gift ever?",
                  answer: "My sister gave me a small plant. Now it's taller than me.",
                  hint: "My … gave me …",
                  instruction: "Talk about a gift that you love.",
                  vi: "Hãy kể về một món quà mà bạn rất thích.",
                  zh: "说说一件你特别喜欢的礼物。",
                },
              ],
            },
            {
              name: "Good wishes",
              words: `
                congratulations | You have a new baby? Wow, congratulations! | what you say when somebody has happy news | chúc mừng | 恭喜 | clapping hands | Bạn mới có em bé à? Ôi, chúc mừng nhé! | 你们有宝宝了？哇，恭喜恭喜！
                good luck | The test starts in a minute. Smile, and good luck! | what you say before somebody does something difficult | chúc may mắn | 祝你好运 | four leaf clover | Một phút nữa là bắt đầu thi. Cười lên nào, chúc may mắn! | 考试马上开始了。笑一笑，祝你好运！
                wedding | We cried at their wedding, and then we danced. | the day when two people marry | đám cưới | 婚礼 | wedding | Chúng tôi khóc trong đám cưới của họ, rồi lại nhảy múa. | 在他们的婚礼上，我们先是哭，后来又跳起舞来。
                guest | We need one more chair for our last guest. | somebody who comes to your home or party | khách | 客人 | | Chúng tôi cần thêm một cái ghế cho vị khách cuối cùng. | 还差一把椅子给最后一位客人。
                wish | Close your eyes and make a wish. | something that you would love to have | điều ước | 愿望 | shooting star | Nhắm mắt lại và ước một điều đi. | 闭上眼睛，许个愿望吧。
              `,
              quiz: {
                question: "Your friend has a big test tomorrow. What do you say?",
                answers: [
                  {
                    text: "Congratulations!",
                    isCorrect: false,
                    explain: "Too early! Keep that for after the test.",
                  },
                  {
                    text: "Happy birthday!",
                    isCorrect: false,
                    explain: "How sweet! But there is no cake, only questions.",
                  },
                  {
                    text: "Good luck!",
                    isCorrect: true,
                    explain: "Right! It helps a little, and it costs nothing.",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "I'm so sorry",
          scene: "rain",
          lessons: [
            {
              name: "Oops!",
              words: `
                mistake | There is a mistake in this word: one letter is missing. | something that is not right | lỗi | 错误 | cross mark | Từ này có một lỗi: thiếu một chữ cái. | 这个词有个错误：少了一个字母。
                forget | Write it down, or you will forget it. | to not keep something in your head | quên | 忘记 | | Ghi lại đi, kẻo bạn quên mất. | 写下来吧，不然你会忘记的。
                break | Don't sit on my glasses! You will break them! | to make something fall into pieces | làm vỡ, làm gãy | 打碎，弄坏 | | Đừng ngồi lên kính của tôi! Bạn sẽ làm gãy nó mất! | 别坐在我的眼镜上！你会弄坏它的！
                careful | Be careful! The soup is very hot. | thinking about what you do, so nothing bad happens | cẩn thận | 小心的 | | Cẩn thận nhé! Súp nóng lắm. | 小心！汤很烫。
                worry | Don't worry, it's only a little water. | to think that something bad will happen | lo lắng | 担心 | worried face | Đừng lo, chỉ là một chút nước thôi mà. | 别担心，只是一点儿水而已。
              `,
              quiz: {
                question: "Your friend's birthday was yesterday, and you forgot it. What do you say?",
                answers: [
                  {
                    text: "I'm so sorry! Can I take you out for cake?",
                    isCorrect: true,
                    explain: "Good! You say sorry, and you do something nice.",
                  },
                  {
                    text: "Why didn't you tell me?",
                    isCorrect: false,
                    explain: "Now it sounds like your friend's mistake. Try again!",
                  },
                  {
                    text: "Happy birthday for next year!",
                    isCorrect: false,
                    explain: "That's very early, but also one day late.",
                  },
                ],
              },
            },
            {
              name: "Friends again",
              words: `
                forgive | You said sorry, so I forgive you. | to stop feeling bad about somebody's mistake | tha thứ | 原谅 | | Bạn đã xin lỗi nên tôi tha thứ cho bạn. | 你已经道歉了，我原谅你。
                excuse | “The dog ate my homework” is an old excuse. | a reason you give when you did something wrong | cái cớ | 借口 | | “Con chó ăn mất bài tập của em” là một cái cớ cũ rích. | “狗把我的作业吃了”是个老掉牙的借口。
                promise | I promise that I will be on time tomorrow. | to say that you will really do something | hứa | 答应，保证 | | Tôi hứa ngày mai tôi sẽ đến đúng giờ. | 我保证明天准时到。
                upset | My sister is upset because I read her diary. | sad and a little angry | buồn bực | 不高兴的 | | Chị tôi buồn bực vì tôi đọc nhật ký của chị. | 我姐姐很不高兴，因为我看了她的日记。
                argue | My sisters argue about who sits next to the window. | to fight with words, not with your hands | cãi nhau | 争吵 | | Các chị tôi cãi nhau xem ai được ngồi cạnh cửa sổ. | 我的姐妹们为了谁坐窗边而争吵。
              `,
              page: `<h2>A good sorry has three parts</h2>
<p>One little word is often not enough. Take three steps:</p>
<ul><li>Say it: “I'm <b>really</b> sorry.”</li>
<li>Say why: “I'm sorry <b>I'm late</b>.”</li>
<li>Make it better: “<b>Let me</b> buy you a coffee.”</li></ul>
<p>And when somebody says sorry to you? Smile and say <b>“That's OK!”</b></p>`,
            },
          ],
        },
      ],
    },
  ],
};
