#pragma once
#include "mirel/services/coins/Payments.h"
#include "pelto/service/BaseService.h"
#include "wire/Prizes.h"

namespace Mirel::Coins {

// Redeems codes that start a seasonal mission. The server decides which codes are valid.
class PromoCodeService : public BaseService {
public:
  using BaseService::BaseService;

  // The code is sent as it was typed. If the server refuses it, the response is a success, and its result says why.
  Task<ServiceResponse<Wire::PromoCodeResultModel>> RedeemCode(std::string code);

private:
  Payments payments_;
};

}
