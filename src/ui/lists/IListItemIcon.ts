/** The glyphs of list rows, among them one for each type of favourite place. */
export const IListItemIcon = {
  Heart: 'heart',
  Star: 'star',
  Home: 'home',
  BriefCase: 'briefcase',
  PrayingHands: 'praying-hands',
  Subway: 'subway',
  School: 'graduation-cap',
  Child: 'child',
  Utensils: 'utensils',
  Dumbbell: 'dumbbell',
  Plus: 'plus',
} as const;
export type IListItemIcon = (typeof IListItemIcon)[keyof typeof IListItemIcon];
