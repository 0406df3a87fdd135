#pragma once
#include <functional>
#include <list>
#include <memory>
#include <vector>

#include "platform/draw/gpu/Texture.h"

namespace Platform {

class Atlas;

// A place in the atlas. Its destructor gives it back. The atlas may take it away if nothing was drawn from it for long.
class Region {
public:
  Region() = default;
  ~Region();
  Region(const Region&) = delete;
  Region& operator=(const Region&) = delete;

  std::array<float, 4> Area() const { return {float(X), float(Y), float(X + Width), float(Y + Height)}; }

  int Page = 0, X = 0, Y = 0, Width = 0, Height = 0;
  std::uint32_t Drawn = 0;  // the last frame
  Atlas* Owner = nullptr;
};

// Holds all small pictures, so that they can be drawn together: pages of shelves, and on each shelf pictures of nearly
// the same height.
class Atlas {
public:
  static constexpr int Side = 512, LargestPicture = 192;

  Atlas();
  ~Atlas();

  // Copies the pixels to a place of their own. Fails, with a line in the log, when everything is full and in use.
  bool Keep(Region&, const Pixels&);
  // Whether it is still there; marks it as drawn.
  bool Use(Region&);
  void Release(Region&);

  // Called before a place is given away that something in this frame was drawn from.
  std::function<void()> BeforeReuse;

  // Makes sure that the frame has room for new pictures.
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
  bool PlaceOnTallerShelf(Region&);  // wastes room, but a larger texture takes long to make
  bool PlaceOn(Shelf&, Region&);
  bool OpenShelf(Region&);
  bool Forget(const std::function<bool(const Region&)>& unwanted);
  bool ForgetUndrawn(std::uint32_t frames);  // what hasn't been drawn for so long
  bool Grow();

  const std::shared_ptr<Texture> pages_;
  std::list<Shelf> shelves_;  // by page, from the bottom up
  std::uint32_t frame_ = 1;
  bool full_ = false;
};

}
