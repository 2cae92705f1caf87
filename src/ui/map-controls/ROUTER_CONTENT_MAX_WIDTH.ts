import { MODAL_MAX_WIDTH } from '@/ui/theme/MODAL_MAX_WIDTH';

/** For the cards over the map in a wide window of the web form. */
export const ROUTER_CONTENT_MAX_WIDTH = MODAL_MAX_WIDTH - 10;
