#pragma once
#include "mirel/Mirel.h"
#include "pelto/ui/Template.h"

namespace Mirel {

// A living sample of everything that screens are made of.
class Gallery : public Component {};

extern const Template<Gallery> GalleryTemplate;

}
