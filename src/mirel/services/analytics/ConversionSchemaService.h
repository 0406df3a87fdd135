#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

struct ConversionAcumulado;
struct ConversionDomain;

// Adds up what the player's ads have earned, and reports the range of the server's table in which the sum lies.
class ConversionSchemaService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // Downloads the table when its address has changed. Always succeeds: after a failure the older table stays.
  Task<ServiceResponse<>> Fetch();
  void OnAdRevenueReceived(double dollars);  // ignored without a table, and when it is negative or not finite

private:
  Task<> Download(std::string url);

  std::shared_ptr<ConversionDomain> schema_;
  std::shared_ptr<ConversionAcumulado> totals_;
};

}
