/** Whether a browser can show it: no script, no file of the device, no other app. */
export const isWebAddress = (text: string): boolean => /^https?:\/\/[^\s/]/i.test(text);
