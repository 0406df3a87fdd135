/*
 * Declares the helpers that fill a header with sample values for other previews.
 */
#pragma once
#include "drive/previews/Previews.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/header/HeaderController.h"

namespace Drive {

void FillHeader(HeaderController&, HeaderMode);
void FillHeader(HeaderController&, PuzzleType, PuzzlePlayMode = PuzzlePlayMode::DailyRegular);

}
