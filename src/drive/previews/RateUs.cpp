/*
 * Registers two dialogs about rating the game, shown just as their templates build them.
 */
#include "mirel/widgets/review/RateUs.h"

#include "drive/previews/Previews.h"

namespace Drive {

namespace {

const RegisterPreviews Registered{
    {"rate-us", [](Builder& page) { AddDialog(page, Dialogs::RateUsModalTemplate); }},
    {"rate-us-feedback", [](Builder& page) { AddDialog(page, Dialogs::RateUsFeedbackModalTemplate); }},
};

}

}
