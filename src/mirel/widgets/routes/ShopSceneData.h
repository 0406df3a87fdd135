/*
 * Names the shop's screen, and takes its other data from HeaderSceneData.
 */
#pragma once
#include "mirel/widgets/routes/HeaderSceneData.h"

namespace Mirel {

struct ShopSceneData : HeaderSceneData {
  std::string SceneName() const override { return "Shop"; }
};

}
