#pragma once
#include <functional>
#include <list>
#include <memory>
#include <vector>

#include "platform/draw/gpu/Texture.h"

namespace Platform {

class Atlas;

// A place in the atlas. The atlas may take it away if nothing was drawn from it for long.
class Region {
public:
  Region() = default;
  ~Region();
  Region(const Region&) = delete;
  Region& operator=(const Region&) = delete;

  std::array<float, 4> Area() const { return {float(X), float(Y), float(X + Width), float(Y + Height)}; }

  int Page = 0, X = 0, Y = 0, Width = 0, Height = 0;
  std::uint32_t Drawn = 0;  // the last frame that drew it
  Atlas* Owner = nullptr;
};

// The texture has pages, a page has shelves, and a shelf holds pictures of nearly the same height.
class Atlas {
public:
  static constexpr int Side = 512, LargestPicture = 192;

  Atlas();
  ~Atlas();

  // Logs an error and returns false if the atlas is full and everything in it is in use.
  bool Keep(Region&, const Pixels&);
  // Marks the picture as drawn. Returns false if the atlas has taken its place away.
  bool Use(Region&);
  void Release(Region&);

  // Called before the atlas reuses a place from which this frame has drawn.
  std::function<void()> BeforeReuse;

  void NextFrame();
  std::uint32_t Frame() const { return frame_; }
  const std::shared_ptr<Texture>& Pages() const { return pages_; }
  int Pictures() const;

private:
  struct Shelf {
    int Page, Start, Size;
    std::vector<Region*> Pictures;  // from left to right
  };

  bool Place(Region&);
  bool PlaceOnTallerShelf(Region&);  // wastes room, but making the texture larger takes long
  bool PlaceOn(Shelf&, Region&);
  bool OpenShelf(Region&);
  bool Forget(const std::function<bool(const Region&)>& unwanted);
  bool ForgetUndrawn(std::uint32_t frames);
  bool Grow();

  const std::shared_ptr<Texture> pages_;
  std::list<Shelf> shelves_;  // sorted by page, then from the bottom up
  std::uint32_t frame_ = 1;
  bool full_ = false;
};

}
