/*
 * Declares the Play::Game value for Permuto and the functions it is made of.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Permuto {

Play::Game PermutoGame();

Tutorial::PuzzleOnboardingConfig PermutoTutorials();
/* This and the next three expect a PermutoResult behind the reference. */
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);
void AddCounters(const BasePuzzleResult&, Analytics::PuzzleOutcome&);
Play::ResultBonus BonusOf(const BasePuzzleResult&, const Play::BonusTerms&);

}
