#pragma once
#include "server/api/Call.h"
#include "wire/Content.h"

namespace Server {

class Registry;

// A few WordChain puzzles that bring no rewards, and a prize for saying what one thinks of them.
void RegisterPlayTest(Registry&);

// The play test is off unless "PlayTest.Enabled" is overridden.
Wire::PlayTestOfferModel PlayTestOffer(const Call&);

}
