import { type ReactElement, useRef, useState } from 'react';
import { StripePage } from '@/device/StripePage';

interface Props {
  html: string;
  /** What the address holds on which the page ends well, and on which it ends otherwise. */
  marks: { readonly Success: string; readonly Cancel: string };
  onSuccess: () => unknown;
  onCancel: () => unknown;
  /** Stands in the page's place once it has ended. */
  renderOnComplete?: () => ReactElement;
}

/** Shows the card provider's pages until they lead to one of two addresses, which never load. */
export const StripePageWithEnds = (props: Props) => {
  const { html, marks, onSuccess, onCancel, renderOnComplete } = props;
  const [isOver, setOver] = useState(false);
  // A phone may tell of one address twice before the page is gone.
  const hasEnded = useRef(false);

  const handleAddress = (address: string) => {
    const isSuccess = address.includes(marks.Success);
    if (hasEnded.current || (!isSuccess && !address.includes(marks.Cancel))) return;

    hasEnded.current = true;
    setOver(true);
    if (isSuccess) onSuccess();
    else onCancel();
  };

  if (isOver) return renderOnComplete?.() ?? null;
  return <StripePage html={html} onAddress={handleAddress} />;
};
