#include "mirel/app/Previews.h"

#include "mirel/alerts/AlertSamples.h"
#include "mirel/gallery/Gallery.h"

namespace Mirel {

std::span<const Preview> AllPreviews() {
  using enum Alerts::ErrorModalType;
  static const Preview all[] = {
      {"gallery", [](Builder& page) { page.Add(GalleryTemplate); }},
      {"alert-server", [](Builder& page) { Alerts::AddSample(page, Server); }},
      {"alert-offline", [](Builder& page) { Alerts::AddSample(page, ClientInternet, true); }},
      {"alert-fatal", [](Builder& page) { Alerts::AddSample(page, Fatal); }},
      {"alert-maintenance", [](Builder& page) { Alerts::AddSample(page, UnderMaintenance); }},
      {"alert-update", [](Builder& page) { Alerts::AddSample(page, ForceUpdate); }},
  };
  return all;
}

}
