import type { CourseContent } from "./CourseContent";

export const aroundTown: CourseContent = {
  id: 106,
  title: "Around town",
  description: "Find your way, the right size and a good haircut.",
  scene: "map",
  level: "2",
  englishLevel: "A2",
  tags: ["Shopping", "Everyday life"],
  outcome: [
    "Ask for directions and follow them",
    "Buy clothes that fit, and return the ones that don't",
    "Send a package and get the haircut you want",
  ],
  outcomeVi: [
    "Hỏi đường và đi theo chỉ dẫn",
    "Mua quần áo vừa người và trả lại món không vừa",
    "Gửi bưu kiện và có được kiểu tóc như ý",
  ],
  publishedAt: "2025-05-12T08:00:00.000Z",
  groups: [
    {
      title: "Into town",
      scene: "city",
      units: [
        {
          title: "Finding your way",
          scene: "map",
          lessons: [
            {
              name: "Where is it?",
              words: `
                near | The beach is near the hotel, just five minutes on foot. | not far from | gần | 在……附近 | | Bãi biển ở gần khách sạn, đi bộ chỉ mất năm phút. | 海滩就在酒店附近，走路只要五分钟。
                behind | The cat is hiding behind the curtain again. | at the back of | phía sau | 在……后面 | | Con mèo lại trốn phía sau tấm rèm rồi. | 猫又躲到窗帘后面去了。
                between | I sat between my two brothers, one on each side. | with one thing on each side | ở giữa | 在……之间 | | Tôi ngồi ở giữa hai anh trai, mỗi bên một người. | 我坐在两个哥哥之间，左右各一个。
                in front of | You're standing in front of the TV; I can't see anything! | on the side where the face or door is | phía trước | 在……前面 | | Bạn đang đứng ngay phía trước ti vi, tôi chẳng thấy gì cả! | 你站在电视前面，我什么都看不见！
                across from | She sits across from me, on the other side of the table. | on the opposite side of a street or table | đối diện | 在……对面 | | Cô ấy ngồi đối diện tôi, ở phía bên kia bàn. | 她坐在我对面，就在桌子的另一边。
              `,
              quiz: {
                question:
                  "A tourist is looking for the bakery. It is on the other side of the street. What do you say?",
                answers: [
                  {
                    text: "It's right behind you.",
                    isCorrect: false,
                    explain: "“Behind you” is at her back. She would walk the wrong way.",
                  },
                  {
                    text: "It's right across the street.",
                    isCorrect: true,
                    explain: "“Across the street” is on the other side, and “right” makes it exact.",
                  },
                  {
                    text: "It's a cross street.",
                    isCorrect: false,
                    explain: "A cross street is a street that meets yours. It sells no bread.",
                  },
                ],
              },
            },
            {
              name: "Ask for directions",
              page: `<h2>Ask softly</h2>
<p>“Where is the station?” is correct, but a little short for a stranger. These openings sound kinder:</p>
<ul><li><b>Excuse me, could you tell me</b> where the station is?</li>
<li><b>Do you know</b> where I can buy a ticket?</li>
<li><b>Excuse me, I'm looking for</b> the post office.</li></ul>
<p>Look at the first one again: inside the longer question, “is” moves to the end.</p>`,
              words: `
                turn | Go straight, and then turn right at the bank. | to change direction | rẽ | 转，转弯 | | Đi thẳng, đến ngân hàng thì rẽ phải. | 一直往前走，到银行右转。
                cross | Look left and right before you cross the street. | to go to the other side | băng qua | 过（马路），穿过 | | Hãy nhìn trái nhìn phải trước khi băng qua đường. | 过马路前，先看看左右两边。
                traffic light | The traffic light is red, so we have to wait. | a lamp that tells cars to stop or go | đèn giao thông | 红绿灯 | | Đèn giao thông đang đỏ nên chúng ta phải chờ. | 红绿灯现在是红灯，我们得等一等。
                past | We drove past our street and had to go back. | up to a place and then farther | qua, quá | 经过，过了 | | Chúng tôi lái xe đi quá con phố nhà mình nên phải quay lại. | 我们把车开过了自家那条街，只好掉头回去。
                block | Walk one block to the next street, then turn left. | the part of a street between two corners | dãy phố | 街区 | | Đi hết một dãy phố, đến con đường kế tiếp thì rẽ trái. | 走过一个街区，到下一条街左转。
              `,
            },
          ],
        },
        {
          title: "All kinds of stores",
          scene: "market",
          lessons: [
            {
              name: "Which store?",
              words: `
                supermarket | We buy most of our food at the supermarket. | a large store where people get their food | siêu thị | 超市 | | Chúng tôi mua phần lớn đồ ăn ở siêu thị. | 我们大部分食物都在超市买。
                pharmacy | Ask at the pharmacy for something for your cough. | a store that sells medicine | hiệu thuốc | 药店 | | Bạn ra hiệu thuốc hỏi mua thuốc ho đi. | 去药店问问有没有治咳嗽的药。
                bakery | The whole street smells of bread from the bakery. | a place where cakes and rolls are made | tiệm bánh | 面包店 | | Cả con phố thơm mùi bánh mì từ tiệm bánh. | 整条街都飘着面包店的面包香。
                bookstore | I went to the bookstore for one novel and bought five. | a store for people who like to read | hiệu sách | 书店 | | Tôi vào hiệu sách định mua một cuốn tiểu thuyết mà lại mua tận năm cuốn. | 我去书店想买一本小说，结果买了五本。
                department store | This department store sells shoes, lamps and perfume on six floors. | a place with many floors that sells almost everything | cửa hàng bách hóa | 百货商店 | department store | Cửa hàng bách hóa này có sáu tầng, bán giày, đèn và nước hoa. | 这家百货商店有六层，卖鞋子、灯具和香水。
              `,
              quiz: {
                question: "You want to buy a novel for a long train ride. Where do you go?",
                answers: [
                  {
                    text: "To the library",
                    isCorrect: false,
                    explain: "A library lends books. You would have to bring the novel back.",
                  },
                  {
                    text: "To the stationery store",
                    isCorrect: false,
                    explain: "It has pens and paper. You would have to write the novel yourself.",
                  },
                  {
                    text: "To the bookstore",
                    isCorrect: true,
                    explain: "A bookstore sells books, so the novel is yours.",
                  },
                ],
              },
            },
            {
              name: "Just looking",
              words: `
                sell | Do you sell umbrellas? It's starting to rain! | to give something to somebody for money | bán | 卖 | | Ở đây có bán ô không? Trời bắt đầu mưa rồi! | 你们卖雨伞吗？开始下雨了！
                stand in line | People stand in line for an hour for this ice cream. | to wait behind others until it is your turn | xếp hàng | 排队 | | Người ta xếp hàng cả tiếng đồng hồ để mua kem này. | 为了买这种冰淇淋，大家要排队等一个小时。
                just looking | No, thank you, I'm just looking. | seeing what there is, but not buying yet | chỉ xem thôi | 随便看看 | | Không, cảm ơn, tôi chỉ xem thôi. | 不用了，谢谢，我随便看看。
                customer | The first customer was waiting before the store opened. | a person who buys something | khách hàng | 顾客 | | Khách hàng đầu tiên đã đợi từ trước khi cửa hàng mở cửa. | 店还没开门，第一位顾客就在等了。
                sold out | The tickets were sold out after ten minutes. | with nothing left to buy | bán hết | 卖光的 | | Vé đã bán hết chỉ sau mười phút. | 票十分钟就卖光了。
              `,
              chat: [
                {
                  question: "Hi there! Can I help you find something?",
                  answer: "No, thank you. I'm just looking.",
                  hint: "You only want to see what they have.",
                  instruction: "Answer the salesperson.",
                  vi: "Hãy trả lời người bán hàng.",
                  zh: "回答店员。",
                },
                {
                  question: "Of course, take your time. All umbrellas are half price today.",
                  answer: "Oh, that's great! Do you have a blue one?",
                  hint: "Blue is your favorite color. Ask for it.",
                  instruction: "Show that you are interested.",
                  vi: "Hãy tỏ ra quan tâm.",
                  zh: "表示你感兴趣。",
                },
                {
                  question: "I'm sorry, blue is sold out. But a yellow one is like a little sun!",
                  answer: "You're right. I'll take a yellow one, please.",
                  hint: "You like the idea of a little sun.",
                  instruction: "Make up your mind.",
                  vi: "Hãy quyết định.",
                  zh: "做个决定。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "Clothes and money",
      scene: "market",
      units: [
        {
          title: "Something to wear",
          scene: "rain",
          lessons: [
            {
              name: "Does it fit?",
              words: `
                size | These shoes are too small; do you have a bigger size? | how big or small something is | cỡ | 尺码 | | Đôi giày này nhỏ quá, có cỡ lớn hơn không ạ? | 这双鞋太小了，有大一点的尺码吗？
                fit | My old jeans don't fit me anymore. | to be neither too big nor too small | vừa | 合身 | | Chiếc quần jean cũ không còn vừa với tôi nữa. | 我的旧牛仔裤已经不合身了。
                try on | You should try on both shoes before you buy them. | to wear something for a minute before buying it | mặc thử, đi thử | 试穿 | | Bạn nên đi thử cả hai chiếc giày trước khi mua. | 买鞋之前，两只都应该试穿一下。
                tight | This shirt is so tight that I can hardly breathe. | very close to the body | chật | 紧的 | | Chiếc áo này chật đến mức tôi gần như không thở nổi. | 这件衬衫紧得我几乎喘不过气。
                fitting room | You can change in the fitting room, behind the curtain. | a small place in a store for changing clothes | phòng thử đồ | 试衣间 | | Bạn có thể thay đồ trong phòng thử đồ, sau tấm rèm kia. | 你可以去帘子后面的试衣间换。
              `,
              quiz: {
                question:
                  "Your friend tries on a green jacket. It is the right size, but blue looks better on her. What do you say?",
                answers: [
                  {
                    text: "It fits you well, but try the blue one, too.",
                    isCorrect: true,
                    explain: "“Fit” is about the size. You say what is good, and then you have an idea.",
                  },
                  {
                    text: "It doesn't fit you.",
                    isCorrect: false,
                    explain: "“Fit” is only about the size, and the size is right.",
                  },
                  {
                    text: "You look terrible!",
                    isCorrect: false,
                    explain: "Ouch! Talk about the jacket, not about your friend.",
                  },
                ],
              },
            },
            {
              name: "Dressed for the cold",
              words: `
                jacket | My jacket has six pockets, and I never find my keys. | a short coat | áo khoác ngắn | 夹克 | | Áo khoác của tôi có sáu túi, thế mà tôi chẳng bao giờ tìm thấy chìa khóa. | 我的夹克有六个口袋，可我总是找不到钥匙。
                sweater | Grandma knitted me a sweater with one sleeve too long. | a warm top that you pull over your head | áo len | 毛衣 | | Bà đan cho tôi một chiếc áo len có một bên tay hơi dài. | 奶奶给我织了件毛衣，有一只袖子长了点。
                boots | Put on your boots; the snow is deep. | strong, high shoes | giày bốt | 靴子 | hiking boot | Đi giày bốt vào nhé, tuyết dày lắm. | 穿上靴子吧，雪很深。
                gloves | My fingers are warm because I'm wearing gloves. | clothes for your hands | găng tay | 手套 | gloves | Các ngón tay tôi ấm vì tôi đang đeo găng tay. | 我戴着手套，手指很暖和。
                scarf | She wears a long red scarf around her neck. | a cloth that keeps your throat warm | khăn quàng cổ | 围巾 | scarf | Cô ấy quàng một chiếc khăn đỏ dài quanh cổ. | 她脖子上围着一条长长的红围巾。
              `,
              poll: {
                question: "It is cold outside, and you can take only one thing. Which one?",
                answers: ["A scarf", "Gloves", "A cup of hot tea"],
              },
            },
          ],
        },
        {
          title: "Your money",
          scene: "market",
          lessons: [
            {
              name: "Cash or card?",
              words: `
                expensive | I don't have enough money for this lamp; it's too expensive. | costing a lot of money | đắt | 贵的 | | Tôi không đủ tiền mua chiếc đèn này, nó đắt quá. | 我的钱不够买这盏灯，太贵了。
                spend | Don't spend all your money on the first day! | to use money to buy things | tiêu, chi tiêu | 花（钱） | money with wings | Đừng tiêu hết tiền ngay ngày đầu tiên! | 别第一天就把钱花光！
                save | We save a little every month to buy a sofa. | to keep money for later | tiết kiệm | 存（钱） | | Tháng nào chúng tôi cũng tiết kiệm một chút để mua ghế sofa. | 我们每个月存一点钱，准备买张沙发。
                cash | This little store takes only cash, no cards. | coins and paper money | tiền mặt | 现金 | dollar banknote | Cửa hàng nhỏ này chỉ nhận tiền mặt, không nhận thẻ. | 这家小店只收现金，不能刷卡。
                wallet | Somebody found my wallet, and all my cards were still inside! | a small, flat case that you carry your money in | ví | 钱包 | | Có người nhặt được ví của tôi, thẻ vẫn còn nguyên bên trong! | 有人捡到了我的钱包，卡都还在里面！
              `,
              quiz: {
                question:
                  "You buy a bottle of water, but you have no coins or bills with you. What do you ask?",
                answers: [
                  {
                    text: "Can I pay by hand?",
                    isCorrect: false,
                    explain: "“By hand” is how you wash a sweater, not how you pay.",
                  },
                  {
                    text: "Can I pay by card?",
                    isCorrect: true,
                    explain: "“By card” and “in cash” are the two usual ways to pay.",
                  },
                  {
                    text: "Is the water free?",
                    isCorrect: false,
                    explain: "Nice try! “Free” means that you pay nothing at all.",
                  },
                ],
              },
            },
            {
              name: "Bring it back",
              words: `
                return | I want to return these headphones and get my money back. | to take something back to the store | trả lại | 退，退货 | | Tôi muốn trả lại tai nghe này và lấy lại tiền. | 我想退掉这副耳机，把钱拿回来。
                on sale | These shoes are on sale: you pay only half. | costing less than usual | đang giảm giá | 打折 | | Đôi giày này đang giảm giá, bạn chỉ phải trả một nửa. | 这双鞋在打折，你只要付一半的钱。
                receipt | Keep the receipt, because it shows what you paid. | the paper that you get after paying | hóa đơn | 小票，收据 | receipt | Hãy giữ hóa đơn, vì trên đó ghi số tiền bạn đã trả. | 留好小票，上面写着你付了多少钱。
                exchange | Could I exchange this shirt for a larger one? | to give something back and get another thing | đổi | 换，调换 | | Tôi có thể đổi chiếc áo này lấy cái lớn hơn không? | 我可以把这件衬衫换成大一号的吗？
                refund | The concert was canceled, so everybody got a refund. | money that you get back | tiền hoàn lại | 退款 | | Buổi hòa nhạc bị hủy nên ai cũng được hoàn tiền. | 音乐会取消了，大家都拿到了退款。
              `,
              chat: [
                {
                  question: "Good morning. What can I do for you?",
                  answer: "Good morning. I'd like to return this lamp.",
                  hint: "You don't want to keep the lamp.",
                  instruction: "Say what you would like to do.",
                  vi: "Hãy nói bạn muốn làm gì.",
                  zh: "说说你想做什么。",
                },
                {
                  question: "I see. What is wrong with it?",
                  answer: "It goes on and off by itself.",
                  hint: "On, off, on, off … and nobody touches it.",
                  instruction: "Explain the problem.",
                  vi: "Hãy giải thích vấn đề.",
                  zh: "说明问题。",
                },
                {
                  question: "Some people would call that a party! Do you have the receipt?",
                  answer: "Yes, here it is. I'd like a refund, please.",
                  hint: "Show the receipt, and ask for your money.",
                  instruction: "Ask politely for what you want.",
                  vi: "Hãy lịch sự nói điều bạn muốn.",
                  zh: "礼貌地提出你的要求。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "Things to do",
      scene: "talk",
      units: [
        {
          title: "At the post office",
          scene: "plane",
          lessons: [
            {
              name: "Send a package",
              words: `
                send | I send my grandmother a postcard from every trip. | to make something go to another person | gửi | 寄 | | Chuyến đi nào tôi cũng gửi bưu thiếp về cho bà. | 每次旅行，我都给奶奶寄一张明信片。
                letter | She wrote him a long letter by hand. | a message on paper | bức thư | 信 | | Cô ấy viết tay cho anh một bức thư dài. | 她亲手给他写了一封长信。
                envelope | Put the letter in an envelope and close it. | the paper cover that a letter travels in | phong bì | 信封 | envelope | Hãy cho lá thư vào phong bì rồi dán lại. | 把信装进信封，然后封好。
                stamp | Put a stamp in the top right corner of the envelope. | a little picture that you stick on an envelope | tem | 邮票 | | Hãy dán tem vào góc trên bên phải của phong bì. | 在信封的右上角贴一张邮票。
                package | The package was heavy: ten jars of jam from Grandma! | a box that comes by mail | gói hàng, bưu kiện | 包裹 | package | Gói hàng nặng thật: mười lọ mứt của bà gửi! | 包裹好重：奶奶寄来了十瓶果酱！
              `,
              quiz: {
                question: "You are sending four old teacups to a friend. What do you write on the box?",
                answers: [
                  {
                    text: "Fragile",
                    isCorrect: true,
                    explain: "“Fragile” means that something breaks easily. It asks for careful hands.",
                  },
                  {
                    text: "Heavy",
                    isCorrect: false,
                    explain: "That only tells people to use both hands.",
                  },
                  {
                    text: "Broken",
                    isCorrect: false,
                    explain: "Not yet, we hope! That is what you want to avoid.",
                  },
                ],
              },
            },
            {
              name: "Has it come yet?",
              page: `<h2>Words that don't like numbers</h2>
<p>You can count letters: one letter, two letters. But English does not count <b>mail</b>, <b>money</b> or <b>cash</b>. They stand without “a” and without “-s”:</p>
<ul><li>Is there any mail for me?</li>
<li>How much money do we need?</li>
<li>I have some cash, but not much.</li></ul>
<p>And hair? On your head it is “hair.” In your soup it is “a hair.”</p>`,
              words: `
                doorbell | When the doorbell rings, my dog thinks it's for him. | a button that says somebody is outside | chuông cửa | 门铃 | | Hễ chuông cửa reo là con chó nhà tôi tưởng có khách của nó. | 门铃一响，我家的狗就以为是来找它的。
                mail | The mail came late today: two letters and a magazine. | everything that the post office brings | thư từ | 邮件 | | Hôm nay thư từ đến muộn: hai bức thư và một tờ tạp chí. | 今天的邮件来得晚：两封信和一本杂志。
                mailbox | A snail lives in our mailbox and eats our letters. | the place where your letters wait for you | hộp thư | 信箱 | closed mailbox with raised flag | Có một con ốc sên sống trong hộp thư nhà tôi và ăn hết thư. | 我们家信箱里住着一只蜗牛，专吃我们的信。
                sign | Please sign here; you can use my pen. | to write your name on a paper | ký tên | 签名 | writing hand | Vui lòng ký tên vào đây, bạn có thể dùng bút của tôi. | 请在这里签名，可以用我的笔。
                deliver | They can deliver the sofa to your door on Friday. | to bring something to somebody's home | giao, giao hàng | 送（货） | delivery truck | Họ có thể giao ghế sofa đến tận nhà bạn vào thứ Sáu. | 他们星期五可以把沙发送到你家门口。
              `,
            },
          ],
        },
        {
          title: "At the hairdresser's",
          scene: "talk",
          lessons: [
            {
              name: "A new haircut",
              words: `
                haircut | You look great! Did you get a haircut? | what you ask for when your hair is too long | việc cắt tóc, kiểu tóc | 理发，发型 | person getting haircut | Trông bạn tuyệt quá! Bạn mới cắt tóc à? | 你看起来真精神！刚理发了吗？
                mirror | Look in the mirror: there is soap on your nose! | a glass in which you can see yourself | gương | 镜子 | mirror | Soi gương đi, mũi bạn dính xà phòng kìa! | 照照镜子，你鼻子上有肥皂！
                hairdresser | My hairdresser cuts well and talks even better. | a person who makes your hair look good | thợ làm tóc | 理发师 | | Thợ làm tóc của tôi cắt đẹp, mà nói chuyện còn hay hơn. | 我的理发师剪得好，聊得更好。
                scissors | Be careful with the scissors; they are very sharp. | a tool that cuts paper, cloth or hair | cái kéo | 剪刀 | scissors | Cẩn thận với cái kéo nhé, nó sắc lắm. | 小心这把剪刀，它很锋利。
                comb | This comb has lost three teeth in my thick hair. | a flat thing with teeth that can't bite | cái lược | 梳子 | hair pick | Tóc tôi dày đến mức cái lược này gãy mất ba răng. | 我的头发太厚，这把梳子断了三个齿。
              `,
              quiz: {
                question:
                  "You come back from the hairdresser's, and a friend says, “You look different!” What do you answer?",
                answers: [
                  {
                    text: "I cut my hair.",
                    isCorrect: false,
                    explain: "That means that you did it yourself. How brave!",
                  },
                  {
                    text: "I cut my hairdresser.",
                    isCorrect: false,
                    explain: "Ouch! Please cut hair, not people.",
                  },
                  {
                    text: "I got my hair cut.",
                    isCorrect: true,
                    explain: "“I got my hair cut” means that somebody did it for you.",
                  },
                ],
              },
            },
            {
              name: "Short, long or curly?",
              words: `
                curly | My hair is straight, but my sister's is curly. | growing in little rings | xoăn | 卷曲的 | person curly hair | Tóc tôi thẳng, còn tóc chị tôi thì xoăn. | 我的头发是直的，我姐姐的是卷曲的。
                beard | His long beard sometimes gets into his soup. | hair on the chin and cheeks | râu | 胡子 | man beard | Bộ râu dài của ông ấy thỉnh thoảng lại chấm vào bát súp. | 他的长胡子有时会掉进汤里。
                shave | Dad has to shave every morning, or his face scratches. | to take off hair with a razor | cạo râu | 刮胡子 | razor | Sáng nào bố cũng phải cạo râu, không thì mặt bố ram ráp. | 爸爸每天早上都得刮胡子，不然脸会扎人。
                dye | She wants to dye her hair blue for the summer. | to give something a new color | nhuộm | 染 | | Cô ấy muốn nhuộm tóc xanh dương để đón hè. | 她想把头发染成蓝色过夏天。
                trim | Please trim it just a little; I like it long. | to cut off only the ends | tỉa | 修剪 | | Chỉ tỉa một chút thôi nhé, tôi thích để tóc dài. | 请稍微修剪一下就好，我喜欢留长发。
              `,
              talk: [
                {
                  question: "How often do you get your hair cut?",
                  answer: "I get a haircut every six weeks.",
                  hint: "Every … weeks. / Only when I can't see anymore.",
                  instruction: "Say how often.",
                  vi: "Hãy nói bao lâu một lần.",
                  zh: "说说多久一次。",
                },
                {
                  question: "What do you talk about with your hairdresser?",
                  answer: "We talk about movies and about our cats.",
                  hint: "We talk about … / I like to be quiet and …",
                  instruction: "Say what you talk about.",
                  vi: "Hãy nói hai người thường trò chuyện về gì.",
                  zh: "说说你们平时聊些什么。",
                },
                {
                  question: "Would you like to try something new with your hair?",
                  answer: "Yes, I'd like to have short, curly hair.",
                  hint: "Yes, I'd like … / No, I like it the way it is.",
                  instruction: "Describe the hair you would like.",
                  vi: "Hãy tả mái tóc bạn muốn có.",
                  zh: "描述你想要的发型。",
                },
              ],
            },
          ],
        },
      ],
    },
  ],
};
