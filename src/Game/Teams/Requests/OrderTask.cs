/*
 * Fetches the team and replaces the held one with the answer.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The player's team.
public class OrderTask() : ApiTask<PlayerTeam>(Get, "/order")
{
    protected override void UpdateModel() => Player.Team.Set(Answer);
}
