// Where downloads lie in the documents folder. The names are those under which learners' files are already stored.

/** A dictionary is unpacked beside its archive. */
export const nameDicUnZip = (id: string): string => `dic_from_zip5${id}/${id}`;
export const nameDicDownloadZip = (id: string): string => `${nameDicUnZip(id)}/word.zip`;
export const setNameVideo = (id: string): string => `${id}/${id}.mp4`;
export const setNameFileDownload = (name: string, extension = "csv"): string => `${name}.${extension}`;
