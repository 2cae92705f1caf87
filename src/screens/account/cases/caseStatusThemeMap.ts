import { CaseStatusTheme } from '@/domain/enumerations/CaseStatusTheme';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';

const COOL_GRAY = { color: colors.coolGray70, backgroundColor: colors.coolGray10 };

/** The colours of a case's state. */
export const caseStatusThemeMap = {
  [CaseStatusTheme.Gray]: { color: colors.gray90, backgroundColor: colors.gray10 },
  [CaseStatusTheme.Yellow]: {
    color: lightColors.warningHighContrast,
    backgroundColor: lightColors.warningLowContrast,
  },
  [CaseStatusTheme.Blue]: {
    color: lightColors.interactiveHighContrast,
    backgroundColor: lightColors.interactiveLowContrast,
  },
  [CaseStatusTheme.Red]: {
    color: lightColors.negativeHighContrast,
    backgroundColor: lightColors.negativeLowContrast,
  },
  [CaseStatusTheme.Green]: {
    color: lightColors.positiveHighContrast,
    backgroundColor: lightColors.positiveLowContrast,
  },
  [CaseStatusTheme.Purple]: { color: colors.purple70, backgroundColor: colors.purple10 },
  [CaseStatusTheme.CoolGray]: COOL_GRAY,
} satisfies Record<CaseStatusTheme, { color: string; backgroundColor: string }>;

/** The organisation chooses the theme; an unknown one is drawn in cool gray. */
export const getCaseStatusColors = (theme?: CaseStatusTheme) =>
  (theme && caseStatusThemeMap[theme]) ?? COOL_GRAY;
