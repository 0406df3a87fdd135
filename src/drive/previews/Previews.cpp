/*
 * Gathers the previews of all registrars in one list, sorted again by name after every addition,
 * and builds the sample screen and shade that lie behind dialogs.
 */
#include "drive/previews/Previews.h"

#include "drive/gallery/Gallery.h"
#include "platform/scene/Canvas.h"

namespace Drive {

namespace {

// A static inside a function is created on first use. Registrars are globals in several files,
// whose order of initialization is not fixed, so a plain global list might not exist yet.
std::vector<Preview>& Registry() {
  static std::vector<Preview> previews;
  return previews;
}

}

RegisterPreviews::RegisterPreviews(std::initializer_list<Preview> previews) {
  Registry().insert(Registry().end(), previews);
  std::ranges::sort(Registry(), {}, &Preview::Name);
}

std::span<const Preview> AllPreviews() { return Registry(); }

void AddBackdrop(Builder& page) { page.Add(GalleryTemplate); }

Builder AddScrim(Builder& page) {
  AddBackdrop(page);
  auto scrim = page.Filling("Scrim");
  scrim.Add<Canvas>(30).OverrideSorting(true);
  return scrim.Filling("Shade").Boxed("scrim");
}

void AddDialog(Builder& page, const LegacyModalSceneData& dialog) { dialog.SetUp(dialog.Build(AddScrim(page).Here)); }

}
