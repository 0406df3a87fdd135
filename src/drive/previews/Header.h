#pragma once
#include "drive/previews/Previews.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/header/HeaderController.h"

namespace Drive {

// Fills the header of a screen's preview with sample values, instead of calling Init.
void FillHeader(HeaderController&, HeaderMode);
void FillHeader(HeaderController&, PuzzleType, PuzzlePlayMode = PuzzlePlayMode::DailyRegular);

}
