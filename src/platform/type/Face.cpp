/*
 * Opens font files with FreeType and prepares the same face for HarfBuzz. Load checks the file and
 * sets the slant before the constructor measures the face, and the destructor gives both handles
 * back.
 */
#include "platform/type/Face.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_TRUETYPE_TABLES_H
#include <harfbuzz/hb-ft.h>

#include "platform/log/Log.h"

namespace Platform {

namespace {

FT_Library Library() {
  static FT_Library library = [] {
    FT_Library made = nullptr;
    if (FT_Init_FreeType(&made)) throw std::runtime_error("FreeType does not start");
    return made;
  }();
  return library;
}

hb_font_t* ShapesOf(FT_Face face) {
  // The HarfBuzz face holds its own reference to the FreeType face, and the font holds one to the
  // HarfBuzz face, so the local one can be dropped.
  hb_face_t* shapes = hb_ft_face_create_referenced(face);
  hb_font_t* font = hb_font_create(shapes);
  hb_face_destroy(shapes);
  return font;
}

float CapHeightOf(FT_Face face) {
  auto* table = static_cast<TT_OS2*>(FT_Get_Sfnt_Table(face, FT_SFNT_OS2));
  // Without a usable height in the OS/2 table, 0.7 of the ascender stands in.
  float height = table && table->sCapHeight > 0 ? table->sCapHeight : face->ascender * 0.7f;
  return height / face->units_per_EM;
}

}

std::shared_ptr<Face> Face::Load(const std::filesystem::path& file, float slant) {
  FT_Face face = nullptr;
  // Bitmap fonts are refused, as the measures are divided by units_per_EM, which matters for
  // scalable faces.
  if (FT_New_Face(Library(), file.c_str(), 0, &face) || !FT_IS_SCALABLE(face)) {
    if (face) FT_Done_Face(face);
    Log::Error("{} is not a font that can be used.", file.string());
    return nullptr;
  }
  if (slant != 0) {
    // In 16.16 fixed point 0x10000 is 1, so a slant of 0.2 becomes 13107 and moves x by 0.2 of y.
    FT_Matrix lean{0x10000, FT_Fixed(slant * 0x10000), 0, 0x10000};
    FT_Set_Transform(face, &lean, nullptr);
  }
  return std::shared_ptr<Face>(new Face(face));
}

Face::Face(FT_Face face)
    : Handle(face),
      Shapes(ShapesOf(face)),
      Ascent(float(face->ascender) / face->units_per_EM),
      Descent(float(-face->descender) / face->units_per_EM),
      LineHeight(float(face->height) / face->units_per_EM),
      CapHeight(CapHeightOf(face)) {}

Face::~Face() {
  hb_font_destroy(Shapes);
  FT_Done_Face(Handle);
}

std::uint32_t Face::GlyphOf(char32_t letter) const { return FT_Get_Char_Index(Handle, letter); }

}
