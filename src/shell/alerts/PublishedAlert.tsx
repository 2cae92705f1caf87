/** The phone draws its own dialogs. */
export const PublishedAlert = () => null;
