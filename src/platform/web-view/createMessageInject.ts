/** A script that hands the record to the page it runs in, as a "message" event of the window. */
export const createMessageInject = (record: object): string =>
  `(function () { window.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(record)} })); })();`;
