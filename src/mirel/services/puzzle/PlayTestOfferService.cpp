#include "mirel/services/puzzle/PlayTestOfferService.h"

#include "pelto/database/Single.h"

namespace Mirel::Puzzle {

void PlayTestOfferService::Init(const Wire::PlayTestOfferModel& config) {
  Config = config;
  Offer = FirstOrNew<PlayTestOffer>(Documents());
  if (Offer->Iteration != config.Iteration) *Offer = {.Iteration = config.Iteration};
  Offer->PuzzleType = config.PuzzleType;
  Save(Documents(), Offer);
}

}
