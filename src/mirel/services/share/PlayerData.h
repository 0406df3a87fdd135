#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/ServiceResponse.h"
#include "pelto/service/ServiceUtils.h"

namespace Mirel::Share {

enum class ContactUsOrigin {
  Unknown,
  Settings,
  FatalError,
  ServerError,
  AdBlockerModal,
  UnderMaintenance,
  ForceUpdate
};

struct PlayerDataRequest {
  ContactUsOrigin Origin = ContactUsOrigin::Unknown;
  bool InsertEmailTexts = false;  // adds the lines that tell the player where to write and which lines to keep
  std::optional<ServiceResponse<>> Response;                        // the call that failed
  const Pelto::ApiCallerStatistics* ApiCallerStatistics = nullptr;  // counts all calls of this run
  std::string Exception;
  std::string AdditionalData;
};

// Lists what support needs to know, one fact a line: the player, the device, the game's version and what went wrong.
std::string GetPlayerData(const ServiceUtils&, const PlayerDataRequest&);

// Ends each line with CR LF, as e-mails require.
std::string FixTextLineBreaks(std::string_view);

}
