/*
 * Collects the named fields of a request in a JSON object and writes them as text.
 */
#include "pelto/http/HttpData.h"

#include "pelto/json/NodraConverter.h"

namespace Pelto {

HttpData::HttpData(std::initializer_list<Field> fields) : data_(Json::object()) {
  for (const auto& [name, value] : fields) AddField(name, value);
}

HttpData& HttpData::AddField(std::string_view name, HttpValue value) {
  // Checked before anything is stored, so the first value stays when a name is repeated.
  if (data_.contains(name)) throw std::invalid_argument(fmt::format("The request has a field {} already", name));
  data_[name] = std::move(value.Node);
  return *this;
}

HttpData& HttpData::RemoveField(std::string_view name) {
  // Removing a field that doesn't exist does nothing.
  if (auto field = data_.find(name); field != data_.end()) data_.erase(field);
  return *this;
}

std::string HttpData::AsJson() const { return NodraConverter().ToJsonString(data_); }

}
