/*
 * Describes a reward of coins, XP and perhaps a badge.
 */
#pragma once
#include "platform/data/Guid.h"
#include "wire/Record.h"

namespace Wire {

struct ImageModel {
  std::optional<std::string> Url;
};
RECORD(ImageModel, Url)

struct BadgeModel {
  Guid Id;
  std::string Name;
  std::string Identificador;
  ImageModel Image;
};
RECORD(BadgeModel, Id, Name, Identificador, Image)

struct RewardModel {
  int Coins = 0;
  int Xp = 0;
  /* Null stands for no badge, as 0 does for no coins or XP. */
  std::optional<BadgeModel> Badge;
};
RECORD(RewardModel, Coins, Xp, Badge)

}
