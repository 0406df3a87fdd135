#pragma once
#include "pelto/http/HttpData.h"

namespace Pelto {

// The request without what every call to the server carries.
HttpData ClearDefaultApiFields(HttpData);

}
