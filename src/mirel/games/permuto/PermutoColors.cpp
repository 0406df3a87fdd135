/*
 * Derives a puzzle's four design colour names from one stem.
 */
#include "mirel/games/permuto/PermutoColors.h"

namespace Mirel::Permuto {

static const char* NameOf(PermutoColor color) {
  switch (color) {
    case PermutoColor::BrilliantRose: return "permuto-rose";
    case PermutoColor::DarkLemonLime: return "permuto-lime";
    case PermutoColor::DeepLilac: return "permuto";
    case PermutoColor::BlueMunsell: return "permuto-teal";
    default: return "permuto-blue";
  }
}

// DeepLilac gives permuto, permuto-lip, permuto-edge and permuto-wash. Colours without a case of
// their own become blue.
PermutoColors::PermutoColors(PermutoColor color)
    : Fill(NameOf(color)), Lip(Fill + "-lip"), Edge(Fill + "-edge"), Wash(Fill + "-wash") {}

}
