#pragma once
#include <map>
#include <memory>
#include <mutex>
#include <string>

#include "platform/device/Journal.h"

namespace Platform {

// Stands in for a service that collects crashes. Nothing leaves the machine. Any thread may call its functions.
class CrashReports {
public:
  struct Report {
    std::string UserId;
    std::map<std::string, std::string> CustomKeys;
    Journal<std::string> Breadcrumbs, Errors;
  };

  static std::shared_ptr<CrashReports> Current();  // main thread only

  void SetUserId(std::string);
  void SetCustomKey(const std::string& key, std::string value);
  void AddBreadcrumb(std::string);
  void AddError(std::string);

  Report Read() const;

private:
  mutable std::mutex mutex_;
  Report report_;
};

}
