/*
 * Gives Player its account and item controllers; PointResource reads balances through User.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    public static readonly PlayerUserController User = Holding(new PlayerUserController());
    public static readonly PlayerItemController Item = Holding(new PlayerItemController());
}
