#include "pelto/app/PauseListener.h"

#include <filesystem>

#include "platform/log/Log.h"

namespace Pelto {

SkipPauseKey::~SkipPauseKey() {
  if (Unskipped) return;
  Log::Info("O método '{}' no arquivo:linha '{}:{}' registrou um SkipPause, mas não chamou Unskip",
            Taken.function_name(), Taken.file_name(), Taken.line());
}

}
