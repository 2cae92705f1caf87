import Svg, { Circle, ClipPath, Defs, G, Path, Rect, type SvgProps } from 'react-native-svg';

export const FleetAgreementIcon = (props: SvgProps) => (
  <Svg width={200} height={120} viewBox="0 0 200 120" fill="none" {...props}>
    <Defs>
      <ClipPath id="fleetAgreementFrame">
        <Rect width={200} height={120} rx={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#fleetAgreementFrame)">
      <Path d="M0 0H200V120H0Z" fill="#FFE0AD" />
      <Path d="M0 92H112C124 92 130 100 130 120H0Z" fill="#FFAD2E" />
      <Path
        d="M22 88V44C22 36 27 31 35 31H92C100 31 105 35 108 42L117 64C118 66 118 68 118 70V88Z"
        stroke="#282F48"
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Path d="M24 65H117M54 33V65M84 33V88" stroke="#282F48" strokeWidth={5} />
      <Circle cx={45} cy={90} r={9} fill="#FFE0AD" stroke="#282F48" strokeWidth={6} />
      <Circle cx={99} cy={90} r={9} fill="#FFE0AD" stroke="#282F48" strokeWidth={6} />
      <Path d="M134 120C134 92 142 76 160 76S186 92 186 120Z" fill="#6E52FF" />
      <Path
        d="M141 88C134 84 129 76 128 64"
        stroke="#450FFF"
        strokeWidth={11}
        strokeLinecap="round"
      />
      <Circle cx={127.5} cy={56} r={6} fill="#F2B38C" />
      <Path d="M153 66H167V78C167 82 164 84 160 84S153 82 153 78Z" fill="#E09B73" />
      <Path
        d="M144 60C138 34 148 24 161 24C176 24 182 38 177 62C176 68 170 70 166 68Z"
        fill="#828CB0"
      />
      <Path
        d="M149 48C149 42 152 39 156 39C162 43 168 44 172 43C173 58 170 71 160 71S149 60 149 48Z"
        fill="#F2B38C"
      />
      <Path
        d="M156 61C158 63 162 63 164 61"
        stroke="#282F48"
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Path d="M155 52V54M165 52V54" stroke="#282F48" strokeWidth={2.6} strokeLinecap="round" />
    </G>
  </Svg>
);
