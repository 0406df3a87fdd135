/*
 * Turns the outcome of an HTTP request into text, one "name: value" line per fact, through a
 * shared helper that formats values independently of the locale.
 */
#include "pelto/service/RequestText.h"

#include "platform/text/Format.h"

namespace Pelto {

std::string ToString(const HttpSupportCode& request, std::string_view url) {
  std::string lines;
  auto add = [&](std::string_view name, const FormatArgument& value) {
    lines += fmt::format("{}: {}\n", name, InvariantText(value));
  };
  // Without a status the line stays, with an empty value.
  add("HttpStatusCode", request.HttpStatusCode ? std::to_string(*request.HttpStatusCode) : "");
  add("Error", request.Error);
  add("IsNetworkError", request.IsNetworkError);
  add("IsHttpError", request.IsHttpError);
  add("HasInternet", request.HasInternet());
  add("HttpUrl", url);
  return lines;
}

}
