/*
 * Holds what a Painter keeps between calls: the atlas, the letters and the batch that draws from
 * them.
 */
#pragma once
#include "platform/draw/Painter.h"
#include "platform/draw/gpu/Artwork.h"
#include "platform/draw/gpu/Batch.h"
#include "platform/draw/gpu/GlyphStore.h"

namespace Platform {

struct Painter::Work {
  struct Frame {
    const Texture* Target;
    Vec2 Size;
    State Before;
  };

  explicit Work(Screen& screen) : Window(screen), Pen(Pictures) {
    /* Waiting quads may still point at the place that is about to be reused. */
    Pictures.BeforeReuse = [this] { Pen.Flush(); };
  }
  ~Work() { Pictures.BeforeReuse = nullptr; }

  static Quad At(const Matrix& place, const Rect& area, const State& now) {
    return now.Glides ? Quad::At(place, area) : Quad::Sharp(place, area);
  }

  Patch Find(const Sprite& sprite, Vec2 pixels) {
    Patch patch = sprite.Art->Show(Pictures, pixels);
    /* One inexact patch keeps this false. */
    Settled &= patch.Exact;
    return patch;
  }

  Screen& Window;
  Atlas Pictures;
  GlyphStore Letters;
  /* Declared after Pictures, which its constructor takes. */
  Batch Pen;
  std::vector<Frame> Frames;
  DrawCount Last{};
  bool Settled = true;
};

}
