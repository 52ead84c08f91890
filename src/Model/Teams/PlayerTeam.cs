/*
 * Holds the team that PlayerTeamController requires to be valid.
 */
namespace Quorvin.Model;

public class PlayerTeam
{
    public Team? order;
}
