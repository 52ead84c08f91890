/*
 * Adds the success order controller, which Holding registers for Player.Clear.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    public static readonly PlayerSuccessOrderController SuccessOrder = Holding(new PlayerSuccessOrderController());
}
