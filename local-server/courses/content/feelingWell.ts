import type { CourseContent } from "./CourseContent";

export const feelingWell: CourseContent = {
  id: 107,
  title: "Feeling well",
  description: "Words for your body, from a sore throat to a good laugh.",
  scene: "bicycle",
  level: "2",
  englishLevel: "A2",
  tags: ["Health", "Everyday life"],
  outcome: [
    "Tell a doctor what is wrong",
    "Talk about sleep, food and sports",
    "Say how you feel, and cheer up a friend",
  ],
  outcomeVi: [
    "Nói với bác sĩ bạn bị làm sao",
    "Nói về giấc ngủ, ăn uống và thể thao",
    "Nói về cảm xúc của mình và làm bạn bè vui lên",
  ],
  publishedAt: "2025-06-09T08:00:00.000Z",
  groups: [
    {
      title: "Your body",
      scene: "plant",
      units: [
        {
          title: "From head to toe",
          scene: "plant",
          lessons: [
            {
              name: "Parts that bend",
              words: `
                neck | A giraffe has a very long neck. | the part that carries your head | cổ | 脖子 | | Hươu cao cổ có cái cổ rất dài. | 长颈鹿的脖子很长。
                knee | He got down on one knee and asked her to marry him. | the middle of your leg | đầu gối | 膝盖 | | Anh quỳ một bên đầu gối xuống và cầu hôn cô. | 他单膝跪下，向她求婚。
                shoulder | She carries her bag over one shoulder. | the place where your arm begins | vai | 肩膀 | | Cô ấy đeo túi trên một bên vai. | 她把包挎在一边肩膀上。
                elbow | She leaned on the table and put her elbow in the butter. | the middle of your arm | khuỷu tay | 胳膊肘 | | Cô ấy tì tay lên bàn và chống ngay khuỷu tay vào đĩa bơ. | 她往桌上一靠，胳膊肘正好放进了黄油里。
                ankle | These socks are so short that you can see my ankle. | the part just above your foot | mắt cá chân | 脚踝 | | Đôi tất này ngắn đến mức hở cả mắt cá chân. | 这双袜子太短，连我的脚踝都露出来了。
              `,
              quiz: {
                question: "The bus is full, and your elbow hits a stranger. What do you say?",
                answers: [
                  {
                    text: "Watch out!",
                    isCorrect: false,
                    explain: "That is a warning, and it comes a little late.",
                  },
                  {
                    text: "I'm so sorry! Are you all right?",
                    isCorrect: true,
                    explain: "Short and kind: you are sorry, and you care.",
                  },
                  {
                    text: "You're welcome.",
                    isCorrect: false,
                    explain: "That answers a “thank you.” You won't get one for your elbow.",
                  },
                ],
              },
            },
            {
              name: "Inside and out",
              words: `
                heart | After all those stairs, my heart was beating fast. | it sends blood around your body | tim | 心脏 | anatomical heart | Leo hết chỗ cầu thang đó, tim tôi đập thình thịch. | 爬完那么多楼梯，我的心脏跳得飞快。
                stomach | My stomach makes funny noises when I'm hungry. | the place inside you where your food goes | bụng, dạ dày | 肚子，胃 | | Khi đói, bụng tôi cứ sôi ùng ục. | 我一饿，肚子就咕咕叫。
                skin | Put some cream on your dry skin. | the thin outside of your body | da | 皮肤 | | Hãy thoa một chút kem lên chỗ da khô. | 在干燥的皮肤上抹点护肤霜。
                brain | Use your brain and think before you answer! | the part of your head that has ideas | não | 大脑，脑子 | brain | Hãy động não trước khi trả lời! | 回答之前，先动动脑子！
                bone | The dog hid a bone in the garden. | a hard part inside people and animals | xương | 骨头 | bone | Con chó giấu một khúc xương trong vườn. | 狗在花园里藏了一根骨头。
              `,
              quiz: {
                question:
                  "Before an exam, a friend says, “I have butterflies in my stomach.” What is the matter?",
                answers: [
                  {
                    text: "She is nervous.",
                    isCorrect: true,
                    explain: "Yes, it feels like little wings inside. Wish her luck!",
                  },
                  {
                    text: "She is hungry.",
                    isCorrect: false,
                    explain: "Then she would say, “I could eat a horse.” She wouldn't, of course.",
                  },
                  {
                    text: "She ate something strange.",
                    isCorrect: false,
                    explain: "Don't worry, nobody ate a butterfly. It is only a picture made of words.",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "At the doctor's",
          scene: "talk",
          lessons: [
            {
              name: "Where does it hurt?",
              page: `<h2>Three ways to say “Ouch!”</h2>
<p>Begin with one of these, and the doctor knows where to look:</p>
<ul><li><b>My … hurts:</b> My back hurts. My feet hurt.</li>
<li><b>I have a …ache:</b> I have a headache. I have a stomachache.</li>
<li><b>I have a sore …:</b> I have a sore throat. I have a sore knee.</li></ul>
<p>Only a few words go together with “ache,” such as head, tooth, ear and stomach. For everything else, say “hurts.”</p>
<p>And how do you say “ache”? Like “cake” without its first sound.</p>`,
              words: `
                hurt | My feet hurt after the long walk. | to give you pain | đau | 疼 | | Đi bộ một quãng dài xong, tôi đau cả hai bàn chân. | 走了很长的路，我的脚很疼。
                headache | The music is so loud that I have a headache. | a pain between your ears | đau đầu | 头疼 | | Nhạc to đến mức làm tôi đau đầu. | 音乐太吵了，吵得我头疼。
                cough | I cough all night, and nobody can sleep. | to push air out of your mouth with noise | ho | 咳嗽 | | Tôi ho suốt đêm, chẳng ai ngủ được. | 我整夜咳嗽，谁都睡不着。
                fever | Your face is very hot; I think you have a fever. | a body temperature that is too high | sốt | 发烧 | face with thermometer | Mặt bạn nóng quá, chắc là bạn bị sốt rồi. | 你的脸很烫，我看你是发烧了。
                sore throat | I have a sore throat, and it hurts when I speak. | pain when you eat or speak | đau họng | 嗓子疼 | | Tôi bị đau họng, cứ nói là đau. | 我嗓子疼，一说话就疼。
              `,
            },
            {
              name: "Get well soon",
              words: `
                medicine | Take this medicine with a glass of water. | something you take when you are sick | thuốc | 药 | pill | Hãy uống thuốc này với một cốc nước. | 这个药请用一杯水送服。
                rest | Stay in bed and rest until you feel better. | to do nothing until you are strong again | nghỉ ngơi | 休息 | person in bed | Hãy nằm trên giường nghỉ ngơi cho đến khi thấy khỏe hơn. | 躺在床上好好休息，等感觉好些再起来。
                appointment | I have an appointment with the dentist at ten. | a time when somebody expects you | lịch hẹn | 预约 | | Tôi có lịch hẹn với nha sĩ lúc mười giờ. | 我预约了十点看牙医。
                bandage | The nurse put a bandage on my finger. | something that covers a cut | băng, băng dán | 创可贴，绷带 | adhesive bandage | Y tá dán băng lên ngón tay tôi. | 护士在我的手指上贴了创可贴。
                prescription | You need a prescription from your doctor to buy these pills. | a doctor's note that you take to the pharmacy | đơn thuốc | 处方 | | Bạn cần có đơn thuốc của bác sĩ mới mua được loại thuốc này. | 买这种药需要医生开的处方。
              `,
              chat: [
                {
                  question: "Good morning. What brings you here today?",
                  answer: "I have a fever and a sore throat.",
                  hint: "You feel hot, and it hurts to eat.",
                  instruction: "Tell the doctor what is wrong.",
                  vi: "Hãy nói với bác sĩ bạn bị làm sao.",
                  zh: "告诉医生你哪里不舒服。",
                },
                {
                  question: "I'm sorry to hear that. When did it start?",
                  answer: "It started on Monday evening.",
                  hint: "On Monday you were fine until dinner.",
                  instruction: "Say when it started.",
                  vi: "Hãy nói bạn bị từ khi nào.",
                  zh: "说说是什么时候开始的。",
                },
                {
                  question: "It's only a cold. Rest, and drink a lot of tea. Do you have any questions?",
                  answer: "Yes. When can I go back to work?",
                  hint: "Your colleagues are waiting for you.",
                  instruction: "Ask the doctor a question.",
                  vi: "Hãy hỏi bác sĩ một câu.",
                  zh: "问医生一个问题。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "Sleep well, eat well",
      scene: "noodles",
      units: [
        {
          title: "Good night",
          scene: "saturn",
          lessons: [
            {
              name: "Time for bed",
              words: `
                alarm clock | My alarm clock rings at six, but only my neighbor wakes up. | it makes noise when you have to get up | đồng hồ báo thức | 闹钟 | alarm clock | Đồng hồ báo thức của tôi reo lúc sáu giờ, nhưng chỉ có hàng xóm thức giấc. | 我的闹钟六点响，醒来的却只有邻居。
                dream | In my dream, I could fly over the city. | a story in your head at night | giấc mơ | 梦 | | Trong giấc mơ, tôi có thể bay trên thành phố. | 在梦里，我能在城市上空飞。
                fall asleep | When I read in bed, I fall asleep after one page. | to stop being awake | ngủ thiếp đi | 睡着 | sleeping face | Đọc sách trên giường thì chỉ một trang là tôi ngủ thiếp đi. | 我在床上看书，看一页就睡着了。
                pillow | Put your head on the pillow and close your eyes. | something soft under your head | gối | 枕头 | | Hãy đặt đầu lên gối và nhắm mắt lại. | 把头靠在枕头上，闭上眼睛。
                blanket | The dog pulled the blanket off me, and I was cold. | a warm cover for a bed | cái chăn | 毯子 | | Con chó kéo mất cái chăn nên tôi bị lạnh. | 狗把我的毯子拽走了，我好冷。
              `,
              poll: {
                question: "What helps you most when you can't sleep?",
                answers: ["A good book", "Quiet music", "Counting sheep"],
              },
            },
            {
              name: "Awake at night",
              words: `
                sleepy | I'm so sleepy that I can't keep my eyes open. | wanting to go to bed | buồn ngủ | 困的 | | Tôi buồn ngủ đến mức không mở nổi mắt. | 我困得眼睛都睁不开了。
                awake | Is the baby asleep, or is she still awake? | not sleeping | còn thức | 醒着的 | | Em bé ngủ rồi hay còn thức? | 宝宝睡着了，还是还醒着？
                nap | Grandpa takes a short nap on the sofa after lunch. | a little sleep during the day | giấc ngủ ngắn | 小睡 | | Sau bữa trưa, ông ngủ một giấc ngắn trên ghế sofa. | 午饭后，爷爷会在沙发上小睡一会儿。
                yawn | When you yawn, I have to open my mouth, too! | to show with your mouth that you need sleep | ngáp | 打哈欠 | yawning face | Bạn mà ngáp là tôi cũng phải há miệng theo! | 你一打哈欠，我也得跟着张嘴！
                snore | My uncle and his dog snore louder than a train. | to make a lot of noise while sleeping | ngáy | 打呼噜 | | Chú tôi và con chó của chú ngáy to hơn cả tàu hỏa. | 我叔叔和他的狗打呼噜比火车还响。
              `,
              quiz: {
                question:
                  "It is midnight, and your neighbor's music is loud. You knock at the door. What do you say?",
                answers: [
                  {
                    text: "Could you turn the music up, please?",
                    isCorrect: false,
                    explain: "“Up” makes it louder. It will be a long night.",
                  },
                  {
                    text: "Shut up!",
                    isCorrect: false,
                    explain: "That is rude, and tomorrow you will meet on the stairs.",
                  },
                  {
                    text: "Could you turn the music down a little, please?",
                    isCorrect: true,
                    explain: "“Down” makes it quieter, and “a little” makes it easy to say yes.",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "On your plate",
          scene: "noodles",
          lessons: [
            {
              name: "Small habits",
              words: `
                meal | Breakfast is the first meal of the day, even at noon. | lunch or dinner, for example | bữa ăn | 一餐 | fork and knife with plate | Bữa sáng là bữa ăn đầu tiên trong ngày, kể cả khi đã trưa. | 早餐是一天的第一餐，哪怕已经到了中午。
                healthy | Fresh vegetables are healthy and taste good. | good for your body | tốt cho sức khỏe | 健康的 | | Rau tươi vừa ngon vừa tốt cho sức khỏe. | 新鲜蔬菜既健康又好吃。
                snack | I eat an apple as a snack between lunch and dinner. | a little food between lunch and dinner | món ăn nhẹ | 小吃，零食 | | Giữa bữa trưa và bữa tối, tôi ăn một quả táo làm món ăn nhẹ. | 午饭和晚饭之间，我吃个苹果当零食。
                habit | Drinking tea at four is an old habit of mine. | something that you do again and again | thói quen | 习惯 | | Uống trà lúc bốn giờ là thói quen lâu năm của tôi. | 四点喝茶是我多年的习惯。
                skip | Don't skip breakfast, or you'll be hungry at ten. | to leave out something that you usually do | bỏ | 跳过，不做 | | Đừng bỏ bữa sáng, không thì mười giờ bạn sẽ đói. | 别跳过早餐，不然十点你就饿了。
              `,
              talk: [
                {
                  question: "What do you usually have for breakfast?",
                  answer: "I usually have noodles and a cup of tea.",
                  hint: "I usually have … and …",
                  instruction: "Talk about your breakfast.",
                  vi: "Hãy nói về bữa sáng của bạn.",
                  zh: "谈谈你的早餐。",
                },
                {
                  question: "Which good habit would you like to start?",
                  answer: "I'd like to eat more vegetables.",
                  hint: "I'd like to … more. / I'd like to … less.",
                  instruction: "Name a good habit.",
                  vi: "Hãy kể một thói quen tốt.",
                  zh: "说一个好习惯。",
                },
                {
                  question: "And which little habit will you never give up?",
                  answer: "I'll never give up chocolate after dinner.",
                  hint: "I'll never give up …",
                  instruction: "Be honest!",
                  vi: "Hãy thành thật nhé!",
                  zh: "要说实话哦！",
                },
              ],
            },
            {
              name: "What's in it?",
              words: `
                sugar | This tea is too sweet; how much sugar is in it? | it makes cakes and candy sweet | đường | 糖 | | Trà này ngọt quá, cho bao nhiêu đường vậy? | 这茶太甜了，里面放了多少糖？
                salt | The soup has no taste; it needs a little salt. | it is in the sea and on your fries | muối | 盐 | salt | Súp nhạt quá, cần thêm một chút muối. | 汤没什么味道，得加点盐。
                fried | I put a fried egg on my rice. | cooked in hot oil | chiên, rán | 油煎的 | cooking | Tôi đặt một quả trứng chiên lên bát cơm. | 我在米饭上放了一个煎蛋。
                vegetarian | My brother is vegetarian, so we cook without meat. | eating no animals | ăn chay | 吃素的 | | Anh trai tôi ăn chay nên chúng tôi nấu món không có thịt. | 我哥哥吃素，所以我们做菜不放肉。
                allergic | I'm allergic to nuts; they make me sick. | getting sick from something that others can eat | bị dị ứng | 过敏的 | | Tôi bị dị ứng với các loại hạt, ăn vào là khó chịu. | 我对坚果过敏，一吃就不舒服。
              `,
              quiz: {
                question:
                  "You are allergic to nuts, and the cake looks wonderful. What do you ask the waiter?",
                answers: [
                  {
                    text: "Are you nuts?",
                    isCorrect: false,
                    explain: "Careful! That means “Are you crazy?”",
                  },
                  {
                    text: "Are there any nuts in this cake?",
                    isCorrect: true,
                    explain: "Clear and polite. Now the waiter can ask the cook.",
                  },
                  {
                    text: "Can I have more nuts?",
                    isCorrect: false,
                    explain: "Then you get even more of what makes you sick.",
                  },
                ],
              },
            },
          ],
        },
      ],
    },
    {
      title: "Move and smile",
      scene: "hills",
      units: [
        {
          title: "Get moving",
          scene: "hills",
          lessons: [
            {
              name: "Warm up first",
              words: `
                jump | Can you jump over this puddle without getting wet? | to push yourself up into the air | nhảy | 跳 | | Bạn nhảy qua vũng nước này mà không bị ướt được không? | 你能跳过这个水坑，不弄湿自己吗？
                exercise | I exercise every morning: I run, swim or ride my bike. | to do sports to keep your body healthy | tập thể dục | 锻炼 | | Sáng nào tôi cũng tập thể dục: chạy bộ, bơi hoặc đạp xe. | 我每天早上都锻炼：跑步、游泳或者骑车。
                breathe | Open the window and breathe the fresh air. | to take air in and let it out | hít thở | 呼吸 | | Hãy mở cửa sổ và hít thở không khí trong lành. | 打开窗户，呼吸一下新鲜空气。
                stretch | Cats always stretch their legs when they wake up. | to make your arms and legs long | duỗi, vươn | 伸展，伸 | | Mèo lúc nào cũng duỗi chân khi thức dậy. | 猫睡醒后总要伸伸腿。
                sweat | It was so hot that we began to sweat. | to lose water through your skin | đổ mồ hôi | 出汗 | sweat droplets | Trời nóng đến mức chúng tôi bắt đầu đổ mồ hôi. | 天太热了，我们都开始出汗了。
              `,
              poll: {
                question: "Which exercise is the hardest?",
                answers: ["Running up a hill", "Standing on one leg", "Getting off the sofa"],
              },
            },
            {
              name: "Win or lose",
              words: `
                team | Our team has ten players and one dog. | a group that plays together | đội | 队 | | Đội chúng tôi có mười cầu thủ và một chú chó. | 我们队有十名球员和一条狗。
                win | If we win this game, we'll get the gold cup. | to be better than the others in a game | thắng | 赢 | trophy | Nếu thắng trận này, chúng ta sẽ được cúp vàng. | 赢了这场比赛，我们就能拿到金杯。
                lose | We lose every game, but our songs are the best. | to finish behind the others | thua | 输 | | Trận nào chúng tôi cũng thua, nhưng bài hát của chúng tôi thì hay nhất. | 我们每场都输，但我们的歌最好听。
                score | She can score a goal from the middle of the field. | to get a goal or a point | ghi bàn | 进球，得分 | goal net | Cô ấy có thể ghi bàn từ giữa sân. | 她能从中场进球得分。
                coach | The coach shows the players how to run faster. | the teacher of people who play sports | huấn luyện viên | 教练 | | Huấn luyện viên chỉ cho các cầu thủ cách chạy nhanh hơn. | 教练教球员们怎样跑得更快。
              `,
              quiz: {
                question: "Your friend's team has just lost an exciting game. What do you say to her?",
                answers: [
                  {
                    text: "Good game! You played really well.",
                    isCorrect: true,
                    explain: "“Good game!” is right for everybody, whatever the score.",
                  },
                  {
                    text: "Congratulations!",
                    isCorrect: false,
                    explain: "Keep that for the day when she wins.",
                  },
                  {
                    text: "Better luck last time!",
                    isCorrect: false,
                    explain: "People say “Better luck next time.” Last time is over.",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "How do you feel?",
          scene: "vinyl",
          lessons: [
            {
              name: "Good days, bad days",
              page: `<h2>Bored or boring?</h2>
<p>Two small endings make a big difference:</p>
<ul><li><b>-ed</b> says how you feel: I'm bored.</li>
<li><b>-ing</b> says what makes you feel that way: This movie is boring.</li></ul>
<p>So be careful: “I'm boring” means that other people fall asleep when you talk!</p>
<p>It is the same with “tired” and “tiring,” “excited” and “exciting,” “interested” and “interesting.”</p>`,
              words: `
                angry | She was angry because somebody ate her sandwich. | wanting to shout at somebody | tức giận | 生气的 | angry face | Cô ấy tức giận vì có người ăn mất bánh sandwich của mình. | 有人吃了她的三明治，她很生气。
                proud | You finished the whole race; you can be proud of yourself. | happy about something that you did well | tự hào | 自豪的 | | Bạn đã chạy hết cả chặng đua, bạn có thể tự hào về mình. | 你跑完了全程，可以为自己感到自豪。
                bored | There was nothing to do, and the children were bored. | feeling that time goes too slowly | chán | 无聊的 | | Chẳng có gì để làm nên bọn trẻ thấy chán. | 没事可做，孩子们觉得很无聊。
                worried | Don't be worried about the exam: you know everything! | thinking that something bad may happen | lo lắng | 担心的 | worried face | Đừng lo lắng về kỳ thi, bạn biết hết rồi mà! | 别担心考试，你什么都会！
                lonely | He felt lonely in the new city, without any friends. | sad because nobody is with you | cô đơn | 孤独的 | | Không có bạn bè, anh ấy thấy cô đơn ở thành phố mới. | 他在新城市里没有朋友，觉得很孤独。
              `,
            },
            {
              name: "Feel better",
              words: `
                laugh | Her stories are so funny that I laugh until I cry. | to make a happy noise | cười | 大笑 | face with tears of joy | Chuyện cô ấy kể hài đến mức tôi cười chảy cả nước mắt. | 她讲的故事太好笑了，我笑得眼泪都出来了。
                relax | On vacation, we relax on the beach and do nothing. | to rest and enjoy doing nothing | thư giãn | 放松 | beach with umbrella | Đi nghỉ, chúng tôi thư giãn trên bãi biển và chẳng làm gì cả. | 度假时，我们在海滩上放松，什么也不做。
                hug | Come here! You need a big hug. | what friends give each other with their arms | cái ôm | 拥抱 | people hugging | Lại đây! Bạn cần một cái ôm thật chặt. | 过来！你需要一个大大的拥抱。
                calm down | He shouted for ten minutes before he began to calm down. | to stop being angry or afraid | bình tĩnh lại | 冷静下来 | | Anh ấy la hét mười phút rồi mới bắt đầu bình tĩnh lại. | 他嚷了十分钟才开始冷静下来。
                cheer up | These flowers will cheer up your sick friend. | to make a sad person happier | làm (ai) vui lên | 让（人）高兴起来 | | Những bông hoa này sẽ làm người bạn đang ốm của bạn vui lên. | 这些花会让你生病的朋友高兴起来。
              `,
              quiz: {
                question: "A friend looks sad, and you don't know why. What do you say?",
                answers: [
                  {
                    text: "What's your problem?",
                    isCorrect: false,
                    explain: "In English, this often sounds angry, as if your friend did something wrong.",
                  },
                  {
                    text: "Stop being sad!",
                    isCorrect: false,
                    explain: "You mean well, but feelings don't follow orders.",
                  },
                  {
                    text: "Do you want to talk about it?",
                    isCorrect: true,
                    explain: "You open the door, and your friend decides whether to come in.",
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
