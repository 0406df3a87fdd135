#pragma once
#include <mutex>
#include <string>
#include <vector>

#include "drive/Drive.h"
#include "platform/log/Log.h"

namespace Drive {

// While it exists, it notes the exceptions, missing texts and missing looks that the game and the server log.
class LogWatch {
public:
  LogWatch();
  ~LogWatch();

  // Fails the step for the first noted line that contains none of these texts. Forgets all noted lines.
  void FailUnlessAllowed(const std::vector<std::string>& allowed);

private:
  void Hear(const LogOrigin&, std::string_view text);

  std::mutex mutex_;
  std::vector<std::string> faults_;
  Log::Listener previous_;
};

}
