export { st, translate } from './st';
