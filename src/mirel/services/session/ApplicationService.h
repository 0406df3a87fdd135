#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseApplicationService.h"

namespace Mirel {

class ApplicationService : public BaseApplicationService {
public:
  ApplicationService(const ServiceUtils&, IBaseApplicationServiceHandler&);

  // Forgets the player on this device. With a reset the game starts again, as on the first day.
  void ClearAllData(bool reset);
};

}
