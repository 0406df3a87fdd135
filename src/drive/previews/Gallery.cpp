/*
 * Registers the gallery's start page, made from its template, and five further pages whose build
 * functions are declared elsewhere.
 */
#include "drive/gallery/Gallery.h"

#include "drive/previews/Previews.h"

namespace Drive {

static const RegisterPreviews Registered{
    {"gallery", [](Builder& page) { page.Add(GalleryTemplate); }},
    {"gallery-controls", BuildControlsPage},
    {"gallery-motion", BuildMotionPage},
    {"gallery-effects", BuildEffectsPage},
    {"gallery-lists", BuildListsPage},
    {"gallery-board", BuildBoardPage},
};

}
