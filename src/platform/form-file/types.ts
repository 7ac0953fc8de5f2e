/** A file as a form takes it: `form.append("photo", await createFormFile(path, "me.jpg", "image/jpeg"))`. */
export type CreateFormFile = (path: string, name: string, type: string) => Promise<Blob>;
