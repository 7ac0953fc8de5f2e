/*
 * Holds the texts of the ad mark and the consent form in English, Vietnamese and Chinese.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * Each language has the same five keys, so a new text belongs in all three. The question says that
 * the answer can be changed in Settings, so its wording depends on that setting being there.
 */
export const adStrings = defineStrings({
  en: {
    ad: "Ad",
    consentTitle: "Which ads would you like?",
    consentQuestion:
      "An ad now and then keeps Tovi free. May our ad partner choose ads that fit your interests? You can change your answer in Settings.",
    personalized: "Personalised ads",
    notPersonalized: "Non-personalised ads",
  },
  vi: {
    ad: "Quảng cáo",
    consentTitle: "Bạn muốn xem quảng cáo nào?",
    consentQuestion:
      "Quảng cáo giúp Tovi luôn miễn phí. Bạn có cho phép đối tác chọn quảng cáo theo sở thích của bạn không? Bạn có thể chọn lại trong Cài đặt.",
    personalized: "Theo sở thích",
    notPersonalized: "Không theo sở thích",
  },
  zh: {
    ad: "广告",
    consentTitle: "你想看哪种广告？",
    consentQuestion:
      "偶尔看看广告，Tovi 就能一直免费。是否允许广告合作方根据你的兴趣挑选广告？你可以随时在设置中更改。",
    personalized: "个性化广告",
    notPersonalized: "非个性化广告",
  },
});
