#pragma once
#include <cstdint>
#include <memory>
#include <span>

#include "platform/draw/Material.h"
#include "platform/draw/Screen.h"
#include "platform/draw/Sprite.h"
#include "platform/draw/Styles.h"
#include "platform/draw/Surface.h"
#include "platform/type/Face.h"

namespace Platform {

struct Vertex {
  Vec2 Position{};
  Vec2 Uv{};    // 0 to 1 across the sprite
  Vec2 Spot{};  // 0 to 1 across the whole shape, for materials
  std::array<Color, 3> Paint{Color::White, Color::White, Color::White};
  std::array<float, 4> Extra{};
};

struct DrawCount {
  int Calls = 0, Items = 0;
};

// Each Matrix maps the units of a shape to pixels. The origin of the pixels is the lower left corner.
class Painter {
public:
  // Ends a clip, a fade or a material when it is destroyed.
  class Scope;

  explicit Painter(Screen&);
  ~Painter();

  // A Surface can be drawn while the screen is being drawn.
  void Begin(const Color& ground);
  void Begin(Surface&, const Color& ground = Color::Clear);
  void End();

  void Box(const Matrix&, const Rect&, const BoxStyle&);
  void Picture(const Matrix&, const Rect&, const Sprite&, const PictureStyle& = {});
  void Glyphs(const Matrix&, std::span<const PlacedGlyph>, const Color&);
  void Glyphs(const Matrix&, std::span<const PlacedGlyph>, std::span<const Color>);
  void Line(const Matrix&, Vec2 from, Vec2 to, float width, const Color&);
  void Line(const Matrix&, Vec2 from, Vec2 to, float width, const Color& start, const Color& end);
  void Triangles(const Matrix&, std::span<const Vertex>, std::span<const std::uint16_t> corners,
                 const Sprite* = nullptr);

  [[nodiscard]] Scope Clip(const Matrix&, const Rect&, PerCorner<float> radius = 0);
  [[nodiscard]] Scope Fade(float alpha);
  // Upright shapes are usually moved to whole pixels. Within this scope they aren't, so slow movements are smooth.
  [[nodiscard]] Scope Glide();
  [[nodiscard]] Scope With(const Material&);  // the material must outlive the scope

  // True if something changed its size and was drawn less sharply than possible. The next frame draws it sharply.
  bool Unsettled() const;
  DrawCount Count() const;  // what the last frame drew

private:
  struct State {
    int Clip = 0;
    float Alpha = 1;
    bool Glides = false;
    const Material* Look = nullptr;
  };
  struct Work;

  void Begin(const Texture*, Vec2 size, const Color& ground);
  void Change(const State&);

  std::unique_ptr<Work> work_;
  State state_;
};

class Painter::Scope {
public:
  Scope(Scope&& other) noexcept : painter_(std::exchange(other.painter_, nullptr)), before_(other.before_) {}
  ~Scope() {
    if (painter_) painter_->Change(before_);
  }

private:
  friend class Painter;
  explicit Scope(Painter& owner) : painter_(&owner), before_(owner.state_) {}
  Painter* painter_;
  State before_;
};

}
