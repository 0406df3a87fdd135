#pragma once
#include "pelto/Pelto.h"
#include "platform/device/DeviceFacts.h"
#include "platform/device/InterfaceStyle.h"
#include "platform/geometry/Geometry.h"

namespace Pelto {

struct DeviceInfo {
  DeviceInfo() = default;
  DeviceInfo(const DeviceFacts&, Vec2 screen, float density);

  std::string Language, Country;  // in lower case: "pt", "br"
  std::string OsVersion;
  std::string Model;
  std::string ManufacturerModel;
  std::string HardwareId;
  int MemoryMegabytes = 0;
  std::string PhoneOrTablet = "phone";
  std::string Idfa;  // the advertisers' id for the device; a desktop has none

  // The server knows no other type.
  std::string Type = "android";
  int TypeId = 1;

  UserInterfaceStyle GetUserInterfaceStyle() const { return Platform::GetUserInterfaceStyle(); }
};

}
