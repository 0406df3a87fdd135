#pragma once
#include "drive/previews/Previews.h"
#include "mirel/play/Game.h"
#include "mirel/play/completion/PuzzleCompleteScene.h"

namespace Drive {

// The result needs its puzzle, its play and `Vitoria`. The other values are samples.
Mirel::Play::PuzzleCompleteScene& AddCompletion(Builder& page, const Mirel::Play::Game&, Mirel::BasePuzzleResult&);

}
