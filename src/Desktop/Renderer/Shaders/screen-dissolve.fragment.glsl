// Replaces the picture by the source picture, the dark parts of the mask first, with a glowing edge between the two.
in vec2 spot;
out vec4 result;

uniform sampler2D MainTexture;
uniform sampler2D _SourceTex;
uniform sampler2D _DissolveTex;
uniform sampler2D _EmissionTex;
uniform float _t;           // 0 shows the picture, 1 the source picture
uniform vec4 _Params;       // x: strength of the glow, y: thickness of the edge in mask values

void main()
{
    float thickness = max(_Params.y, 0.001);
    float front = _t * (1.0 + 2.0 * thickness) - thickness;
    float offset = (front - texture(_DissolveTex, spot).r) / thickness;
    vec3 color = mix(texture(MainTexture, spot).rgb, texture(_SourceTex, spot).rgb, smoothstep(-0.2, 0.2, offset));
    float edge = 1.0 - smoothstep(0.0, 1.0, abs(offset));
    vec3 emission = texture(_EmissionTex, spot).rgb;
    vec3 glow = emission / max(max(emission.r, emission.g), max(emission.b, 0.01));
    result = vec4(color + glow * edge * _Params.x, 1.0);
}
