namespace Quorvin.Model;

/// The player after resting, and what is left of the drink.
public sealed class RecoveryActResponse
{
    public User? user;
    public Item? item;
}
