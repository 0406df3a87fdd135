#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Calendar.h"

namespace Mirel::Calendar {

// The days of this month, and what there is to play on each.
class CalendarService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  const Wire::CalendarioModel& CurrentMonth() const { return Month; }
  // The games of a day then stand in the order in which they are shown. Those that aren't shown are left out.
  void SetCurrentMonth(Wire::CalendarioModel);

private:
  Wire::CalendarioModel Month;
};

}
