// Where downloads lie in the documents folder. The names are those under which learners' files are already stored.

export const nameDirDic = (id: string, prefix = "dic_"): string => prefix + id;
export const nameDic = (id: string): string => `${nameDirDic(id)}/${id}.jpg`;

export const ARCHIVE_PREFIX = "dic_from_zip5";
const nameDicDownloadFolder = (id: string): string => `${nameDirDic(id, ARCHIVE_PREFIX)}/${id}`;
export const nameDicDownloadZip = (id: string): string => `${nameDicDownloadFolder(id)}/word.zip`;
/** A dictionary is unpacked beside its archive. */
export const nameDicUnZip = nameDicDownloadFolder;
export const nameTranslationDic = (id: string): string => `${nameDicUnZip(id)}/word.db`;

export const nameImage = (id: string): string => `image_${id}.jpg`;
export const nameSound = (id: string, extension: string): string => `sound_${id}.${extension}`;
export const setNameVideo = (id: string): string => `${id}/${id}.mp4`;
export const setNameFileDownload = (name: string): string => `${name}.csv`;
