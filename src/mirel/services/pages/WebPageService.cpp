/*
 * Recognises addresses on the game's server and downloads pages from it as parsed blocks. The
 * page's own address goes along to the parser, which needs it to resolve relative links.
 */
#include "mirel/services/pages/WebPageService.h"

#include "wire/api/MirelSupportCode.h"

namespace Mirel::Pages {

bool WebPageService::IsOurs(std::string_view url) const {
  std::string_view server = Settings().BaseUrl;
  auto origin = server.substr(0, server.find('/', std::string_view("https://").size()));
  return url.starts_with(origin) && url.substr(origin.size()).starts_with('/');
}

Task<ServiceResponse<WebPage>> WebPageService::Fetch(std::string url) const {
  auto html = co_await Http().GetString(url, Wire::MirelSupportCode::GetConsentUrl);
  if (!html.Data) co_return Failure(html);
  co_return Success(WebPage::Read(*html.Data, url), html);
}

}
