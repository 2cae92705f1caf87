export const browserProps = (props: object): object => props;
