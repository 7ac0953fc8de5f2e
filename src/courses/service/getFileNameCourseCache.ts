/** Every address has a name of its own, and always the same. */
export const getFileNameCourseCache = (address: string): string =>
  address.replace(/[^a-z\d.-]/gi, (character) => `_${character.charCodeAt(0).toString(16)}_`);
