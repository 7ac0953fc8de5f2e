const ADDRESS =
  /^(?:https?:\/\/)?(?:[\p{L}\p{N}](?:[\p{L}\p{N}-]*[\p{L}\p{N}])?\.)+\p{L}{2,}(?::\d{1,5})?(?:[/?#]\S*)?$/u;

/** Whether a text typed in small letters looks like a web address, with or without its "http". */
export const checkIsUrlCorrect = (text: string): boolean => ADDRESS.test(text.trim());
