#pragma once
#include "pelto/Pelto.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/WallClock.h"

namespace Pelto {

// This installation of the game, whoever plays.
struct Device {
  static constexpr std::string_view StoreName = "Tav.Pelto.Dovra.Domain.Device";

  Guid Id = Guid::Random();
  DateTime DateCreated = WallClock::UtcNow();

  // The dates since the first launch, in UTC.
  int CohortDay() const { return (WallClock::UtcNow().Date() - DateCreated.Date()).Days(); }
};
BOOST_DESCRIBE_STRUCT(Device, (), (Id, DateCreated))

// Which of the retention milestones, in days since the first launch, the player has reached.
struct DeviceAnalytics {
  static constexpr std::string_view StoreName = "Tav.Pelto.Dovra.Domain.DeviceAnalytics";
  static constexpr int DiasParaEventosDeRetencao[] = {1, 7, 30, 180};

  // Those reached since the last time.
  std::vector<int> VerificaDiasParaEvento(const Device&);

  Guid Id;  // of the device
  int LastRetentionDay = 0;
};
BOOST_DESCRIBE_STRUCT(DeviceAnalytics, (), (Id, LastRetentionDay))

}
