#pragma once

namespace Server {

class Registry;

// Registers the call by which players say what they don't like. Their texts are stored in the table `feedback`.
void RegisterFeedback(Registry&);

}
