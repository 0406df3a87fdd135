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
  bool InsertEmailTexts = false;                                    // that tell where to write and what to leave alone
  std::optional<ServiceResponse<>> Response;                        // what failed …
  const Pelto::ApiCallerStatistics* ApiCallerStatistics = nullptr;  // … among all these calls
  std::string Exception;
  std::string AdditionalData;
};

// What support has to know, line by line: who plays, where, with which version, and what went wrong.
std::string GetPlayerData(const ServiceUtils&, const PlayerDataRequest&);

// Ends each line with CR LF, as e-mails need it.
std::string FixTextLineBreaks(std::string_view);

}
