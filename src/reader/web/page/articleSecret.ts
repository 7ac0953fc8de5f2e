/** Only the page that the app has built of an article has one. It can be read only while the script starts. */
export const articleSecret = document.currentScript?.dataset.toviSecret;
