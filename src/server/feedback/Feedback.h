#pragma once

namespace Server {

class Registry;

// What players write when they don't like the game. It is kept in the table `feedback`.
void RegisterFeedback(Registry&);

}
