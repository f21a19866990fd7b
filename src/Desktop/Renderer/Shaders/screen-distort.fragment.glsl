// Warps the picture by a distortion map and blends it towards the source picture.
in vec2 spot;
out vec4 result;

uniform sampler2D MainTexture;
uniform sampler2D _SourceTex;
uniform sampler2D _DistortTex;  // red and green are the offset; 0.5 is none
uniform float _t;               // 0 shows the picture, 1 the source picture
uniform float _distortT;        // strength of the warp
uniform vec4 _Params;           // xy: largest offset, z: how far the map scrolls at full strength

void main()
{
    vec2 offset = texture(_DistortTex, spot + _Params.z * _distortT).rg * 2.0 - 1.0;
    vec2 warped = clamp(spot + offset * _Params.xy * _distortT, 0.0, 1.0);
    result = vec4(mix(texture(MainTexture, warped).rgb, texture(_SourceTex, warped).rgb, _t), 1.0);
}
