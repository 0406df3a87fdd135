#pragma once
#include "mirel/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Calendar.h"

namespace Mirel::Calendar {

// The days of this month, and what there is to play on each.
class CalendarService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SetCurrentMonth(Wire::CalendarioModel month) { CurrentMonth = std::move(month); }

private:
  Wire::CalendarioModel CurrentMonth;
};

}
