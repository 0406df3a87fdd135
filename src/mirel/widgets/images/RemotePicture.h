/*
 * Declares a picture that shows a downloaded photo in place of an icon; it must be created with
 * Add, which sets the references that Show uses.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "wire/Reward.h"

namespace Mirel::Images {

class LazyImageController;
class LazyImageLoader;

// Until the picture is loaded, the icon is shown.
class RemotePicture : public Component {
public:
  static RemotePicture& Add(Builder& ui, float size);

  void Show(std::string_view icon, const Wire::ImageModel& = {});

private:
  Ref<DsImage> icon_;
  Ref<LazyImageController> photo_;
  Ref<LazyImageLoader> loader_;
};

}

namespace Mirel {
using Images::RemotePicture;
}
