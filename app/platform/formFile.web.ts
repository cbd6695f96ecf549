import type { UploadFile } from './formFile';

export type { UploadFile };

export const appendFile = async (form: FormData, { field, path, name, type }: UploadFile) => {
  const content = await (await fetch(path)).blob();
  form.append(field, new File([content], name, { type }));
};
