/** The flat record of switches and addresses that the app reads at start; built-in defaults serve the rest. */
export function remoteSettings(origin: string): object {
  return {
    // Versions for which features that are not yet released stay hidden.
    lv: [],
    hostApiCourse: `${origin}/course/`,
    learningApiUrl: `${origin}/learning/`,
    getTimeServer: "time-server",
    apiTakeShortCutPlayUrl: `${origin}/course/take-short-cut?id={0}&group={1}`,
    parseResultTakeShortCutPlay: "data.group",
    apiGetWhatsNewVersion: `${origin}/cms/whats-new`,
    parseResultWhatsNewVersion: "list",
    native_recognition: "device",
    // It listens once "native_recognition" is empty and a "speech_to_text_api_…" setting names it.
    speechServices: { scripted: `${origin}/outside/speech` },
    regexGetImgGoogle: { regImg: '<img src="[^"]+">', regSrc: '<img src="([^"]+)">' },
    list_trans_dic: {
      storeUrl: `${origin}/media/dic/`,
      dics: [
        { _id: "vi", name: "Vietnamese", uri: "vi.zip", nativeName: "Tiếng Việt" },
        { _id: "zh", name: "Chinese", uri: "zh.zip", nativeName: "中文" },
        {
          _id: "locales-vi",
          name: "Vietnamese sentences",
          uri: "locales-vi.csv",
          nativeName: "Câu tiếng Việt",
        },
        { _id: "locales-zh", name: "Chinese sentences", uri: "locales-zh.csv", nativeName: "中文例句" },
      ],
    },
    linkGoogleFormRatingLesson: `${origin}/forms/rating-lesson`,
    linkGoogleFormReportLesson: `${origin}/forms/report-lesson`,
    linkGoogleFormFeedbackCourse: `${origin}/forms/feedback-course`,
    linkGoogleFormReportBug: `${origin}/forms/report-bug`,
    linkGoogleFormTrackReport: `${origin}/forms/track-report`,
    linkGoogleFormReportGenSub: `${origin}/forms/report-gen-sub`,
  };
}
