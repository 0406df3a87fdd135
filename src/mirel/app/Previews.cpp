#include "mirel/app/Previews.h"

#include "mirel/gallery/Gallery.h"

namespace Mirel {

std::span<const Preview> AllPreviews() {
  static const Preview all[] = {
      {"gallery", [](Builder& page) { page.Add(GalleryTemplate); }},
  };
  return all;
}

}
