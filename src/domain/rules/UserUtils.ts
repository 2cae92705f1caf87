type NamedUser = {
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
  phoneNumber?: string | null;
};

export class UserUtils {
  /** The name to show for a user. A last name is never shown alone. */
  static getUserName(user: NamedUser): string | null | undefined {
    const { firstName, lastName, email, phoneNumber } = user;
    if (firstName) return lastName ? `${firstName} ${lastName}` : firstName;
    return email || phoneNumber;
  }
}
