import { CustomFieldStatus } from '@/domain/enumerations/CustomFieldStatus';
import { CustomFieldTextType } from '@/domain/enumerations/CustomFieldTextType';
import { CustomFieldType } from '@/domain/enumerations/CustomFieldType';
import { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import { Language } from '@/domain/enumerations/Language';
import type {
  CustomFieldDefinition,
  ObjectExtensions,
} from '@/domain/records/CustomFieldDefinition';
import type { OnboardingFlow } from '@/domain/records/OnboardingFlow';
import { cities } from '../cities';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';
import { defineScenario } from '../frame/scenario';

const formsRequired = defineScenario('formsRequired', {});

const onboardingFlows = defineRecords<OnboardingFlow>({
  name: 'onboardingFlows',
  word: 'guide',
  belongsTo: 'organization',
});

/** What an organisation asks its riders beside the usual: custom fields and a guide of its own. */
export const formsFamily: Family = {
  records: [onboardingFlows],
  scenarios: [formsRequired],
  routes: [
    route('GET customSchemas/nativeObjectExtensions', ({ world }): ObjectExtensions => {
      if (!formsRequired(world)) return usualFields;
      const fields = fieldOfEachType();
      return { rider: { fields }, request: { fields }, groupMembership: { fields } };
    }),
    route('GET riderOnboardingFlow', (call) => call.page(call.records(onboardingFlows).all())),
  ],
  seed(world) {
    for (const { organizationId, language, name } of cities) {
      const steps = [...new Set<Language>([Language.English, language])].flatMap((each) =>
        (guide[each] ?? []).map(([title, text], index) => ({
          id: `${each}-${index}`,
          index,
          language: each,
          title: title.replace('{name}', name),
          text,
          imageUrl: `${world.origins.regional}/media/guide-${index + 1}.svg`,
          imageAltText: title.replace('{name}', name),
        })),
      );
      onboardingFlows(world).of({ organizationId }).add({ steps });
    }
  },
};

const field = (
  key: string,
  label: string,
  type: CustomFieldType,
  rest: Partial<CustomFieldDefinition> = {},
): CustomFieldDefinition => ({
  key,
  label,
  hint: null,
  type,
  textType: type === CustomFieldType.Text ? CustomFieldTextType.SingleLine : null,
  choices: null,
  isRequired: false,
  status: CustomFieldStatus.Active,
  riderInterfaceVisibility: CustomFieldVisibility.Edit,
  ...rest,
});

const usualFields: ObjectExtensions = {
  rider: {
    fields: [
      field('emergencyContact', 'Emergency contact', CustomFieldType.Text, {
        hint: 'Name and phone number',
      }),
      field('riderSince', 'Rider since', CustomFieldType.Date, {
        riderInterfaceVisibility: CustomFieldVisibility.View,
      }),
    ],
  },
  request: { fields: [] },
  groupMembership: { fields: [field('cardNumber', 'Card number', CustomFieldType.Text)] },
};

const choices = [
  { value: 'work', label: 'Work' },
  { value: 'school', label: 'School' },
  { value: 'health', label: 'Health' },
];

const fieldOfEachType = () =>
  [
    field('companion', 'Who travels with you?', CustomFieldType.Text, { hint: 'First name' }),
    field('remarks', 'Remarks', CustomFieldType.Text, {
      textType: CustomFieldTextType.MultiLine,
    }),
    field('bags', 'Number of bags', CustomFieldType.Number),
    field('hasConsent', 'I have read the rules', CustomFieldType.Toggle),
    field('purpose', 'Purpose of your trips', CustomFieldType.SingleChoice, { choices }),
    field('interests', 'Where do you go most?', CustomFieldType.MultipleChoice, { choices }),
    field('birthday', 'Date of birth', CustomFieldType.Date),
    field('appointment', 'Next appointment', CustomFieldType.Datetime),
    field('postalAddress', 'Postal address', CustomFieldType.Address),
    field('certificate', 'Certificate', CustomFieldType.File),
  ].map((each) => ({ ...each, isRequired: true }));

const guide: Partial<Record<Language, [title: string, text: string][]>> = {
  en: [
    ['Welcome to {name}', 'Small buses that come when you call them.'],
    ['Say where you want to go', 'We find the ride that gets you there first.'],
    ['Meet us at the corner', 'A short walk, and the bus is there.'],
  ],
  nb: [
    ['Velkommen til {name}', 'Små busser som kommer når du ber om dem.'],
    ['Si hvor du vil reise', 'Vi finner turen som tar deg raskest fram.'],
    ['Møt oss på hjørnet', 'En kort spasertur, så er bussen der.'],
  ],
  ja: [
    ['{name}へようこそ', '呼ぶと来る小さなバスです。'],
    ['行き先を教えてください', 'いちばん早く着く便を探します。'],
    ['角でお待ちしています', '少し歩けば、バスが来ています。'],
  ],
};
