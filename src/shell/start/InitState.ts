export enum InitState {
  Loading = 0,
  NotLoggedIn = 1,
  LoggedIn = 2,
  NoConnection = 3,
}
