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
                pack | I always pack too many shoes. | to put things into a bag before a trip | xếp đồ, đóng gói | 收拾行李 | luggage
                passport | Don't forget your passport! | a small book that shows who you are when you travel abroad | hộ chiếu | 护照 | passport control
                heavy | This bag is too heavy for me. | weighing a lot | nặng | 重的 |
                leave | We leave at six in the morning. | to go away from a place | rời đi, khởi hành | 离开 |
              `,
            },
            {
              name: "Find the way",
              words: `
                map | There is a map on the wall. | a drawing that shows where places are | bản đồ | 地图 | world map
                corner | Turn left at the next corner. | the place where two streets meet | góc phố | 拐角 |
                straight | Go straight until you see the bridge. | without turning | thẳng | 径直 |
                lost | We are lost, but the view is beautiful. | not knowing where you are | bị lạc | 迷路的 |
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
                platform | The train leaves from platform nine. | the place in a station where you get on a train | sân ga | 站台 | station
                ticket | May I see your ticket? | a piece of paper that shows you have paid for a trip | vé | 票 | ticket
                journey | The journey takes about two hours. | a trip from one place to another | chuyến đi | 旅程 |
                miss | Hurry, or we will miss the bus! | to arrive too late to get on | lỡ | 错过 |
              `,
            },
            {
              name: "A change of plan",
              words: `
                delay | There is a delay of twenty minutes. | the time that you wait because something is late | sự chậm trễ | 延误 | hourglass not done
                cancel | They had to cancel the flight because of the storm. | to say that something planned will not happen | hủy | 取消 |
                instead | The bus is full, so let's walk instead. | in place of something else | thay vào đó | 反而，代替 |
                arrive | We will arrive before dark. | to get to a place | đến nơi | 到达 |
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
                reservation | I have a reservation for two nights. | a room or seat that is kept for you | việc đặt chỗ | 预订 |
                key | Here is your key, room twelve. | a small thing that opens a door | chìa khóa | 钥匙 | key
                quiet | We would like a quiet room. | without much noise | yên tĩnh | 安静的 |
                include | Does the price include breakfast? | to have something as a part | bao gồm | 包括 |
              `,
            },
            {
              name: "Small problems",
              words: `
                towel | Could we have one more towel? | a cloth that you dry yourself with | khăn tắm | 毛巾 |
                broken | The shower is broken. | not working any more | bị hỏng | 坏了的 |
                borrow | Can I borrow an umbrella? | to take something and give it back later | mượn | 借（入） |
                repair | Somebody will repair it this afternoon. | to make something work again | sửa chữa | 修理 | wrench
              `,
            },
          ],
        },
      ],
    },
  ],
};
