/*
 * Gives services what they need to run in a test: settings, folders, an engine and a way to find
 * each other. A test adds its services, calls them and lets Wait step frames until a task is done.
 * Files live in a temporary folder that lasts as long as the world, so a service added later finds
 * what an earlier one stored.
 */
#pragma once
#include "pelto/service/BaseService.h"
#include "platform/frame/Engine.h"
#include "tests/platform/TemporaryFolder.h"

namespace Pelto {

// A run of the program without a screen, with the services that a test gives it.
struct ServiceWorld final : IServiceProvider {
  explicit ServiceWorld(std::string serverUrl = "http://127.0.0.1:1", std::string language = "en")
      : Utils({Settings(serverUrl), Made("assets"), Made("data"), Guid::One, *this, {}}) {
    Utils.ApiCaller->SetupLanguage(language);
  }

  template <class Service, class... Args>
  Service& Add(Args&&... args) {
    return AddAs<Service, Service>(std::forward<Args>(args)...);
  }
  // Under a base of its class.
  template <class Known, std::derived_from<Known> Service, class... Args>
  Service& AddAs(Args&&... args) {
    // Adding under the same type again replaces the former service, and references to it may then
    // dangle.
    auto service = std::make_shared<Service>(Utils, std::forward<Args>(args)...);
    Services[typeid(Known)] = service;
    return *service;
  }

  // Frames pass until the task is done.
  template <class T>
  T Wait(Task<T> task) {
    while (!task.Done()) Running.Frame(0);
    // Hands over the result or throws what the task failed with. A task that never ends keeps the
    // loop above going forever.
    return task.await_resume();
  }

  // Has to stay ahead of Utils, whose initializer already creates folders in it.
  TemporaryFolder Folder;
  Engine Running;
  ServiceUtils Utils;

private:
  std::filesystem::path Made(const char* folder) const {
    std::filesystem::create_directory(Folder / folder);
    return Folder / folder;
  }
  static std::shared_ptr<PeltoSettings> Settings(const std::string& serverUrl) {
    auto settings = std::make_shared<PeltoSettings>();
    settings->PrivateName = "pelto";
    settings->Version = "1.4.0";
    settings->BuildNumber = 7;
    settings->BaseUrl = serverUrl;
    return settings;
  }
  // Asking for a service that wasn't added throws std::out_of_range.
  IService& FindService(const std::type_info& wanted) const override { return *Services.at(wanted); }

  std::map<std::type_index, std::shared_ptr<IService>> Services;
};

}
