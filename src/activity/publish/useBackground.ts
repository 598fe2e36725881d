import { useEffect, useRef, useState } from 'react';
import { useUploadImages, useUploadQueue } from '@/hooks/upload/useUploadQueue';
import { useAppSelector } from '@/store/connect';
import type { Activity } from '../state/Activity';

export type Background = ReturnType<typeof useBackground>;

/** A template by its id, the first one for an id that none has; or the own picture. */
type Choice = { templateId: string | null } | 'own';

const firstTemplate: Choice = { templateId: null };

/** What the poster is made on: one of the server's templates, or one picture of the user's. */
export function useBackground(edited?: Activity) {
  const templates = useAppSelector(({ activity }) => activity.activityModelList);
  // An edited poster's template stands in as an own picture until the templates arrive.
  const savedUrl = edited?.origin_url || edited?.customize_url;
  const isOnTemplate = Boolean(edited?.model_id) && !templates.isEmpty();
  const queue = useUploadQueue(1, savedUrl && !isOnTemplate ? [{ url: savedUrl }] : []);
  const own = useUploadImages(queue).first();
  const [choice, setChoice] = useState<Choice>(own ? 'own' : { templateId: edited?.model_id ?? null });
  const [standIn] = useState(edited?.model_id ? own?.id : undefined);
  const hasChosen = useRef(false);

  const [seenId, setSeenId] = useState(own?.id);
  if (own?.id !== seenId) {
    setSeenId(own?.id);
    if (own) setChoice('own');
    else if (choice === 'own') setChoice(firstTemplate);
  }
  const templateId = edited?.model_id ?? null;
  useEffect(() => {
    if (!isOnTemplate || hasChosen.current || !standIn || queue.images.first()?.id !== standIn) return;
    setChoice({ templateId });
    queue.remove(standIn);
  }, [isOnTemplate, standIn, templateId, queue]);

  const template =
    choice === 'own'
      ? undefined
      : (templates.find(({ id }) => id === choice.templateId) ?? templates.first());
  const choose = (chosen: Choice) => {
    hasChosen.current = true;
    setChoice(chosen);
  };
  return {
    queue,
    templates,
    own,
    template,
    isOwn: choice === 'own',
    address: choice === 'own' ? own?.showFilePath : template?.url,
    choose,
    removeOwn() {
      choose(firstTemplate);
      if (own) queue.remove(own.id);
    },
    /** For the activity's body, once an own picture has arrived; null when it hasn't, which the user is told. */
    async fields() {
      if (choice !== 'own') {
        return {
          origin_url: template?.url ?? null,
          is_model: Boolean(template),
          model_id: template?.id ?? null,
        };
      }
      const origin_url = (await queue.whenLoaded())?.first()?.url;
      return origin_url ? { origin_url, is_model: false, model_id: null } : null;
    },
  };
}
