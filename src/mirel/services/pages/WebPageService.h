/*
 * Offers a test of whether an address lies on the game's server, and a download that yields blocks
 * of text instead of HTML.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/pages/WebPage.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Pages {

// Fetches pages from the game's own server.
class WebPageService : public BaseService {
public:
  using BaseService::BaseService;

  bool IsOurs(std::string_view url) const;
  Task<ServiceResponse<WebPage>> Fetch(std::string url) const;
};

}
