import type { ReactNode } from 'react';
import { PHOTO_ASPECT } from '@/device/media/mediaPicker.types';
import { Col } from '@/ui/layout/Col';
import { useDialogWidth, useWindowHeight } from '@/ui/layout/windowSize';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';

const PADDING = 15;
/** The height that the dialog needs beside its picture. */
const SURROUNDINGS = 390;
const SMALLEST_HEIGHT = 120;

/** The largest photo that fits into a `PhotoFrame`. */
export function usePhotoSize() {
  const [across, down] = PHOTO_ASPECT;
  const tallest = Math.max(SMALLEST_HEIGHT, useWindowHeight() - SURROUNDINGS);
  const unit = Math.floor(Math.min((useDialogWidth() - 2 * PADDING) / across, tallest / down));
  return { width: across * unit, height: down * unit };
}

export function PhotoFrame({ title, children }: { title: string; children: ReactNode }) {
  return (
    <PaperModal padding={PADDING}>
      <Col padding={0} alignItems="center">
        <DialogTitle>{title}</DialogTitle>
        {children}
      </Col>
    </PaperModal>
  );
}
