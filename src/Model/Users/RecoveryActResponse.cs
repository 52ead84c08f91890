namespace Quorvin.Model;

/// The player after recovering stamina, and the remaining drinks.
public sealed class RecoveryActResponse
{
    public User? user;
    public Item? item;
}
