/*
 * Remembers whether the request for notification permission has been recorded, so that
 * NotificationService::CanShowTutorial returns false from then on.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Notifications {

struct NotificationRequestAuthorization {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.NotificationRequestAuthorization";

  Guid Id;
  bool HasRequestedAuthorization = false;
};
BOOST_DESCRIBE_STRUCT(NotificationRequestAuthorization, (), (Id, HasRequestedAuthorization))

}
