#pragma once
#include "drive/previews/Previews.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/header/HeaderController.h"

namespace Drive {

// Sample values for the header of a screen's preview, in place of Init.
void FillHeader(HeaderController&, HeaderMode);
void FillHeader(HeaderController&, PuzzleType, PuzzlePlayMode = PuzzlePlayMode::DailyRegular);

}
