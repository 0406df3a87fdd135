#pragma once
#include "drive/Drive.h"
#include "pelto/ui/Builder.h"

namespace Drive {

void AddFeed(Builder& page, int posts);  // the social tab with a feed of that length

}
