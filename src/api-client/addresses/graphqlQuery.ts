const countryFields = `
    name
    code
    continent
    phoneNumberPrefix
    autocompletionField
    provinceKey
    labels {
      address1
      address2
      city
      company
      country
      firstName
      lastName
      phone
      postalCode
      zone
    }
    formatting {
      edit
      show
    }
    zones {
      name
      code
    }`;

/** Sent whole with every request, which names one of the two operations. */
export const graphqlQuery = `query countries($locale: SupportedLocale!) {
  countries(locale: $locale) {${countryFields}
  }
}

query country($countryCode: SupportedCountry!, $locale: SupportedLocale!) {
  country(countryCode: $countryCode, locale: $locale) {${countryFields}
  }
}`;
