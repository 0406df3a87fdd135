#pragma once
#include "pelto/http/HttpResponse.h"
#include "platform/files/BackgroundFiles.h"
#include "platform/object/Object.h"

namespace Pelto {

class StreamingAssetsReader : public Object {
public:
  explicit StreamingAssetsReader(const std::filesystem::path& folder) : disk_(Files(folder)) {}

  const std::filesystem::path& BasePath() const { return disk_.Now().Root(); }
  bool Has(const std::string& path) const;  // false for a path that leads out of the folder
  Task<HttpResponse<std::string>> LoadText(std::string path, StepCode) const;
  Task<HttpResponse<std::string>> LoadBytes(std::string path, StepCode) const;

  // Reports a missing file like a page that is missing on a server.
  static HttpSupportCode Outcome(StepCode, std::error_code = {});

private:
  BackgroundFiles disk_;
};

}
