#include "platform/draw/gpu/Effects.h"

namespace Platform {

namespace {

// Moves a band of light over the picture. The light is outside the picture when _Slide is 0 or 1.
const Shader Shine{"Shine", {{"_Slide", 0.0f}, {"_Strength", 0.6f}}, R"glsl(
  float away = Spot.x + Spot.y * .3 - mix(-.25, 1.55, _Slide);
  float light = (1. - smoothstep(.05, .22, abs(away))) * _Strength;
  return color + (color.a - color) * light;
)glsl"};

// Draws only a band of light, for a picture that lies over another one. _Direction runs from 1 to -2.5.
const Shader Sweep{"Sweep", {{"_Direction", 1.0f}}, R"glsl(
  float away = Spot.x + Spot.y * .3 - mix(-.25, 1.55, (1. - _Direction) / 3.5);
  return color * (1. - smoothstep(.05, .22, abs(away)));
)glsl"};

// Moves a band of colour over a tile. The band covers the whole tile when _SlideEffect is 0 and _Scale is small.
const Shader TileWipe{"TileWipe", {{"_Color", Color::White}, {"_Scale", 3.0f}, {"_SlideEffect", -0.7f}}, R"glsl(
  float width = .5 / _Scale, away = abs(Spot.x - .5 - _SlideEffect);
  return vec4(_Color.rgb, 1) * _Color.a * color.a * (1. - smoothstep(width * .8, width, away));
)glsl"};

// The red, green and blue of the picture say how much of each of the three tints a pixel gets.
const Shader ThreeTints{"ThreeTints", {}, R"glsl(
  vec4 parts = Texel(Uv);
  return vec4(parts.r * Color.rgb + parts.g * Second.rgb + parts.b * Third.rgb, parts.a * Color.a);
)glsl"};

const Shader Outline{"Outline", {{"_OutlineColor", Color::White}, {"_OutlineWidth", 4.0f}}, R"glsl(
  float near = 0.;
  for (float turn = 0.; turn < 6.28; turn += .3927) {
    near = max(near, Texel(Uv + vec2(cos(turn), sin(turn)) * _OutlineWidth * Pixel()).a);
  }
  return color + vec4(_OutlineColor.rgb, 1) * _OutlineColor.a * near * (1. - color.a);
)glsl"};

const Shader Displace{"Displace", {{"_Amount", 0.012f}, {"_Waves", 2.0f}, {"_Phase", 0.0f}}, R"glsl(
  vec2 wave = sin((Uv.yx * _Waves + _Phase) * 6.2831853);
  return Texel(Uv + wave * _Amount) * Color;
)glsl"};

const Shader FishEye{"FishEye", {{"_Amount", 0.5f}}, R"glsl(
  vec2 away = Uv - .5;
  float middle = 1. - smoothstep(0., .5, length(away));
  return Texel(.5 + away * (1. - middle * _Amount)) * Color;
)glsl"};

// Draws red and blue apart from each other, with moving lines of light over both.
const Shader HologramFx{"HologramFx",
                        {{"_Color", Color{0.4f, 0.9f, 1, 1}}, {"_Lines", 24.0f}, {"_Phase", 0.0f}, {"_Amount", 1.0f}},
                        R"glsl(
  vec2 aside = vec2(2, 0) * Pixel();
  vec4 left = Texel(Uv - aside) * Color, right = Texel(Uv + aside) * Color;
  vec4 parted = vec4(left.r, color.g, right.b, (left.a + color.a + right.a) / 3.);
  float line = .5 + .5 * sin((Spot.y * _Lines - _Phase) * 6.2831853);
  vec4 light = vec4(_Color.rgb, 1) * parted.a;
  return mix(color, mix(parted, light, .2 + .2 * line) * (.75 + .25 * line), _Amount);
)glsl"};

// Fades the picture out line by line, from below.
const Shader HologramFade{"HologramFade", {{"_Fade", 0.0f}, {"_Lines", 40.0f}}, R"glsl(
  float line = abs(fract(Spot.y * _Lines) * 2. - 1.);
  float left = (Spot.y + .3 * line - 1.35 * _Fade + .05) / .05;
  return color * clamp(left, 0., 1.);
)glsl"};

// Takes its samples along a spiral, which leaves no visible pattern.
const Shader Blur{"Blur", {{"_Radius", 8.0f}}, R"glsl(
  vec4 sum = vec4(0);
  float weights = 0.;
  for (float i = .5; i < 80.; ++i) {
    float away = sqrt(i / 80.), turn = i * 2.3999632, weight = exp(-2. * away * away);
    sum += Texel(Uv + vec2(cos(turn), sin(turn)) * away * _Radius * Pixel()) * weight;
    weights += weight;
  }
  return sum / weights * Color;
)glsl"};

const Shader ColorAdjustment{"ColorAdjustment",
                             {{"_Brightness", 0.0f}, {"_Contrast", 1.0f}, {"_Saturation", 1.0f}, {"_Hue", 0.0f}},
                             R"glsl(
  vec3 plain = color.rgb / max(color.a, .001);
  vec3 axis = vec3(.57735);
  float angle = radians(_Hue);
  plain = mix(axis * dot(axis, plain), plain, cos(angle)) + cross(axis, plain) * sin(angle);
  plain = mix(vec3(dot(plain, vec3(.299, .587, .114))), plain, _Saturation);
  plain = (plain - .5) * _Contrast + .5 + _Brightness;
  return vec4(clamp(plain, 0., 1.) * color.a, color.a);
)glsl"};

}

std::vector<Shader> Effects() {
  return {Shine,   Sweep,      TileWipe,     ThreeTints, Outline,        Displace,
          FishEye, HologramFx, HologramFade, Blur,       ColorAdjustment};
}

}
