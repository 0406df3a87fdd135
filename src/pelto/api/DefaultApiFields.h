#pragma once
#include "pelto/http/HttpData.h"

namespace Pelto {

// Removes the fields that every call to the server contains.
HttpData ClearDefaultApiFields(HttpData);

}
