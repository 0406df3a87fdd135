#pragma once
#include <string>

#include "platform/time/DateTimeOffset.h"
#include "server/store/Player.h"
#include "wire/Record.h"
#include "wire/puzzle/PuzzleType.h"

namespace Server {

struct Report {
  std::string Feedback;
  Guid PuzzleId;
  Wire::PuzzleType GameModeType{};
  int GameModeCategory = 0;  // a `Mode`, or 0
  DateTimeOffset PuzzleDate;
  std::string PlayerData;  // describes the device and the game's version
};
BOOST_DESCRIBE_STRUCT(Report, (), (Feedback, PuzzleId, GameModeType, GameModeCategory, PuzzleDate, PlayerData))

class Reports : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  void Add(const Report&, DateTime now);  // stores a repeated complaint about the same puzzle once
};

}
