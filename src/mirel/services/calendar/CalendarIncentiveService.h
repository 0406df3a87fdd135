#pragma once
#include "mirel/services/calendar/CalendarIncentive.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Calendar {

// Tells the player a few times that past days can still be played.
class CalendarIncentiveService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadCalendarIncentive();
  bool CanShowModal() const;
  void CountView();

private:
  std::shared_ptr<CalendarIncentive> incentive_;
};

}
