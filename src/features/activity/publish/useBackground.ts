import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/connect';
import { textOf } from '@/core/utils/values';
import { useUploadImages, useUploadQueue } from '@/ui/upload/useUploadQueue';
import type { Activity } from '../state/Activity';

export type Background = ReturnType<typeof useBackground>;

/** A template by its id, the first one for an id that none has; or the own picture, which takes its place. */
interface Choice {
  templateId: string | null;
  isOwn?: boolean;
}

const firstTemplate: Choice = { templateId: null };

/** What the poster is made on: one of the server's templates, or one picture of the user's. */
export function useBackground(edited?: Activity) {
  const templates = useAppSelector(({ activity }) => activity.activityModelList);
  // An edited poster's template stands in as an own picture until the templates arrive.
  const savedUrl = edited?.origin_url || edited?.customize_url;
  const isOnTemplate = Boolean(edited?.model_id) && !templates.isEmpty();
  const queue = useUploadQueue(1, savedUrl && !isOnTemplate ? [{ url: savedUrl }] : []);
  const own = useUploadImages(queue).first();
  /** Null as long as the background is the one that the form opened with. */
  const [chosen, choose] = useState<Choice | null>(null);
  const choice: Choice = chosen ?? { templateId: edited?.model_id ?? null, isOwn: Boolean(own) };
  const chooseOwn = () => choose({ ...choice, isOwn: true });

  // A picture that is added is chosen; one whose upload fails gives way to the first template.
  const [seenId, setSeenId] = useState(own?.id);
  if (own?.id !== seenId) {
    setSeenId(own?.id);
    if (own) chooseOwn();
    else if (chosen?.isOwn) choose(firstTemplate);
  }
  useEffect(() => {
    if (isOnTemplate && own && !chosen) queue.remove(own.id);
  }, [isOnTemplate, own, chosen, queue]);

  const template = templates.find(({ id }) => id === choice.templateId) ?? templates.first();
  return {
    queue,
    templates,
    own,
    template: choice.isOwn ? undefined : template,
    isOwn: Boolean(choice.isOwn),
    /**
     * The template's until the own picture is scaled down. For a plain picture, which ends the app on Android when it is
     * no text.
     */
    address: textOf((choice.isOwn && own?.showFilePath) || template?.url),
    choose,
    chooseOwn,
    removeOwn() {
      choose(firstTemplate);
      if (own) queue.remove(own.id);
    },
    /** For the activity's body, once an own picture has arrived; null when it hasn't, which the user is told. */
    async fields() {
      if (!choice.isOwn) {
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
