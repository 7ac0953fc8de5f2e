import type { CourseContent } from "./CourseContent";

export const myDay: CourseContent = {
  id: 105,
  title: "My day",
  description: "From the first alarm to the last light, rain or shine.",
  scene: "dawn",
  level: "1",
  englishLevel: "A1",
  tags: ["Everyday life", "Home"],
  outcome: [
    "Say what time it is",
    "Talk about your day at home and at work",
    "Talk about the weather and your clothes",
  ],
  outcomeVi: ["Nói mấy giờ rồi", "Kể về một ngày ở nhà và ở chỗ làm", "Nói về thời tiết và quần áo"],
  publishedAt: "2025-05-05T08:00:00.000Z",
  groups: [
    {
      title: "From morning to night",
      scene: "hills",
      units: [
        {
          title: "What time is it?",
          scene: "dawn",
          lessons: [
            {
              name: "Day and night",
              words: `
                day | I drink six glasses of water a day. | twenty-four hours | ngày | 天，日 | | Tôi uống sáu cốc nước mỗi ngày. | 我每天喝六杯水。
                night | At night, I can see the moon and the stars. | when it is dark and people sleep | đêm | 夜里，夜晚 | night with stars | Ban đêm, tôi nhìn thấy trăng và sao. | 夜里，我能看到月亮和星星。
                morning | The sun comes up in the morning. | the first part of the day | buổi sáng | 早上，上午 | sunrise | Mặt trời mọc vào buổi sáng. | 太阳早上升起。
                afternoon | School is over at three in the afternoon. | the time between lunch and dinner | buổi chiều | 下午 | | Ba giờ chiều là tan học. | 下午三点放学。
                evening | In the evening, we have dinner and watch TV. | the last hours before you go to bed | buổi tối | 晚上 | | Buổi tối, chúng tôi ăn cơm rồi xem tivi. | 晚上，我们吃晚饭、看电视。
              `,
              quiz: {
                question: "It's late, and you go home from a party. What do you say?",
                answers: [
                  {
                    text: "Good night!",
                    isCorrect: true,
                    explain: "Right! You say it when you go home or to bed.",
                  },
                  { text: "Good evening!", isCorrect: false, explain: "That means “hello” in the evening." },
                  { text: "Good morning!", isCorrect: false, explain: "Only after a very, very long party." },
                ],
              },
            },
            {
              name: "On time",
              words: `
                time | What time is it? Is it six o'clock? | what you ask for when you have no clock | giờ, thời gian | 时间 | | Mấy giờ rồi? Sáu giờ chưa? | 现在几点？六点了吗？
                hour | It's two now. Call me in an hour, at three. | sixty minutes | tiếng đồng hồ | 小时 | | Bây giờ là hai giờ. Một tiếng nữa, lúc ba giờ, gọi cho tôi nhé. | 现在两点。一个小时后，三点钟，给我打电话吧。
                minute | Wait a minute, I'm almost ready! | sixty seconds | phút | 分钟 | | Chờ một phút, tôi sắp xong rồi! | 等一分钟，我马上就好！
                early | The store isn't open yet. We are too early. | before the right time | sớm | 早的 | | Cửa hàng chưa mở. Chúng ta đến sớm quá. | 商店还没开门，我们来得太早了。
                late | Run! We are late for school! | after the right time | muộn, trễ | 晚的，迟到的 | | Chạy đi! Chúng ta muộn học rồi! | 快跑！我们上学要迟到了！
              `,
              page: `<h2>It's seven o'clock</h2>
<p>Two numbers are all you need. First say the hour, then the minutes:</p>
<ul><li>7:00 is <b>seven o'clock</b>.</li>
<li>7:10 is <b>seven ten</b>.</li>
<li>7:30 is <b>seven thirty</b>.</li></ul>
<p>For a plan, use <b>at</b>: “See you at seven thirty!”</p>`,
            },
          ],
        },
        {
          title: "Before I go out",
          scene: "cafe",
          lessons: [
            {
              name: "Out of bed",
              words: `
                sleep | I sleep eight hours every night. | to rest in bed with your eyes closed | ngủ | 睡觉 | sleeping face | Mỗi đêm tôi ngủ tám tiếng. | 我每晚睡八个小时。
                wake up | I wake up at six, but I stay in bed. | to open your eyes in the morning | thức dậy, tỉnh giấc | 醒来 | | Tôi tỉnh giấc lúc sáu giờ, nhưng vẫn nằm trên giường. | 我六点醒来，可是还躺在床上。
                get up | I get up, and now the cat has my bed. | to leave your bed | ra khỏi giường | 起床 | | Tôi vừa ra khỏi giường là con mèo chiếm chỗ ngay. | 我一起床，猫就占了我的床。
                wash | I wash my face with cold water. | to clean with water | rửa | 洗 | | Tôi rửa mặt bằng nước lạnh. | 我用冷水洗脸。
                get dressed | You can't go to school in pajamas. Please get dressed! | to put on your clothes | mặc quần áo | 穿衣服 | | Con không mặc đồ ngủ đi học được đâu. Mặc quần áo vào đi nào! | 不能穿睡衣去上学。快穿衣服！
              `,
              talk: [
                {
                  question: "What time do you get up?",
                  answer: "I get up at seven.",
                  hint: "I get up at …",
                  instruction: "Say when you get up.",
                  vi: "Hãy nói bạn dậy lúc mấy giờ.",
                  zh: "说说你几点起床。",
                },
                {
                  question: "What do you do first in the morning?",
                  answer: "First I drink a glass of water.",
                  hint: "First I …",
                  instruction: "Talk about your morning.",
                  vi: "Hãy kể về buổi sáng của bạn.",
                  zh: "说说你的早晨。",
                },
              ],
            },
            {
              name: "Time to eat",
              words: `
                eat | I eat rice with my soup. | to put food in your mouth | ăn | 吃 | | Tôi ăn cơm với canh. | 我吃米饭配汤。
                drink | I drink tea from a big cup. | to take in water, tea or juice | uống | 喝 | | Tôi uống trà bằng một cái cốc to. | 我用大杯子喝茶。
                breakfast | Every morning, I have eggs and bread for breakfast. | the first meal of the day | bữa sáng | 早饭 | | Sáng nào tôi cũng ăn sáng với trứng và bánh mì. | 每天早上，我早饭吃鸡蛋和面包。
                lunch | At twelve o'clock, we stop work and have lunch. | the meal in the middle of the day | bữa trưa | 午饭 | | Mười hai giờ, chúng tôi nghỉ tay và ăn trưa. | 十二点，我们停下工作吃午饭。
                dinner | My father makes soup for dinner tonight. | the meal in the evening | bữa tối | 晚饭 | | Tối nay bố tôi nấu súp cho bữa tối. | 今晚我爸爸做汤当晚饭。
              `,
              quiz: {
                question: "You cook for a friend. She says: “I'm full, thank you!” What does she want?",
                answers: [
                  { text: "A bigger plate", isCorrect: false, explain: "Oh no! She can't eat any more." },
                  {
                    text: "A full cup of tea",
                    isCorrect: false,
                    explain: "A cup can be full, too, but here she talks about herself.",
                  },
                  {
                    text: "No more food",
                    isCorrect: true,
                    explain: "Right! “I'm full” means that she has had enough.",
                  },
                ],
              },
            },
          ],
        },
      ],
    },
    {
      title: "Work and home",
      scene: "job",
      units: [
        {
          title: "My week",
          scene: "job",
          lessons: [
            {
              name: "Monday to Sunday",
              words: `
                week | I swim two times a week, on Tuesday and Friday. | seven days | tuần | 星期，周 | | Tôi bơi mỗi tuần hai lần, vào thứ Ba và thứ Sáu. | 我每周游两次泳，星期二和星期五。
                Monday | The weekend is over. Today is Monday. | the day after Sunday | thứ Hai | 星期一 | | Cuối tuần hết rồi. Hôm nay là thứ Hai. | 周末过完了，今天是星期一。
                Friday | After Thursday comes Friday, and everybody smiles. | the day after Thursday | thứ Sáu | 星期五 | | Sau thứ Năm là thứ Sáu, và ai cũng mỉm cười. | 星期四过后是星期五，人人都笑了。
                Saturday | Saturday and Sunday are my weekend, so I sleep late. | the day after Friday | thứ Bảy | 星期六 | | Thứ Bảy và Chủ nhật là cuối tuần nên tôi ngủ dậy muộn. | 星期六和星期日是周末，我可以睡懒觉。
                Sunday | Tomorrow is Monday, so today is Sunday. | the day after Saturday | Chủ nhật | 星期日 | | Mai là thứ Hai, vậy hôm nay là Chủ nhật. | 明天是星期一，所以今天是星期日。
              `,
              poll: {
                question: "What is your favorite day?",
                answers: ["Friday", "Saturday", "Sunday", "Today!"],
              },
            },
            {
              name: "Off to work",
              words: `
                go | I go to work by bus. | to move to another place, on foot or by bus | đi | 去 | | Tôi đi làm bằng xe buýt. | 我坐公交车去上班。
                walk | I have no car and no bike, so I walk. | to go on foot | đi bộ | 走路 | person walking | Tôi không có ô tô, cũng không có xe đạp, nên tôi đi bộ. | 我没有汽车，也没有自行车，所以走路。
                finish | I finish work at five and go home. | to do the last part of something | kết thúc, làm xong | 结束，完成 | | Năm giờ tôi làm xong việc rồi về nhà. | 我五点结束工作，然后回家。
                start | We start work at eight and stop at five. | to do the first part of something | bắt đầu | 开始 | | Chúng tôi bắt đầu làm việc lúc tám giờ và nghỉ lúc năm giờ. | 我们八点开始上班，五点下班。
                buy | I buy bread and milk on my way home. | to pay money and get something | mua | 买 | | Trên đường về nhà, tôi mua bánh mì và sữa. | 我在回家路上买面包和牛奶。
              `,
              quiz: {
                question: "Your brother must be at work at seven. What do you tell a friend?",
                answers: [
                  {
                    text: "He start at seven.",
                    isCorrect: false,
                    explain: "Almost! One little letter is missing: “starts”.",
                  },
                  {
                    text: "He starts at seven.",
                    isCorrect: true,
                    explain: "Right! After “he” or “she”, the verb has an “s”.",
                  },
                  {
                    text: "He is seven.",
                    isCorrect: false,
                    explain: "Then he is a child and goes to school, not to work!",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "Back home",
          scene: "plant",
          lessons: [
            {
              name: "From room to room",
              words: `
                kitchen | My father is in the kitchen. Dinner is almost ready! | the room where you cook | nhà bếp | 厨房 | | Bố tôi đang ở trong bếp. Bữa tối sắp xong rồi! | 我爸爸在厨房，晚饭快好了！
                bathroom | I sing in the bathroom when I take a shower. | the room with a shower | phòng tắm, nhà vệ sinh | 浴室，卫生间 | bathtub | Tôi hay hát trong phòng tắm khi tắm. | 我在浴室洗澡时爱唱歌。
                bedroom | In my bedroom, I turn off the light and sleep. | the room where you sleep | phòng ngủ | 卧室 | | Trong phòng ngủ, tôi tắt đèn rồi ngủ. | 在卧室里，我关掉灯睡觉。
                living room | The big couch and the TV are in the living room. | the room where the family sits together | phòng khách | 客厅 | couch and lamp | Ghế sofa lớn và tivi ở trong phòng khách. | 大沙发和电视都在客厅里。
                garden | There are flowers and an apple tree in our garden. | a green place next to a house | khu vườn | 花园 | | Trong vườn nhà tôi có hoa và một cây táo. | 我们的花园里有花，还有一棵苹果树。
              `,
              chat: [
                {
                  question: "Excuse me, where is the bathroom?",
                  answer: "It's next to the kitchen.",
                  hint: "It's next to …",
                  instruction: "A friend visits you. Help your friend find the room.",
                  vi: "Bạn của bạn đến chơi. Hãy chỉ phòng cho bạn ấy.",
                  zh: "朋友来做客。告诉朋友房间在哪里。",
                },
                {
                  question: "Thank you! You have a beautiful garden, too.",
                  answer: "Thank you! My mother loves flowers.",
                  hint: "Say thank you, and who loves the garden.",
                  instruction: "Talk about the garden.",
                  vi: "Hãy nói về khu vườn.",
                  zh: "说说花园。",
                },
                {
                  question: "Can I help you in the kitchen?",
                  answer: "No, thank you. Dinner is ready!",
                  hint: "“Yes, please” or “No, thank you”",
                  instruction: "Answer your friend.",
                  vi: "Hãy trả lời bạn mình.",
                  zh: "回答你的朋友。",
                },
              ],
            },
            {
              name: "Help at home",
              words: `
                clean | On Saturdays we clean the house from top to bottom. | to take the dirt away | dọn dẹp, lau chùi | 打扫 | broom | Thứ Bảy chúng tôi dọn dẹp nhà từ trên xuống dưới. | 星期六，我们把房子从上到下打扫一遍。
                cook | I cook rice and fish for my family. | to make hot food | nấu ăn | 做饭 | cooking | Tôi nấu cơm và cá cho gia đình. | 我给家人做米饭和鱼。
                dishes | After dinner, I wash the dishes. | plates, cups and bowls after a meal | bát đĩa | 碗碟 | | Sau bữa tối, tôi rửa bát đĩa. | 晚饭后，我洗碗。
                trash | This old box is trash. Nobody needs it. | things that you don't want anymore | rác | 垃圾 | wastebasket | Cái hộp cũ này là rác. Chẳng ai cần nó cả. | 这个旧盒子是垃圾，没人需要它。
                turn off | Please turn off the light and go to sleep. | to make a light or the TV stop | tắt | 关掉 | | Tắt đèn rồi đi ngủ đi nhé. | 请关掉灯，去睡觉吧。
              `,
              quiz: {
                question: "Your friend washes a lot of dishes. You want to help. What do you say?",
                answers: [
                  {
                    text: "Can I help you?",
                    isCorrect: true,
                    explain: "How kind! “Can I …?” means that you do the work.",
                  },
                  {
                    text: "Can you help me?",
                    isCorrect: false,
                    explain: "Poor friend! Now there is even more to do.",
                  },
                  { text: "Help!", isCorrect: false, explain: "Keep that for a fire or a very big spider." },
                ],
              },
            },
          ],
        },
      ],
    },
    {
      title: "Rain or shine",
      scene: "rain",
      units: [
        {
          title: "Look out the window",
          scene: "rain",
          lessons: [
            {
              name: "Sun, wind and rain",
              words: `
                sun | The sun is hot today. Let's sit under a tree. | the big yellow light in the sky | mặt trời | 太阳 | sun | Hôm nay mặt trời nóng quá. Mình ngồi dưới gốc cây đi. | 今天太阳很晒，我们坐到树下吧。
                rain | The garden is dry. The flowers need rain. | water that falls from the sky | mưa | 雨 | cloud with rain | Khu vườn khô quá. Hoa đang cần mưa. | 花园很干，花儿需要雨。
                wind | Hold on to your hat! The wind is strong today. | air that moves | gió | 风 | wind face | Giữ chặt mũ nhé! Hôm nay gió mạnh lắm. | 抓紧帽子！今天风很大。
                snow | In winter, the children play in the white snow. | it is cold and white and falls in winter | tuyết | 雪 | snowflake | Mùa đông, bọn trẻ chơi trong tuyết trắng. | 冬天，孩子们在白雪里玩。
                cloud | There is one white cloud in the blue sky. | something white or gray in the sky | đám mây | 云 | cloud | Có một đám mây trắng trên bầu trời xanh. | 蓝天上有一朵白云。
              `,
              page: `<h2>Who is “it”?</h2>
<p>When you talk about the weather, start with <b>it's</b>:</p>
<ul><li><b>It's</b> hot.</li>
<li><b>It's</b> windy.</li>
<li><b>It's</b> raining.</li></ul>
<p>So who is “it”? Nobody! English just likes to have a word there.</p>`,
            },
            {
              name: "Hot or cold?",
              words: `
                hot | It's hot today. I need some ice. | like a fire | nóng | 热的 | hot face | Hôm nay nóng quá. Tôi cần một ít đá. | 今天很热，我需要一些冰。
                cold | I'm cold. Please close the window. | like ice | lạnh | 冷的 | cold face | Tôi lạnh. Làm ơn đóng cửa sổ lại. | 我很冷，请关上窗户。
                umbrella | It's raining. Open your umbrella! | you hold it over your head in the rain | cái ô, cái dù | 雨伞 | umbrella | Trời đang mưa. Mở ô ra đi! | 下雨了，快打开雨伞！
                warm | It's cold outside, but my bed is warm. | a little hot, in a nice way | ấm | 暖和的 | | Ngoài trời lạnh, nhưng giường tôi thì ấm. | 外面很冷，可是我的床很暖和。
                wet | I walk in the rain, and my hair is wet. | with water on it | ướt | 湿的 | | Tôi đi dưới mưa và tóc tôi bị ướt. | 我走在雨里，头发都湿了。
              `,
              quiz: {
                question: "It's very hot in the room. What do you ask?",
                answers: [
                  {
                    text: "Can I close the window?",
                    isCorrect: false,
                    explain: "Then no air comes in, and the room stays hot.",
                  },
                  {
                    text: "Can I have some hot soup?",
                    isCorrect: false,
                    explain: "Soup is always good, but now you are even hotter.",
                  },
                  {
                    text: "Can I open the window?",
                    isCorrect: true,
                    explain: "Yes, please! Now some air comes in.",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "What should I wear?",
          scene: "city",
          lessons: [
            {
              name: "In my closet",
              words: `
                shirt | I wear blue pants and a white shirt. | you wear it with pants, on your arms and chest | áo sơ mi, áo thun | 衬衫，T恤 | t shirt | Tôi mặc quần xanh và áo trắng. | 我穿蓝裤子和白衬衫。
                shoes | My feet hurt. These shoes are too small. | you wear them on your feet | giày | 鞋 | mans shoe | Chân tôi đau. Đôi giày này chật quá. | 我脚疼，这双鞋太小了。
                pants | These pants are too long for my short legs. | you wear them on your legs | quần dài | 裤子 | jeans | Cái quần này quá dài so với đôi chân ngắn của tôi. | 这条裤子对我的短腿来说太长了。
                dress | She wears a long red dress to the party. | like a long shirt, often for women | váy liền, đầm | 连衣裙 | dress | Cô ấy mặc một chiếc váy đỏ dài đến bữa tiệc. | 她穿着一条红色长裙去参加聚会。
                hat | I have a hat to keep my head warm. | you wear it on your head | mũ, nón | 帽子 | womans hat | Tôi có một chiếc mũ để giữ ấm đầu. | 我有一顶帽子，可以给头保暖。
              `,
              talk: [
                {
                  question: "What are you wearing today?",
                  answer: "I'm wearing a blue shirt and black pants.",
                  hint: "I'm wearing …",
                  instruction: "Talk about your clothes today.",
                  vi: "Hãy nói về quần áo bạn mặc hôm nay.",
                  zh: "说说你今天的衣服。",
                },
                {
                  question: "What do you like to wear on a cold day?",
                  answer: "I like my old hat. It's very warm.",
                  hint: "I like my …",
                  instruction: "Talk about clothes for a cold day.",
                  vi: "Hãy nói về quần áo cho ngày lạnh.",
                  zh: "说说天冷时穿的衣服。",
                },
              ],
            },
            {
              name: "Ready for the rain",
              words: `
                wear | I wear my warm hat all day, even in bed. | to have clothes on your body | mặc, mang, đội | 穿，戴 | | Tôi đội chiếc mũ ấm suốt ngày, cả khi nằm trên giường. | 我整天戴着暖和的帽子，连在床上也戴着。
                coat | It's cold outside. You need a warm coat. | you wear it over your other clothes | áo khoác | 外套，大衣 | coat | Ngoài trời lạnh. Bạn cần một chiếc áo khoác ấm. | 外面很冷，你需要一件暖和的外套。
                socks | My shoes are wet, and my socks are wet, too. | soft clothes for your feet | tất, vớ | 袜子 | socks | Giày tôi ướt, và tất tôi cũng ướt. | 我的鞋湿了，袜子也湿了。
                put on | First I put on my socks, and then my shoes. | to start wearing | mặc vào, đội vào | 穿上，戴上 | | Tôi mang tất vào trước, rồi mới đến giày. | 我先穿上袜子，再穿鞋。
                take off | Please take off your wet shoes at the door. | to stop wearing | cởi ra | 脱下，摘下 | | Làm ơn cởi giày ướt ra ở cửa nhé. | 请在门口脱下湿鞋。
              `,
              quiz: {
                question: "It's cold, and your son runs out in a T-shirt. What do you say?",
                answers: [
                  { text: "Take off your coat!", isCorrect: false, explain: "But he has no coat on!" },
                  { text: "Put on your coat!", isCorrect: true, explain: "Right! Now he stays warm." },
                  {
                    text: "Put your coat!",
                    isCorrect: false,
                    explain: "Put it where? On the cat? Say “put on”.",
                  },
                ],
              },
            },
          ],
        },
      ],
    },
  ],
};
