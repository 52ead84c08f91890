/*
 * Groups an optional user with characters and items, both empty by default.
 */
using Quorvin.Model;

namespace Quorvin.Iap;

public sealed class IapVerifyReceiptResponse
{
    public User? user;
    public List<Character> characters = [];
    public List<Item> items = [];
}
