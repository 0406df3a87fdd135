/*
 * Keeps the number of views of the incentive modal as a database record described by Id and Views.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Calendar {

struct CalendarIncentive {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CalendarIncentive";

  Guid Id;
  int Views = 0;
};
BOOST_DESCRIBE_STRUCT(CalendarIncentive, (), (Id, Views))

}
