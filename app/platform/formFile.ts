import type { UploadFile } from './fileUpload';

/** The system reads the file while it sends. */
export const appendFile = async (form: FormData, { field, path, name, type }: UploadFile) => {
  form.append(field, { uri: path, name, type } as unknown as Blob);
};
