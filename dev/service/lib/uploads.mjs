import { Answer } from './answers.mjs';
import { idOf } from './random.mjs';

const uploads = (state) => state.part('uploads', () => new Map());

/** Keeps a file that the stand-in host uploads, and answers its address and id. */
export function keepUpload(state, bytes, type = 'application/octet-stream') {
  const files = uploads(state);
  const id = idOf('upload', files.size + 1);
  files.set(id, { bytes, type });
  return { file_id: id, file_url: `/upload/${id}` };
}

export function uploadedFile(state, path) {
  const file = path.startsWith('/upload/') && uploads(state).get(path.slice('/upload/'.length));
  return file ? new Answer(file.bytes, { type: file.type }) : null;
}
