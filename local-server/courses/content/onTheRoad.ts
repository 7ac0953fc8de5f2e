import type { CourseContent } from "./CourseContent";

export const onTheRoad: CourseContent = {
  id: 102,
  title: "On the road",
  description: "From the packed bag to the hotel key, with a final exam and a certificate.",
  scene: "train",
  level: "2",
  englishLevel: "A2",
  tags: ["Travel"],
  isFeatured: true,
  hasCertificate: true,
  outcome: [
    "Ask for directions and understand the answer",
    "Solve problems on a journey",
    "Check in anywhere",
  ],
  outcomeVi: ["Hỏi đường và hiểu câu trả lời", "Xử lý sự cố trên đường đi", "Nhận phòng ở bất cứ đâu"],
  publishedAt: "2025-02-03T08:00:00.000Z",
  groups: [
    {
      title: "On the way",
      scene: "train",
      hasShortCut: true,
      units: [
        {
          title: "Ready to leave",
          scene: "map",
          lessons: [
            {
              name: "Pack your bag",
              words: `
                pack | I always pack too many shoes. | to put things into a bag before a trip | xếp đồ, đóng gói | 收拾行李 | luggage | Lần nào tôi cũng mang theo quá nhiều giày. | 我每次收拾行李都带太多鞋。
                passport | Don't forget your passport! | a small book that shows who you are when you travel abroad | hộ chiếu | 护照 | passport control | Đừng quên hộ chiếu nhé! | 别忘了带护照！
                heavy | This bag is too heavy for me. | weighing a lot | nặng | 重的 | | Cái túi này nặng quá, tôi không mang nổi. | 这个包对我来说太重了。
                leave | We leave at six in the morning. | to go away from a place | rời đi, khởi hành | 离开 | | Chúng tôi đi lúc sáu giờ sáng. | 我们早上六点出发。
              `,
            },
            {
              name: "Find the way",
              words: `
                map | There is a map on the wall. | a drawing that shows where places are | bản đồ | 地图 | world map | Trên tường có một tấm bản đồ. | 墙上有一张地图。
                corner | Turn left at the next corner. | the place where two streets meet | góc phố | 拐角 | | Đến góc phố tới thì rẽ trái. | 在下一个拐角左转。
                straight | Go straight until you see the bridge. | without turning | thẳng | 径直 | | Cứ đi thẳng đến khi thấy cây cầu. | 一直往前走，直到看见那座桥。
                lost | We are lost, but the view is beautiful. | not knowing where you are | bị lạc | 迷路的 | | Chúng tôi bị lạc, nhưng cảnh đẹp quá. | 我们迷路了，不过风景很美。
              `,
            },
          ],
        },
        {
          title: "At the station",
          scene: "train",
          lessons: [
            {
              name: "The last train",
              videoId: "last-train-to-the-coast",
              videoCard: "video_details",
              words: `
                platform | The train leaves from platform nine. | the place in a station where you get on a train | sân ga | 站台 | station | Tàu khởi hành từ sân ga số chín. | 火车从九号站台发车。
                ticket | May I see your ticket? | a piece of paper that shows you have paid for a trip | vé | 票 | ticket | Cho tôi xem vé của bạn được không? | 可以看一下您的车票吗？
                journey | The journey takes about two hours. | a trip from one place to another | chuyến đi | 旅程 | | Chuyến đi mất khoảng hai tiếng. | 路上大约要两个小时。
                miss | Hurry, or we will miss the bus! | to arrive too late to get on | lỡ | 错过 | | Nhanh lên, không là lỡ xe buýt đấy! | 快点，不然我们就赶不上公交车了！
              `,
            },
            {
              name: "A change of plan",
              words: `
                delay | There is a delay of twenty minutes. | the time that you wait because something is late | sự chậm trễ | 延误 | hourglass not done | Chuyến đi bị trễ hai mươi phút. | 要延误二十分钟。
                cancel | They had to cancel the flight because of the storm. | to say that something planned will not happen | hủy | 取消 | | Họ phải hủy chuyến bay vì bão. | 因为暴风雨，他们不得不取消航班。
                instead | The bus is full, so let's walk instead. | in place of something else | thay vào đó | 反而，代替 | | Xe buýt đầy rồi, mình đi bộ vậy. | 公交车满了，我们还是走路吧。
                arrive | We will arrive before dark. | to get to a place | đến nơi | 到达 | | Chúng ta sẽ đến nơi trước khi trời tối. | 我们会在天黑前到达。
              `,
            },
          ],
        },
      ],
    },
    {
      title: "There at last",
      scene: "hills",
      hasShortCut: true,
      units: [
        {
          title: "A room with a view",
          scene: "hills",
          lessons: [
            {
              name: "Checking in",
              words: `
                reservation | I have a reservation for two nights. | a room or seat that is kept for you | việc đặt chỗ | 预订 | | Tôi đã đặt phòng hai đêm. | 我预订了两晚的房间。
                key | Here is your key, room twelve. | a small thing that opens a door | chìa khóa | 钥匙 | key | Chìa khóa của bạn đây, phòng mười hai. | 这是您的钥匙，十二号房。
                quiet | We would like a quiet room. | without much noise | yên tĩnh | 安静的 | | Chúng tôi muốn một phòng yên tĩnh. | 我们想要一间安静的房间。
                include | Does the price include breakfast? | to have something as a part | bao gồm | 包括 | | Giá này đã gồm bữa sáng chưa? | 这个价格包括早餐吗？
              `,
            },
            {
              name: "Small problems",
              words: `
                towel | Could we have one more towel? | a cloth that you dry yourself with | khăn tắm | 毛巾 | | Cho chúng tôi thêm một chiếc khăn được không? | 能再给我们一条毛巾吗？
                broken | The shower is broken. | not working any more | bị hỏng | 坏了的 | | Vòi sen bị hỏng rồi. | 淋浴器坏了。
                borrow | Can I borrow an umbrella? | to take something and give it back later | mượn | 借（入） | | Cho tôi mượn một chiếc ô được không? | 我可以借一把伞吗？
                repair | Somebody will repair it this afternoon. | to make something work again | sửa chữa | 修理 | wrench | Chiều nay sẽ có người đến sửa. | 今天下午会有人来修。
              `,
            },
          ],
        },
      ],
    },
  ],
};
