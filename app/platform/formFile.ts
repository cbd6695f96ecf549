export interface UploadFile {
  /** Of the form. */
  field: string;
  path: string;
  name: string;
  type: string;
}

/** The system reads the file while it sends, which `fetch` can't do here. */
export const appendFile = async (form: FormData, { field, path, name, type }: UploadFile) => {
  form.append(field, { uri: path, name, type } as unknown as Blob);
};
