#pragma once
#include "mirel/services/schedule/NotificationBuilder.h"
#include "pelto/service/ServiceUtils.h"

namespace Mirel::Notifications {

// The builders are stored, so that a later run can cancel the notifications.
class Schedule {
public:
  using Test = std::function<bool(const NotificationBuilder&)>;

  explicit Schedule(const ServiceUtils& utils) : utils_(utils) {}

  void Add(NotificationBuilder);  // logs and ignores an invalid builder
  void Cancel(const Test&);
  bool Has(const Test&) const;

  static Test Named(std::string identificador);

private:
  const ServiceUtils& utils_;
};

}
