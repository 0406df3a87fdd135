#pragma once
#include "mirel/services/schedule/NotificationBuilder.h"
#include "pelto/service/ServiceUtils.h"

namespace Mirel::Notifications {

// What the device was asked to show. Each builder is stored, so that a later run can cancel its notifications.
class Schedule {
public:
  using Test = std::function<bool(const NotificationBuilder&)>;

  explicit Schedule(const ServiceUtils& utils) : utils_(utils) {}

  void Add(NotificationBuilder);  // one that isn't valid is logged and left out
  void Cancel(const Test&);
  bool Has(const Test&) const;

  static Test Named(std::string identificador);

private:
  const ServiceUtils& utils_;
};

}
