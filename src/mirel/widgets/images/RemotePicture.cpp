/*
 * Shows an icon and, once it is downloaded, a photo in its place. The icon's node serves as the
 * photo's LoadingGhost, so LazyImageController shows it during a download and hides it when a
 * picture arrives.
 */
#include "mirel/widgets/images/RemotePicture.h"

#include "mirel/widgets/images/LazyImageController.h"
#include "pelto/design/DsImage.h"

namespace Mirel::Images {

RemotePicture& RemotePicture::Add(Builder& ui, float size) {
  auto place = ui.Child("Picture", {size, size});
  auto& picture = place.Add<RemotePicture>();
  picture.loader_ = place.Add<LazyImageLoader>();
  picture.icon_ = place.Filling("Icon").Add<DsImage>("badge-star");

  auto photo = place.Filling("Photo");
  picture.photo_ = photo.Add<LazyImageController>();
  picture.photo_->Image = photo.Add<Image>();
  picture.photo_->LoadingGhost = picture.icon_->Owner();
  // Every picture in a list is visible, because lists create only visible cells.
  picture.photo_->IgnoreLazyLoad = true;
  photo.Here.SetActive(false);
  return picture;
}

void RemotePicture::Show(std::string_view icon, const Wire::ImageModel& image) {
  auto url = image.Url.value_or("");
  icon_->SetSprite(DsImageComponent(icon));
  // The photo's component must outlive the download, since Show can be called again with another
  // image.
  photo_->Init(url, /*selfDestruct=*/false);
  photo_->Owner().SetActive(!url.empty());
  // Has to follow Init, which clears IsLoaded if the address is new.
  icon_->Owner().SetActive(url.empty() || !photo_->IsLoaded());
  if (url.empty()) return;

  photo_->DefaultNoConnectionImage = icon_->GetSprite();
  photo_->CheckLoadImage();
  loader_->LoadImage(*photo_);  // tries again if the last download has failed
}

}
