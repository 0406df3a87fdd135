#pragma once
#include <map>
#include <span>
#include <vector>

#include "platform/draw/gpu/Artwork.h"
#include "platform/draw/gpu/ClipList.h"
#include "platform/draw/gpu/Program.h"
#include "platform/draw/gpu/Quad.h"

namespace Platform {

struct MeshPoint {
  Vec2 Position, Uv, Spot;
  std::array<float, 4> Extra;
  std::array<Packed, 3> Paint;
  Packed Spare = 0;
};

// Collects shapes that can be drawn in one call, and draws them when a shape comes that can't join them.
class Batch {
public:
  explicit Batch(Atlas&);
  ~Batch();

  // Null stands for the screen.
  void Aim(const Texture* target, Vec2 size);
  void Clear(const Color&);
  void SetMaterial(const Material*);

  // `sheet` is null for shapes without a picture.
  void Add(Quad, const std::shared_ptr<Texture>& sheet, int clip);
  void Add(std::span<const MeshPoint>, std::span<const std::uint16_t> corners, const Patch&, int clip);
  void Flush();

  ClipList Clips;
  int Calls = 0, Items = 0;

private:
  const Program& Ready(Feed, const std::shared_ptr<Texture>& sheet);
  int SlotOf(int clip);

  Atlas& pictures_;
  std::map<std::pair<Feed, const Shader*>, std::unique_ptr<Program>> programs_;
  std::vector<Quad> quads_;
  std::shared_ptr<Texture> sheet_;
  const Material* look_ = nullptr;
  bool rich_ = false;
  float covered_ = 0;  // the sum of the areas of all shapes, in pixels
  Vec2 target_;
  unsigned quadFeed_ = 0, quadBuffer_ = 0, meshFeed_ = 0, meshBuffer_ = 0, cornerBuffer_ = 0, clipBuffer_ = 0,
           frame_ = 0;
};

}
