const ID_LENGTH = 11;

/** What stands before a video's id; the last one on the first line counts. Other fields may precede a watched one. */
const link = /^.*(?:youtu.be\/|v\/|\/u\/\w\/|embed\/|watch\?(?:[^#\s]*&)?(?=v=))\??(?:v?=)?([^#&?]*)/;

/** The id of the YouTube video that a pasted text links to; false when it links to none. */
export function youtubeParser(text: string | null | undefined): string | false {
  const id = link.exec(text ?? '')?.[1];
  return id?.length === ID_LENGTH ? id : false;
}
