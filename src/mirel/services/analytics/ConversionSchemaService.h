#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

struct ConversionAcumulado;
struct ConversionDomain;

// Adds up the revenue of the ads that the player has seen, and reports in which range of the server's table it lies.
class ConversionSchemaService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // Downloads the table if its address has changed. Always succeeds: if the download fails, the older table stays.
  Task<ServiceResponse<>> Fetch();
  // Ignores negative and infinite amounts, and all amounts while there is no table.
  void OnAdRevenueReceived(double dollars);

private:
  Task<> Download(std::string url);

  std::shared_ptr<ConversionDomain> schema_;
  std::shared_ptr<ConversionAcumulado> totals_;
};

}
