#pragma once
#include <string_view>

#include <boost/describe.hpp>

namespace Pelto {

// A class is described once, and JSON and the database know it. The members that are named are stored, the others
// aren't:
//
//   struct Wallet {
//     static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Wallet";
//
//     Guid Id;
//     int Coins = 0;
//     bool Shaking = false;
//   };
//   BOOST_DESCRIBE_STRUCT(Wallet, (), (Id, Coins))
//
// Bases are named in the first brackets. A class with private state says BOOST_DESCRIBE_CLASS inside itself. A pointer
// to an abstract class holds any class that was registered. What is on disk or on the wire under a name of its own is
// stated in the class, so that the code can be renamed without touching anyone's data:
//
//   StoreName   the class is a document, and this is its store; each such class has its own
//   TypeName    its "_t", where it isn't the last part of the store's name or the name of the class
//   WireNames   the members that JSON calls otherwise: {{"CoinCount", "Coins"}}
struct WireName {
  std::string_view Member, Name;
};

template <class T>
concept Described = boost::describe::has_describe_members<T>::value;

}
