/** Tells the app when the learner has sent a first message, which the chat page does not report by itself. */
export const chatStartScript = `
document.body.addEventListener("click", (event) => {
  try {
    if (!event.target.innerText) return;
    setTimeout(() => {
      const isAsked =
        document.querySelector("button.MuiButtonBase-root:not([aria-label])") &&
        document.querySelector("#outlined-multiline-flexible");
      if (!isAsked)
        window.ReactNativeWebView.postMessage(JSON.stringify({ eventType: "clickStart", data: true }));
    }, 1000);
  } catch {}
});
`;
