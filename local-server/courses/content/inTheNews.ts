import type { CourseContent } from "./CourseContent";

export const inTheNews: CourseContent = {
  id: 111,
  title: "In the news",
  description:
    "Headlines, storms, robots and records: understand the news, and talk about it over breakfast.",
  scene: "television",
  level: "4",
  englishLevel: "B2",
  tags: ["Science", "Society"],
  outcome: [
    "Tell facts from rumors",
    "Follow reports about the weather, inventions, cities and sports",
    "Talk about numbers without getting lost",
  ],
  outcomeVi: [
    "Phân biệt sự thật với tin đồn",
    "Theo dõi các bản tin về thời tiết, phát minh, thành phố và thể thao",
    "Nói về các con số mà không bị rối",
  ],
  publishedAt: "2025-10-06T08:00:00.000Z",
  groups: [
    {
      title: "What's happening?",
      scene: "books",
      units: [
        {
          title: "Behind the headlines",
          scene: "books",
          lessons: [
            {
              name: "How a story gets out",
              words: `
                headline | I only read the headline, not the article below it. | the big words above a news story | tít báo, tiêu đề | 标题 | | Tôi chỉ đọc tít báo chứ không đọc bài ở dưới. | 我只看了标题，没看下面的文章。
                source | A good reporter never trusts only one source. | where a piece of information comes from | nguồn tin | 消息来源 | | Phóng viên giỏi không bao giờ chỉ tin một nguồn tin. | 好记者从不只相信一个消息来源。
                journalist | The journalist asked the mayor six difficult questions. | a person who finds and reports the news | nhà báo | 记者 | | Nhà báo đã hỏi thị trưởng sáu câu hỏi khó. | 记者向市长提了六个难题。
                cover | Local papers cover small events that nobody else writes about. | to report on something that happens | đưa tin về | 报道 | | Báo địa phương đưa tin về những sự kiện nhỏ mà không ai khác viết. | 地方报纸会报道别人都不写的小事。
                broadcast | Millions of people watched the live broadcast of the final. | a program on TV or radio | buổi phát sóng, chương trình phát sóng | 播出的节目，转播 | | Hàng triệu người đã xem buổi phát sóng trực tiếp trận chung kết. | 数百万人观看了决赛的现场转播。
              `,
              quiz: {
                question: "A headline says: “Lost Cat Walks Home.” When did the cat walk home?",
                answers: [
                  {
                    text: "It does that every day",
                    isCorrect: false,
                    explain: "Then it would be a habit, not news.",
                  },
                  {
                    text: "A short time ago",
                    isCorrect: true,
                    explain: "Right! Headlines use the present for the past: it sounds fresher.",
                  },
                  {
                    text: "It is still on its way",
                    isCorrect: false,
                    explain: "For the future, headlines like “to”: “Lost Cat to Walk Home.”",
                  },
                ],
              },
            },
            {
              name: "True or not?",
              page: `<h2>How sure are they?</h2>
<p>Careful journalists show how much they know. Watch for these little signals:</p>
<ul><li><b>According to</b> the museum, the painting is real: one source says so.</li>
<li>The bridge <b>is said to</b> be the oldest in town: many people say so.</li>
<li>The singer <b>reportedly</b> owns forty hats: the paper heard it, but didn't count them.</li></ul>
<p>No signal at all? Then the paper itself promises that it's true.</p>`,
              words: `
                evidence | The chocolate on his chin was a clear piece of evidence. | something that shows what really happened | bằng chứng | 证据 | | Vết sô-cô-la trên cằm cậu bé là một bằng chứng rõ ràng. | 他下巴上的巧克力，就是一条明显的证据。
                rumor | Nobody knows who started the rumor about free pizza. | a story that people tell but nobody has checked | tin đồn | 传言 | | Không ai biết ai đã tung tin đồn về pizza miễn phí. | 谁也不知道，有免费比萨的传言是谁先传出来的。
                claim | Some ads claim that you can learn English overnight. | to say that something is true, without showing it | khẳng định, quả quyết | 声称 | | Một số quảng cáo khẳng định bạn có thể học tiếng Anh chỉ sau một đêm. | 有些广告声称，一夜之间就能学会英语。
                misleading | The photo is misleading: the “lake” is only a puddle. | giving people the wrong idea | gây hiểu lầm | 误导人的 | | Bức ảnh gây hiểu lầm: “cái hồ” chỉ là một vũng nước. | 这张照片会误导人：“湖”其实只是一个水坑。
                verify | Call the museum to verify the date before you print it. | to make sure that something is right | xác minh, kiểm tra lại | 核实 | | Hãy gọi cho bảo tàng để xác minh ngày tháng trước khi in. | 付印之前，先打电话给博物馆核实日期。
              `,
            },
          ],
        },
        {
          title: "Weather and climate",
          scene: "rain",
          lessons: [
            {
              name: "Storm on the way",
              words: `
                forecast | The forecast promised sunshine, so I left my umbrella at home. | what experts think the weather will be | dự báo thời tiết | 天气预报 | | Dự báo thời tiết hứa có nắng nên tôi để ô ở nhà. | 天气预报说是晴天，我就把伞留在了家里。
                flood | After a week of rain, the flood reached our front door. | water covering land that is usually dry | lũ lụt | 洪水 | | Sau một tuần mưa, nước lũ đã dâng đến cửa nhà chúng tôi. | 下了一个星期的雨，洪水涨到了我们家门口。
                drought | After six months without rain, the drought finally ended. | a long time when the land gets no water | hạn hán | 干旱 | | Sau sáu tháng không mưa, đợt hạn hán cuối cùng cũng chấm dứt. | 六个月没下雨之后，干旱终于结束了。
                heat wave | During the heat wave, even the candles became soft. | several unusually hot days, one after another | đợt nắng nóng | 热浪 | | Trong đợt nắng nóng, đến nến cũng mềm ra. | 热浪来袭的那几天，连蜡烛都变软了。
                warn | Sirens warn people when a big storm is near. | to tell somebody about a danger | cảnh báo | 警告 | warning | Còi báo động cảnh báo mọi người khi bão lớn đến gần. | 大风暴临近时，警报声会警告人们。
              `,
              quiz: {
                question:
                  "The forecast gives a 30 percent chance of rain for your town. What does that mean?",
                answers: [
                  {
                    text: "It will rain for 30 percent of the day",
                    isCorrect: false,
                    explain: "The number doesn't say how long it rains, only how likely it is.",
                  },
                  {
                    text: "It will rain a little",
                    isCorrect: false,
                    explain: "A small number can still bring a big storm!",
                  },
                  {
                    text: "On ten days like this one, it rains on about three",
                    isCorrect: true,
                    explain: "Right! On the other seven, you carry your umbrella for nothing.",
                  },
                ],
              },
            },
            {
              name: "A changing world",
              words: `
                climate | Bananas need a warm and wet climate to grow well. | the usual weather of a place over many years | khí hậu | 气候 | | Chuối cần khí hậu ấm và ẩm để phát triển tốt. | 香蕉需要温暖湿润的气候才能长得好。
                glacier | Snow fell here for centuries and slowly became a glacier. | a river of ice that moves very slowly | sông băng | 冰川 | | Tuyết rơi ở đây hàng thế kỷ và dần dần thành một sông băng. | 几百年的雪落在这里，慢慢变成了冰川。
                emissions | Electric buses help to cut emissions in the city center. | gases that engines and factories send into the air | khí thải | 排放的废气 | | Xe buýt điện giúp giảm khí thải ở trung tâm thành phố. | 电动公交车有助于减少市中心排放的废气。
                renewable | Wind is renewable: we use it, and it blows again. | coming from something that never runs out | tái tạo | 可再生的 | | Gió là năng lượng tái tạo: ta dùng rồi gió lại thổi. | 风是可再生的：用过了，它还会再吹。
                adapt | Plants in the desert had to adapt to very little rain. | to change so that you fit a new situation | thích nghi | 适应 | | Cây cối ở sa mạc đã phải thích nghi với lượng mưa rất ít. | 沙漠里的植物必须适应极少的雨水。
              `,
              talk: [
                {
                  question: "What is the weather usually like where you live?",
                  answer: "We have a dry season and a rainy season. It's hot all year.",
                  hint: "It's usually … / We have …",
                  instruction: "Describe the climate where you live.",
                  vi: "Hãy tả khí hậu nơi bạn sống.",
                  zh: "说说你住的地方的气候。",
                },
                {
                  question: "Has the weather changed since you were a child?",
                  answer: "Yes. The summers used to be cooler, and the storms are stronger now.",
                  hint: "It used to be … / It's still …",
                  instruction: "Compare the weather then and now.",
                  vi: "Hãy so sánh thời tiết xưa và nay.",
                  zh: "比较一下过去和现在的天气。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "What's next?",
      scene: "city",
      units: [
        {
          title: "Bright ideas",
          scene: "saturn",
          lessons: [
            {
              name: "It began in a garage",
              words: `
                invention | Paper, an invention from ancient China, changed how people share ideas. | something useful that nobody had made before | phát minh | 发明 | | Giấy, một phát minh của Trung Quốc cổ đại, đã thay đổi cách con người chia sẻ ý tưởng. | 纸是中国古代的发明，它改变了人们分享思想的方式。
                device | Switch off every device before you sleep: phone, tablet, television. | a small machine that does a special job | thiết bị | 装置，设备 | | Hãy tắt mọi thiết bị trước khi ngủ: điện thoại, máy tính bảng, tivi. | 睡觉前把所有设备都关掉：手机、平板、电视。
                experiment | We did an experiment: which melts faster, ice or butter? | a test to find out what is true | thí nghiệm | 实验 | test tube | Chúng tôi làm một thí nghiệm: đá hay bơ tan chảy nhanh hơn? | 我们做了一个实验：冰和黄油，哪个化得更快？
                prototype | We test a cardboard prototype before we build the real machine. | an early model of a new product | mẫu thử, nguyên mẫu | 原型，样机 | | Chúng tôi thử nghiệm một nguyên mẫu bằng bìa các-tông trước khi chế tạo chiếc máy thật. | 我们先测试用纸板做的原型，再造真正的机器。
                by accident | Some great discoveries were made by accident, not by plan. | without anybody wanting or expecting it | tình cờ | 偶然，意外地 | | Một số khám phá lớn được tìm ra tình cờ chứ không theo kế hoạch. | 有些伟大的发现是偶然得来的，并不在计划之中。
              `,
              quiz: {
                question:
                  "An engineer's machine falls apart. She smiles: “Back to the drawing board!” What will she do?",
                answers: [
                  {
                    text: "Start again with a new plan",
                    isCorrect: true,
                    explain: "Right! A drawing board is where engineers used to draw their plans.",
                  },
                  {
                    text: "Draw a picture of the accident",
                    isCorrect: false,
                    explain: "A nice souvenir, but she has a better idea.",
                  },
                  {
                    text: "Give up and go home",
                    isCorrect: false,
                    explain: "Not at all! The saying means that you try once more.",
                  },
                ],
              },
            },
            {
              name: "Ready for everybody",
              words: `
                manufacture | The factory can manufacture five hundred bikes a day. | to make things in large numbers with machines | sản xuất | 制造，生产 | | Nhà máy có thể sản xuất năm trăm chiếc xe đạp mỗi ngày. | 这家工厂一天能生产五百辆自行车。
                efficient | The new fridge is more efficient and uses half the power. | working well without wasting anything | hiệu quả, tiết kiệm | 高效的 | | Tủ lạnh mới hiệu quả hơn và chỉ tốn một nửa điện năng. | 新冰箱更高效，只用一半的电。
                artificial | These flowers never need water because they are artificial. | made by people, not by nature | nhân tạo | 人造的 | | Những bông hoa này không bao giờ cần nước vì chúng là hoa nhân tạo. | 这些花从来不用浇水，因为它们是人造的。
                breakthrough | After ten years of small steps came the big breakthrough. | a sudden, important success after a long search | bước đột phá | 突破 | | Sau mười năm tiến từng bước nhỏ là một bước đột phá lớn. | 十年里一小步一小步地走，终于迎来了重大突破。
                patent | Thanks to her patent, nobody else may sell her machine. | a paper that protects a new idea from copying | bằng sáng chế | 专利 | | Nhờ bằng sáng chế của cô ấy, không ai khác được bán chiếc máy đó. | 她有专利，所以别人不能卖她的机器。
              `,
              poll: {
                question: "Which invention would you miss most?",
                answers: ["The washing machine", "The bicycle", "The pillow", "The internet"],
              },
            },
          ],
        },
        {
          title: "City life",
          scene: "city",
          lessons: [
            {
              name: "Rush hour",
              words: `
                traffic jam | We were stuck in a traffic jam for two hours. | a long line of cars that hardly move | tắc đường, kẹt xe | 堵车 | | Chúng tôi bị tắc đường suốt hai tiếng. | 我们堵车堵了两个小时。
                commute | My daily commute is short: ten minutes by bike. | the trip between home and work | quãng đường đi làm | 上下班的路程 | | Quãng đường đi làm hằng ngày của tôi ngắn thôi: mười phút đạp xe. | 我每天上下班的路程很短：骑车十分钟。
                pedestrian | The driver stopped to let a pedestrian cross the street. | a person who is on foot | người đi bộ | 行人 | person walking | Người lái xe dừng lại để nhường một người đi bộ qua đường. | 司机停下车，让一位行人过马路。
                construction | The bridge is closed for construction until next spring. | the work of building houses or roads | việc xây dựng, thi công | 施工 | building construction | Cây cầu đóng đến mùa xuân năm sau vì đang thi công. | 桥因为施工，要关闭到明年春天。
                public transportation | Buses and trains are the heart of good public transportation. | the system that lets everybody travel without a car | giao thông công cộng | 公共交通 | | Xe buýt và tàu là trái tim của một hệ thống giao thông công cộng tốt. | 公交车和火车是良好公共交通的核心。
              `,
              quiz: {
                question: "A report says: “The new metro line has eased traffic.” What has happened?",
                answers: [
                  {
                    text: "The streets are busier than before",
                    isCorrect: false,
                    explain: "The other way around! There is an “easy” hidden in “eased.”",
                  },
                  {
                    text: "Cars may use the metro tunnel",
                    isCorrect: false,
                    explain: "Please don't try that!",
                  },
                  {
                    text: "There are fewer cars on the streets",
                    isCorrect: true,
                    explain: "Right! “To ease” means to make something less difficult.",
                  },
                ],
              },
            },
            {
              name: "Room for everybody",
              words: `
                skyscraper | Take the elevator: this skyscraper has ninety floors! | a very, very tall building | tòa nhà chọc trời | 摩天大楼 | | Đi thang máy đi: tòa nhà chọc trời này có chín mươi tầng! | 坐电梯吧，这座摩天大楼有九十层！
                resident | Every resident of our building has a key to the roof. | somebody whose home is in a certain place | cư dân | 居民 | | Mỗi cư dân trong tòa nhà chúng tôi đều có chìa khóa lên sân thượng. | 我们楼里的每位居民都有天台的钥匙。
                mayor | The mayor rides her bike to city hall every morning. | the person who leads a city | thị trưởng | 市长 | | Sáng nào thị trưởng cũng đạp xe đến tòa thị chính. | 市长每天早上骑自行车去市政厅。
                suburb | They left the noisy center for a quiet, green suburb. | an area at the edge of a city | vùng ngoại ô | 郊区 | | Họ rời trung tâm ồn ào để đến một vùng ngoại ô yên tĩnh, xanh mát. | 他们离开吵闹的市中心，搬到了安静、绿树成荫的郊区。
                population | The city is growing: its population has reached one million. | the number of people who live in a place | dân số | 人口 | | Thành phố đang lớn dần: dân số đã đạt một triệu người. | 这座城市在变大，人口已经达到一百万。
              `,
              chat: [
                {
                  question: "Hello, I'm from the radio! May I ask you something?",
                  answer: "Sure, go ahead. I have a few minutes.",
                  hint: "Say yes, and that you have time.",
                  instruction: "A journalist stops you on the street. Answer her.",
                  vi: "Một nhà báo gặp bạn trên đường. Hãy trả lời cô ấy.",
                  zh: "一位记者在街上拦住你。请回答她。",
                },
                {
                  question: "What do you like best about your neighborhood?",
                  answer: "There's a small market where people still have time to talk.",
                  hint: "There's … / I love …",
                  instruction: "Praise the place where you live.",
                  vi: "Hãy khen nơi bạn sống.",
                  zh: "夸夸你住的地方。",
                },
                {
                  question: "And what would you change?",
                  answer: "I'd plant more trees and open the park at night.",
                  hint: "I'd … more …",
                  instruction: "Make a suggestion for your city.",
                  vi: "Hãy nêu một đề nghị cho thành phố của bạn.",
                  zh: "给你的城市提个建议。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "What's the score?",
      scene: "hills",
      units: [
        {
          title: "The sports page",
          scene: "hills",
          lessons: [
            {
              name: "The last minute",
              words: `
                opponent | After the match, she shook hands with her opponent. | the person you play against | đối thủ | 对手 | | Sau trận đấu, cô ấy bắt tay đối thủ. | 比赛结束后，她和对手握了手。
                defeat | We lost by five goals: what a painful defeat! | a game that you lose | trận thua, thất bại | 失利，失败 | | Chúng tôi thua cách biệt năm bàn: một thất bại thật đau! | 我们输了五个球，真是一次惨痛的失利！
                tie | The game ended in a tie: two to two. | a game that nobody wins | trận hòa | 平局 | | Trận đấu kết thúc với tỷ số hòa: hai đều. | 比赛以平局结束：二比二。
                referee | The referee blew his whistle and stopped the game. | the person who makes players follow the rules | trọng tài | 裁判 | | Trọng tài thổi còi và dừng trận đấu. | 裁判吹响哨子，中止了比赛。
                championship | Our team won the championship and brought the cup home. | a big competition to find the best team or player | giải vô địch | 锦标赛 | trophy | Đội chúng tôi thắng giải vô địch và mang cúp về nhà. | 我们队赢得了锦标赛，把奖杯带回了家。
              `,
              quiz: {
                question: "The paper writes: “The home team came from behind.” What happened?",
                answers: [
                  {
                    text: "The players' bus arrived late",
                    isCorrect: false,
                    explain: "The bus was on time. It was the score that worried everybody.",
                  },
                  {
                    text: "It was losing at first, but won in the end",
                    isCorrect: true,
                    explain: "Right! To be behind means to have fewer points.",
                  },
                  {
                    text: "It attacked from the back",
                    isCorrect: false,
                    explain: "That would be a strange game! Think of the score.",
                  },
                ],
              },
            },
            {
              name: "Train like a champion",
              page: `<h2>One word, two melodies</h2>
<p>Some words are both noun and verb, and only your voice shows which one you mean. The noun is strong at the beginning, the verb at the end:</p>
<ul><li>She broke the <b>REC</b>ord. Let's re<b>CORD</b> a song!</li>
<li>I have a <b>PRES</b>ent for you. May I pre<b>SENT</b> my plan?</li>
<li>We saw an <b>IN</b>crease. Prices in<b>CREASE</b> in summer.</li></ul>
<p>Not every word plays this game: “report” and “answer” always sound the same.</p>`,
              words: `
                athlete | The young athlete runs ten kilometers before breakfast. | a person who does sports very well | vận động viên | 运动员 | | Vận động viên trẻ này chạy mười cây số trước bữa sáng. | 这位年轻的运动员早饭前要跑十公里。
                teammate | She passed the ball to a teammate, who scored. | a person who plays on your side | đồng đội | 队友 | | Cô ấy chuyền bóng cho một đồng đội và người này ghi bàn. | 她把球传给队友，队友进了球。
                compete | Runners from forty countries will compete for the gold medal. | to try to be better than the others | thi đấu, tranh tài | 竞争，争夺 | | Các vận động viên chạy từ bốn mươi nước sẽ tranh tài giành huy chương vàng. | 来自四十个国家的跑步选手将争夺金牌。
                record | Nobody has ever run faster: it's a new world record! | the best result that anybody has reached | kỷ lục | 纪录 | | Chưa ai từng chạy nhanh hơn: đây là kỷ lục thế giới mới! | 从来没有人跑得更快：这是新的世界纪录！
                injury | A knee injury kept him at home for six weeks. | harm to a part of your body | chấn thương | 伤，受伤 | | Một chấn thương đầu gối khiến anh ấy phải ở nhà sáu tuần. | 膝盖受伤，让他在家待了六个星期。
              `,
            },
          ],
        },
        {
          title: "The story in numbers",
          scene: "market",
          lessons: [
            {
              name: "Up and down",
              words: `
                increase | Our sales increase a little every week: ten, eleven, twelve. | to become more | tăng | 增加 | chart increasing | Doanh số của chúng tôi tăng một chút mỗi tuần: mười, mười một, mười hai. | 我们的销量每周增加一点：十、十一、十二。
                double | If sales double, ten bikes become twenty. | to become two times as much | tăng gấp đôi | 翻倍，翻一番 | | Nếu doanh số tăng gấp đôi, mười chiếc xe đạp sẽ thành hai mươi. | 如果销量翻倍，十辆自行车就变成二十辆。
                decline | Umbrella sales decline when the dry season begins. | to become less, step by step | giảm dần | 下降，减少 | chart decreasing | Doanh số ô giảm dần khi mùa khô bắt đầu. | 旱季一开始，雨伞的销量就下降。
                stable | The price stayed stable all year: not one cent more. | not going up or down | ổn định | 稳定的 | | Giá ổn định suốt cả năm: không tăng một xu. | 价格全年都很稳定：一分钱也没涨。
                peak | Visitor numbers reach their peak in August, then they fall. | the highest point | đỉnh điểm | 最高点，顶峰 | | Lượng khách đạt đỉnh điểm vào tháng Tám rồi giảm xuống. | 游客人数在八月达到最高点，然后回落。
              `,
              quiz: {
                question:
                  "Last year, 10 percent of us came by bike. This year, it's 20 percent. Which sentence is right?",
                answers: [
                  {
                    text: "The percentage has doubled.",
                    isCorrect: true,
                    explain: "Right! Twenty is two times ten.",
                  },
                  {
                    text: "The percentage has gone up by 10 percent.",
                    isCorrect: false,
                    explain:
                      "Careful! It has gone up by 10 percentage points. Ten percent more would only be 11.",
                  },
                  {
                    text: "Twenty people came by bike.",
                    isCorrect: false,
                    explain: "Only if there are exactly one hundred of you!",
                  },
                ],
              },
            },
            {
              name: "Ask a thousand people",
              page: `<h2>Points and commas</h2>
<p>A tiny dot can make you a thousand times richer. This is how English writes and says its numbers:</p>
<ul><li><b>1,500</b> has a comma: one thousand five hundred.</li>
<li><b>1.5</b> has a point: one point five.</li>
<li><b>2.5 million</b> has no “s”: two point five million.</li></ul>
<p>Only when you don't give a number does the “s” come back: “Millions of people love noodles.”</p>`,
              words: `
                survey | In our survey, we asked a thousand people about breakfast. | a list of questions for many people | cuộc khảo sát | 调查 | | Trong cuộc khảo sát, chúng tôi hỏi một nghìn người về bữa sáng. | 在调查中，我们向一千人询问了早餐的情况。
                majority | Sixteen of twenty children, a large majority, chose the beach. | more than half of a group | đa số | 大多数 | | Mười sáu trên hai mươi em, tức là đại đa số, đã chọn bãi biển. | 二十个孩子里有十六个，也就是大多数，选了海滩。
                average | Six and eight hours of sleep make an average of seven. | the sum, divided by how many numbers there are | trung bình | 平均数 | | Ngủ sáu tiếng rồi tám tiếng thì trung bình là bảy tiếng. | 一天睡六小时，一天睡八小时，平均数是七小时。
                figure | One figure is missing from the report: how many guests came? | a number in a report | con số, số liệu | 数字，数据 | | Báo cáo còn thiếu một con số: có bao nhiêu khách đã đến? | 报告里还少一个数字：来了多少位客人？
                roughly | The walk takes roughly an hour, maybe a little more. | not exactly, but almost | khoảng, xấp xỉ | 大约 | | Đi bộ mất khoảng một tiếng, có thể hơn một chút. | 走路大约要一个小时，也许再多一点。
              `,
            },
          ],
        },
      ],
    },
  ],
};
