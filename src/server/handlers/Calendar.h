#pragma once
#include "platform/time/DateTimeOffset.h"
#include "server/store/Player.h"
#include "wire/Calendar.h"

namespace Server {

struct MonthRequest {
  DateTimeOffset Date;  // any day of the month, by the player's clock
};
BOOST_DESCRIBE_STRUCT(MonthRequest, (), (Date))

Wire::CalendarioModel GetMonth(const Player&, const MonthRequest&);

}
