// Where downloads lie in the documents folder. The names are those under which learners' files are already stored.

export const nameDirDic = (id: string, prefix = "dic_"): string => prefix + id;
export const nameDic = (id: string, extension = "jpg"): string => `${nameDirDic(id)}/${id}.${extension}`;
export const nameDicDownloadFolder = (id: string): string => `dic_from_zip5${id}/${id}`;
export const nameDicDownloadZip = (id: string): string => `${nameDicDownloadFolder(id)}/word.zip`;
/** A dictionary is unpacked beside its archive. */
export const nameDicUnZip = nameDicDownloadFolder;
export const nameImage = (id: string): string => `image_${id}.jpg`;
export const setNameVideo = (id: string): string => `${id}/${id}.mp4`;
export const setNameFileDownload = (name: string, extension = "csv"): string => `${name}.${extension}`;
