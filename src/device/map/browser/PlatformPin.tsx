/** What a marker without a view of its own looks like. */
export const PlatformPin = () => (
  <svg width="27" height="43" viewBox="0 0 27 43" style={{ display: 'block' }}>
    <path
      d="M13.5 42.5C13 33 1 24 1 13.5a12.5 12.5 0 0 1 25 0C26 24 14 33 13.5 42.5Z"
      fill="#ea4335"
      stroke="#b31412"
    />
    <circle cx="13.5" cy="13.5" r="4.5" fill="#b31412" />
  </svg>
);
