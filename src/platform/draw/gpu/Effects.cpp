#include "platform/draw/gpu/Effects.h"

namespace Platform {

namespace {

// A band of light wanders over the picture; at both ends of its way it isn't seen.
const Shader Shine{"Shine", {{"_Slide", 0.0f}, {"_Strength", 0.7f}}, R"glsl(
  float away = Spot.x + Spot.y * .3 - mix(-.25, 1.55, _Slide);
  float light = (1. - smoothstep(.05, .22, abs(away))) * _Strength;
  return color + (color.a - color) * light;
)glsl"};

// Only the light, for a picture that lies over another. From 1 to -2.5.
const Shader Sweep{"Sweep", {{"_Direction", 1.0f}}, R"glsl(
  float away = Spot.x + Spot.y * .3 - mix(-.25, 1.55, (1. - _Direction) / 3.5);
  return color * (1. - smoothstep(.05, .22, abs(away)));
)glsl"};

// A colour closes over a tile and leaves it on the other side. It covers all when the slide is at 0 and the scale
// small.
const Shader TileWipe{"TileWipe", {{"_Color", Color::White}, {"_Scale", 3.0f}, {"_SlideEffect", -0.7f}}, R"glsl(
  float width = .5 / _Scale, away = abs(Spot.x - .5 - _SlideEffect);
  return vec4(_Color.rgb, 1) * _Color.a * color.a * (1. - smoothstep(width * .8, width, away));
)glsl"};

// Red, green and blue of the picture say how much of each of three colours there is.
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

const Shader Displace{"Displace", {{"_Amount", 0.02f}, {"_Waves", 3.0f}, {"_Phase", 0.0f}}, R"glsl(
  vec2 wave = sin((Uv.yx * _Waves + _Phase) * 6.2831853);
  return Texel(Uv + wave * _Amount) * Color;
)glsl"};

const Shader FishEye{"FishEye", {{"_Amount", 0.5f}}, R"glsl(
  vec2 away = Uv - .5;
  return Texel(.5 + away * mix(1., length(away) * 1.4142, _Amount)) * Color;
)glsl"};

const Shader HologramFx{"HologramFx",
                        {{"_Color", Color{0.4f, 0.9f, 1, 1}}, {"_Lines", 40.0f}, {"_Phase", 0.0f}, {"_Amount", 1.0f}},
                        R"glsl(
  float line = .7 + .3 * sin((Spot.y * _Lines + _Phase) * 6.2831853);
  float light = dot(color.rgb, vec3(.299, .587, .114));
  return mix(color, vec4(_Color.rgb * (light * .7 + color.a * .3), color.a) * line, _Amount);
)glsl"};

const Shader HologramFade{"HologramFade", {{"_Fade", 0.0f}, {"_Lines", 40.0f}}, R"glsl(
  float line = fract(Spot.y * _Lines);
  return color * (1. - smoothstep(line - .1, line + .1, _Fade * 1.2 - .1));
)glsl"};

const Shader Blur{"Blur", {{"_Radius", 8.0f}}, R"glsl(
  vec4 sum = vec4(0);
  float weights = 0.;
  for (float y = -1.; y <= 1.; y += .25) {
    for (float x = -1.; x <= 1.; x += .25) {
      float weight = exp(-2. * (x * x + y * y));
      sum += Texel(Uv + vec2(x, y) * _Radius * Pixel()) * weight;
      weights += weight;
    }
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
