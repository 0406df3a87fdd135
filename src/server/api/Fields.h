#pragma once
#include "pelto/json/FormOf.h"
#include "server/api/Reply.h"

namespace Server {

// Reads the fields of a request into a record. The record's members have the same names, with a capital first letter.
// Numbers and flags may also be sent as texts. Only texts and optional members may be missing in the request.
Reply<> ReadFields(const Json& request, void* record, const ClassDescription&);

template <Described Record>
Reply<Record> ReadFields(const Json& request) {
  Record record;
  auto read = ReadFields(request, &record, DescriptionOf<Record>);
  if (!read) return std::unexpected(read.error());
  return record;
}

}
