#include "pelto/device/DeviceInfo.h"

namespace Pelto {

namespace {

constexpr float SmallestTablet = 2.85f;  // the shorter side of the smallest tablet, in inches

// If the density is unknown, a long screen counts as a phone's.
bool IsPhone(Vec2 screen, float density) {
  auto [shorter, longer] = std::minmax({screen.X, screen.Y});
  return density > 0 ? shorter / density < SmallestTablet : longer > 1.6f * shorter;
}

}

DeviceInfo::DeviceInfo(const DeviceFacts& facts, Vec2 screen, float density)
    : Language(facts.Language),
      Country(facts.Country),
      OsVersion(facts.SystemVersion),
      Model(facts.Model),
      ManufacturerModel(facts.ProductName),
      HardwareId(facts.UniqueId),
      MemoryMegabytes(facts.MemoryMegabytes),
      PhoneOrTablet(IsPhone(screen, density) ? "phone" : "tablet"),
      Type("desktop") {}

}
