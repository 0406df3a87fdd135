/*
 * Maps paint names to colour tokens of the design system and applies them to solid images. The
 * table is shared, and DSColorView looks its colours up there by name.
 */
#include "mirel/widgets/controls/DSColor.h"

#include "pelto/design/DsImageSolid.h"

namespace Mirel {

const DSColor& DSColor::Default() {
  using enum ColorName;
  // Built on the first call and kept until the program ends, so references into it stay valid.
  // Names may share a token, as Fog and Stroke do with "line".
  static const DSColor colors{{
      {Yolk, "coin"},
      {Wood, "coin-lip"},
      {Ice, "xp-wash"},
      {Black, "ink"},
      {Palha, "coin-wash"},
      {Snow, "card"},
      {Fog, "line"},
      {DarkGrass, "ok-lip"},
      {Stroke, "line"},
      {Grass, "ok"},
      {Sand, "paper"},
      {Sunset, "flame"},
      {Tan, "segments"},
      {White, "on-medal"},
      {SearchFrenchRaspberry, "search-raspberry"},
      {SearchSafetyOrange, "search-orange"},
      {SearchPhilippineYellow, "search-yellow"},
      {SearchDarkLemonLime, "search-lime"},
      {SearchBlueMunsell, "search-teal"},
      {SearchPersianBlue, "search-blue"},
      {SearchDeepLilac, "search-lilac"},
      {SearchBrilliantRose, "search-rose"},
      {Fire, "bad"},
      {GrayC2, "faint"},
      {Gray7A, "soft"},
      {White600, "veil"},
      {GrayD9, "off"},
  }};
  return colors;
}

const DsColorComponent& DSColor::GetColor(ColorName name) const {
  auto found = std::ranges::find(ColorDatas, name, &ColorData::Name);
  // The search goes by name, so the order of rows doesn't matter, but a new ColorName without a
  // row ends up here.
  if (found == ColorDatas.end()) throw std::logic_error("Sem cor");
  return found->Color;
}

void DSColorView::SetColor(ColorName name) { Find<DsImageSolid>()->SetColor(DSColor::Default().GetColor(name)); }

}
