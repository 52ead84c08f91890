/*
 * Gives Player its character and team controllers, each passed through Holding as it is created.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    public static readonly PlayerCharacterController Character = Holding(new PlayerCharacterController());
    public static readonly PlayerTeamController Team = Holding(new PlayerTeamController());
}
