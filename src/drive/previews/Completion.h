#pragma once
#include "drive/previews/Previews.h"
#include "mirel/play/Game.h"
#include "mirel/play/completion/PuzzleCompleteScene.h"

namespace Drive {

// The completion screen of a game. The result needs its puzzle, its play and `Vitoria`; the rest are sample values.
Mirel::Play::PuzzleCompleteScene& AddCompletion(Builder& page, const Mirel::Play::Game&, Mirel::BasePuzzleResult&);

}
