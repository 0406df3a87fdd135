#pragma once
#include <mutex>
#include <string>
#include <vector>

#include "drive/Drive.h"
#include "platform/log/Log.h"

namespace Drive {

// Notes the exceptions, missing texts and missing looks that game and server log while it exists.
class LogWatch {
public:
  LogWatch();
  ~LogWatch();

  // Forgets what was noted, and fails the step for the first line that contains none of these texts.
  void FailUnlessAllowed(const std::vector<std::string>& allowed);

private:
  void Hear(const LogOrigin&, std::string_view text);

  std::mutex mutex_;
  std::vector<std::string> faults_;
  Log::Listener previous_;
};

}
