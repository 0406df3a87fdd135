#include "platform/draw/gpu/GlyphStore.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H

namespace Platform {

namespace {

constexpr float LargestSize = 400;  // larger letters are drawn at this size and then stretched

// Gives each face a number. Its address wouldn't do, because a new face may get the address of a deleted one.
std::uintptr_t NumberOf(const Face& face) {
  static std::uintptr_t last = 0;
  auto& note = face.Handle->generic.data;
  if (!note) note = reinterpret_cast<void*>(++last);
  return reinterpret_cast<std::uintptr_t>(note);
}

// Copies the letter with an empty pixel all around it, so that its edges stay smooth when it is turned or scaled.
Pixels Copy(const FT_Bitmap& bitmap) {
  Pixels pixels(int(bitmap.width) + 2, int(bitmap.rows) + 2);
  for (unsigned y = 0; y < bitmap.rows; ++y) {
    const auto* row = bitmap.buffer + std::ptrdiff_t(y) * bitmap.pitch;
    for (unsigned x = 0; x < bitmap.width; ++x) {
      pixels.At(int(x) + 1, int(bitmap.rows - y)) = {row[x], row[x], row[x], row[x]};
    }
  }
  return pixels;
}

}

const Glyph* GlyphSheet::Find(Atlas& atlas, const Face& face, float size, std::uint32_t index, int version) {
  std::size_t at = std::size_t(index) * VersionsAt(size) + version;
  if (at >= slots_.size()) slots_.resize(at + 1);
  Slot& slot = slots_[at];
  if (slot.Blank) return nullptr;
  if (slot.Made && atlas.Use(slot.Made->Place)) return slot.Made.get();

  FT_Set_Char_Size(face.Handle, 0, FT_F26Dot6(std::lround(size * 64)), 72, 72);
  if (FT_Load_Glyph(face.Handle, index, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP)) return nullptr;
  FT_GlyphSlot drawn = face.Handle->glyph;
  FT_Outline_Translate(&drawn->outline, version * 64 / VersionsAt(size), 0);
  if (FT_Render_Glyph(drawn, FT_RENDER_MODE_NORMAL)) return nullptr;

  const FT_Bitmap& bitmap = drawn->bitmap;
  slot.Blank = !bitmap.width || !bitmap.rows;
  if (slot.Blank) return nullptr;
  if (!slot.Made) slot.Made = std::make_unique<Glyph>();
  slot.Made->Box = {float(drawn->bitmap_left) - 1, float(drawn->bitmap_top) - float(bitmap.rows) - 1,
                    float(bitmap.width) + 2, float(bitmap.rows) + 2};
  return atlas.Keep(slot.Made->Place, Copy(bitmap)) ? slot.Made.get() : nullptr;
}

GlyphStore::Choice GlyphStore::SheetFor(const Face& face, float size, std::uint32_t frame) {
  // Sizes are rounded to sixteenths of a pixel. The difference can't be seen, and rounding errors don't make new sizes.
  size = std::clamp(std::round(size * 16) / 16, 1.0f, LargestSize);
  return faces_[NumberOf(face)].For(size, frame);
}

}
