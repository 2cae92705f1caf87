import { st } from '@/app/texts/st';
import { DateTime } from '@/domain/time/DateTime';

const texts = st.components.homeCardWrapper;

interface Given {
  /** 0 to 23 on the device's own clock; now when not given. */
  hour?: number;
  firstName: string;
}

export function greetingTypeBasedOnTime({ hour = DateTime().hour(), firstName }: Given): string {
  if (hour >= 3 && hour < 12) return texts.searchMorningGreeting({ firstName });
  if (hour >= 12 && hour < 17) return texts.searchAfternoonGreeting({ firstName });
  return texts.searchEveningGreeting({ firstName });
}
