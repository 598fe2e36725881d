import { useState } from 'react';
import { AVATAR_SIZE, type PictureOrigin, pickPicture } from '@/core/host/pictures';
import { textOf } from '@/core/utils/values';

/** 1 he, 2 she, 3 not told, -1 not asked yet. */
type Sex = number;

interface ProfileStart {
  /** Address of the picture that the user has already. */
  image?: string;
  name?: string;
  sex?: Sex;
}

/** What a user tells of themselves when they join. */
export function useProfile(start: ProfileStart = {}) {
  const [name, setName] = useState(textOf(start.name));
  const [sex, setSex] = useState(start.sex || -1);
  /** Only a picture picked here is uploaded. */
  const [picked, setPicked] = useState('');

  return {
    name,
    sex,
    picked,
    image: picked || start.image || '',
    /** The server knows two: whoever doesn't tell counts as "she". */
    gender: sex === 1 ? 1 : 2,
    setName: (text: string) => setName(text.replace(/[\r\n]/g, '')),
    setSex,
    /** Nothing picked leaves the picture as it was. */
    async pick(source: PictureOrigin): Promise<void> {
      const picture = await pickPicture(source, AVATAR_SIZE);
      if (picture) setPicked(picture.path);
    },
  };
}

export type Profile = ReturnType<typeof useProfile>;
