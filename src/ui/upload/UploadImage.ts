import { Record, type RecordOf } from 'immutable';

export interface UploadImageFields {
  /** Tells the entries of a queue apart, from their creation on. */
  id: string;
  /** What the tile shows and what is uploaded; null until the picked picture has been reduced. */
  showFilePath: string | null;
  /** null while the picture waits, true while it is sent, false once it is on the image host */
  uploading: boolean | null;
  uploaded: boolean;
  /** the picture's address on the image host */
  url: string | null;
  /** what the image host calls it */
  fileId: string | null;
  /** width by height; of a new picture a text with two decimals */
  aspectRatio: string | number | null;
}

/** A picture on its way to the image host. One that fails leaves its queue. */
export const UploadImage = Record<UploadImageFields>(
  {
    id: '',
    showFilePath: null,
    uploading: null,
    uploaded: false,
    url: null,
    fileId: null,
    aspectRatio: null,
  },
  'UploadImage',
);
export type UploadImage = RecordOf<UploadImageFields>;
