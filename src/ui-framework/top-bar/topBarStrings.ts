/*
 * Holds the spoken labels of ExpTopBar in three languages. The figures put a colon and their value
 * after the label; the two check-in texts stand alone.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const topBarStrings = defineStrings({
  en: {
    points: "Points today",
    daysInARow: "Days in a row",
    coins: "Coins",
    checkIn: "Check in for today",
    checkedIn: "Checked in today",
  },
  vi: {
    points: "Điểm hôm nay",
    daysInARow: "Chuỗi ngày học",
    coins: "Xu",
    checkIn: "Điểm danh hôm nay",
    checkedIn: "Hôm nay đã điểm danh",
  },
  zh: {
    points: "今日积分",
    daysInARow: "连续天数",
    coins: "金币",
    checkIn: "今日签到",
    checkedIn: "今日已签到",
  },
});
