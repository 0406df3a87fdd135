#pragma once
#include "wire/Reward.h"

namespace Wire {

struct BadgesModel {
  std::vector<BadgeModel> Badges;
};
RECORD(BadgesModel, Badges)

// A page of the words that were added to a dictionary or removed from it.
struct RespostaComNormalizacaoMin {
  std::string Rn;  // the word without accents
  std::string R;
};
RECORD(RespostaComNormalizacaoMin, Rn, R)

struct PaginationMin {
  long Total = 0;  // the number of words on all pages
  int Page = 0;
  int Size = 0;
};
RECORD(PaginationMin, Total, Page, Size)

struct PalavraList {
  int Ver = 0;  // the dictionary's version
  std::vector<RespostaComNormalizacaoMin> Add, Rem;
  PaginationMin Pg;
};
RECORD(PalavraList, Ver, Add, Rem, Pg)

}
