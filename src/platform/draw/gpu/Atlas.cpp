#include "platform/draw/gpu/Atlas.h"

#include "platform/log/Log.h"

namespace Platform {

namespace {

constexpr std::uint32_t Patience = 30;  // a picture may stay undrawn for this many frames
constexpr int FirstPages = 4, MostPages = 64;

// Finds the first gap of at least `size` between the pieces, which are sorted by position.
template <class Pieces, class Start, class End>
std::optional<int> Gap(Pieces&& pieces, int size, Start start, End end) {
  int free = 0;
  for (const auto& piece : pieces) {
    if (start(piece) - free >= size) return free;
    free = end(piece);
  }
  if (Atlas::Side - free >= size) return free;
  return {};
}

}

Region::~Region() {
  if (Owner) Owner->Release(*this);
}

Atlas::Atlas() : pages_(std::make_shared<Texture>(Side, Side, FirstPages)) {}

Atlas::~Atlas() {
  for (auto& shelf : shelves_) {
    for (auto* picture : shelf.Pictures) picture->Owner = nullptr;
  }
}

bool Atlas::Keep(Region& region, const Pixels& pixels) {
  if (region.Owner) region.Owner->Release(region);
  region.Width = pixels.Width;
  region.Height = pixels.Height;

  bool placed = Place(region) || (ForgetUndrawn(Patience) && Place(region)) || PlaceOnTallerShelf(region) ||
                (Grow() && Place(region)) || (ForgetUndrawn(0) && Place(region));
  if (!placed) {
    if (std::exchange(full_, true)) return false;
    Log::Error("No room for a picture of {} × {}: too many are shown at once.", pixels.Width, pixels.Height);
    return false;
  }
  full_ = false;
  region.Owner = this;
  region.Drawn = frame_;
  pages_->Write(pixels, region.X, region.Y, region.Page);
  return true;
}

// When all pages are half full, the least drawn one is emptied, because making the texture larger takes long.
void Atlas::NextFrame() {
  ++frame_;
  std::vector<int> rowsFilled(std::size_t(pages_->Layers)), pixelsDrawn(rowsFilled);
  for (auto& shelf : shelves_) rowsFilled[std::size_t(shelf.Page)] = shelf.Start + shelf.Size;
  if (std::ranges::min(rowsFilled) <= Side / 2) return;

  for (auto& shelf : shelves_) {
    for (auto* picture : shelf.Pictures)
      if (picture->Drawn + 1 == frame_) pixelsDrawn[std::size_t(shelf.Page)] += picture->Width * picture->Height;
  }
  auto least = std::ranges::min_element(pixelsDrawn);
  if (*least > Side * Side / 8) return;
  Forget([page = int(least - pixelsDrawn.begin())](const Region& picture) { return picture.Page == page; });
}

bool Atlas::Use(Region& region) {
  if (region.Owner != this) return false;
  region.Drawn = frame_;
  return true;
}

void Atlas::Release(Region& region) {
  if (region.Drawn == frame_ && BeforeReuse) BeforeReuse();
  region.Owner = nullptr;
  for (auto shelf = shelves_.begin(); shelf != shelves_.end(); ++shelf) {
    if (shelf->Page != region.Page || shelf->Start != region.Y) continue;
    std::erase(shelf->Pictures, &region);
    if (shelf->Pictures.empty()) shelves_.erase(shelf);
    return;
  }
}

int Atlas::Pictures() const {
  int count = 0;
  for (auto& shelf : shelves_) count += int(shelf.Pictures.size());
  return count;
}

bool Atlas::Place(Region& region) {
  for (auto& shelf : shelves_) {
    bool suits = region.Height <= shelf.Size && shelf.Size <= region.Height * 5 / 4 + 8;
    if (suits && PlaceOn(shelf, region)) return true;
  }
  return OpenShelf(region);
}

bool Atlas::PlaceOnTallerShelf(Region& region) {
  return std::ranges::any_of(shelves_,
                             [&](Shelf& shelf) { return region.Height <= shelf.Size && PlaceOn(shelf, region); });
}

bool Atlas::PlaceOn(Shelf& shelf, Region& region) {
  auto start = [](const Region* picture) { return picture->X; };
  auto end = [](const Region* picture) { return picture->X + picture->Width; };
  auto x = Gap(shelf.Pictures, region.Width, start, end);
  if (!x) return false;

  region.Page = shelf.Page;
  region.X = *x;
  region.Y = shelf.Start;
  shelf.Pictures.insert(std::ranges::upper_bound(shelf.Pictures, *x, {}, start), &region);
  return true;
}

bool Atlas::OpenShelf(Region& region) {
  int size = (region.Height + 7) / 8 * 8;
  for (int page = 0; page < pages_->Layers; ++page) {
    auto here = shelves_ | std::views::filter([&](const Shelf& shelf) { return shelf.Page == page; });
    auto y = Gap(here, size, [](auto& shelf) { return shelf.Start; }, [](auto& s) { return s.Start + s.Size; });
    if (!y) continue;

    auto next = std::ranges::find_if(
        shelves_, [&](const Shelf& shelf) { return std::pair(shelf.Page, shelf.Start) > std::pair(page, *y); });
    return PlaceOn(*shelves_.insert(next, {page, *y, size, {}}), region);
  }
  return false;
}

bool Atlas::Forget(const std::function<bool(const Region&)>& unwanted) {
  std::size_t forgotten = 0;
  for (auto& shelf : shelves_) {
    forgotten += std::erase_if(shelf.Pictures, [&](Region* picture) {
      if (!unwanted(*picture)) return false;
      picture->Owner = nullptr;
      return true;
    });
  }
  std::erase_if(shelves_, [](const Shelf& shelf) { return shelf.Pictures.empty(); });
  return forgotten > 0;
}

bool Atlas::ForgetUndrawn(std::uint32_t frames) {
  return Forget([&](const Region& picture) { return frame_ - picture.Drawn > frames; });
}

bool Atlas::Grow() {
  if (pages_->Layers >= MostPages) return false;
  pages_->Deepen(pages_->Layers * 2);
  return true;
}

}
