/*
 * Keeps only a pointer to the chosen culture, which must therefore outlive its use.
 */
#include "mirel/services/locale/WritingCulture.h"

namespace Mirel {

static const Culture* Chosen = nullptr;

const Culture& WritingCulture() { return Chosen ? *Chosen : Culture::Invariant(); }

void SetWritingCulture(const Culture& culture) { Chosen = &culture; }

}
