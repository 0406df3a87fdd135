/*
 * Sends a test's calls over HTTP and undoes what the server did to the answer. Ask adds the token
 * and the usual fields and hands the body to Post, which deciphers, unpacks and parses. A call
 * without an answer and a text that isn't JSON both end as null.
 */
#include "tests/server/Guest.h"

#include <httplib.h>

#include "pelto/api/Crypto.h"
#include "platform/data/Gzip.h"

namespace Server {

// The library gives up after five seconds, which a busy machine can take for a queue of calls.
static httplib::Client PatientClient(const std::string& url) {
  httplib::Client client(url);
  client.set_read_timeout(std::chrono::minutes(10));
  return client;
}

Json Guest::Ask(std::string_view path, Json fields) const {
  if (Token) fields["token"] = Token->ToString();
  Json usual{{"lang", Language}, {"country", "gb"}, {"appVersion", "1.0"}, {"buildNumber", "1"}, {"deviceType", "1"}};
  // update overwrites, so a lang or country among the caller's fields is lost. Another language is
  // chosen through Language.
  fields.update(usual);
  return Post(path, fields.dump());
}

Json Guest::Post(std::string_view path, std::string body) const {
  auto answer = PatientClient(Url).Post(fmt::format("/api/{}", path), body, "application/json");
  if (!answer) return nullptr;

  auto text = answer->body;
  auto encoding = answer->get_header_value("tavo-response");
  // Deciphering comes first because the server compresses before it enciphers. CipherKey must be
  // set for such an answer, since value throws without one. A step that fails leaves an empty
  // text, which doesn't parse and so becomes null.
  if (encoding.find("crypto") != std::string::npos) text = Crypto(CipherKey.value()).Decrypt(text).value_or("");
  if (encoding.find("gzip") != std::string::npos) text = Gunzip(text).value_or("");
  // The false turns exceptions off; a bad text gives a discarded value instead.
  auto envelope = Json::parse(text, nullptr, false);
  return envelope.is_discarded() ? nullptr : envelope;
}

std::optional<std::string> Guest::Get(std::string url) const {
  EXPECT_TRUE(url.starts_with(Url)) << url;
  // The client already has the server's address, so only the rest of the url is passed on.
  auto answer = PatientClient(Url).Get(url.substr(Url.size()));
  return answer && answer->status == 200 ? std::optional(answer->body) : std::nullopt;
}

}
