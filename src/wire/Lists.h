#pragma once
#include "wire/Reward.h"

namespace Wire {

struct BadgesModel {
  std::vector<BadgeModel> Badges;
};
RECORD(BadgesModel, Badges)

// One page of the words that a dictionary gains and loses.
struct RespostaComNormalizacaoMin {
  std::string Rn;  // without accents
  std::string R;
};
RECORD(RespostaComNormalizacaoMin, Rn, R)

struct PaginationMin {
  long Total = 0;  // words on all pages
  int Page = 0;
  int Size = 0;
};
RECORD(PaginationMin, Total, Page, Size)

struct PalavraList {
  int Ver = 0;  // of the dictionary
  std::vector<RespostaComNormalizacaoMin> Add, Rem;
  PaginationMin Pg;
};
RECORD(PalavraList, Ver, Add, Rem, Pg)

}
