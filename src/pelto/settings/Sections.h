#pragma once
#include "pelto/settings/AppSettings.h"
#include "platform/time/DateTimeOffset.h"

namespace Pelto {

struct PeltoSettings : ISettings {
  static constexpr std::string_view SectionName = "Tav.Pelto.Core.Interface.IPeltoSettings";

  std::string PrivateName;  // the name of the game's folder, both in the data folder and in the assets
  std::string FullPackageName;
  std::string AppleAppStoreId;
  std::string SteamId;
  std::string Version;
  int BuildNumber = 0;
  std::string BaseUrl;  // the server's address, without a slash at its end
  std::string ProductName;
  std::string FullProductName;
  std::string Environment;
  std::string StoreUrl;  // the page from which players get a new version
  int CanvasWidth = 0;
  int CanvasHeight = 0;
};
BOOST_DESCRIBE_STRUCT(PeltoSettings, (ISettings),
                      (PrivateName, FullPackageName, AppleAppStoreId, SteamId, Version, BuildNumber, BaseUrl,
                       ProductName, FullProductName, Environment, StoreUrl, CanvasWidth, CanvasHeight))

struct BuildInfoSettings : ISettings {
  static constexpr std::string_view SectionName = "Tav.Pelto.Core.Interface.IBuildInfoSettings";

  DateTimeOffset BuildDate;
  std::string GitHash;
};
BOOST_DESCRIBE_STRUCT(BuildInfoSettings, (ISettings), (BuildDate, GitHash))

struct GoogleSignInOAuthConfig : ISettings {
  static constexpr std::string_view SectionName = "Tav.Pelto.Plugins.Gsi.Settings.Interface.IGoogleSignInOAuthConfig";

  std::string WebClientServerId;
  std::string IOSClientId;
  std::string IOSUrlSchema;
};
BOOST_DESCRIBE_STRUCT(GoogleSignInOAuthConfig, (ISettings), (WebClientServerId, IOSClientId, IOSUrlSchema))

}
