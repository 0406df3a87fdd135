#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows and tells of a SecretWord.
namespace Mirel::SecretWord {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
