#pragma once
#include "pelto/Pelto.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/WallClock.h"

namespace Pelto {

// This installation of the game. When another account takes over, another record replaces this one.
struct Device {
  static constexpr std::string_view StoreName = "Tav.Pelto.Dovra.Domain.Device";

  Guid Id = Guid::Random();
  DateTime DateCreated = WallClock::UtcNow();

  int CohortDay() const { return (WallClock::UtcNow().Date() - DateCreated.Date()).Days(); }
};
BOOST_DESCRIBE_STRUCT(Device, (), (Id, DateCreated))

struct DeviceAnalytics {
  static constexpr std::string_view StoreName = "Tav.Pelto.Dovra.Domain.DeviceAnalytics";
  static constexpr int DiasParaEventosDeRetencao[] = {1, 7, 30, 180};

  // Returns the milestones that were reached since the last call.
  std::vector<int> VerificaDiasParaEvento(const Device&);

  Guid Id;  // the device's id
  int LastRetentionDay = 0;
};
BOOST_DESCRIBE_STRUCT(DeviceAnalytics, (), (Id, LastRetentionDay))

}
