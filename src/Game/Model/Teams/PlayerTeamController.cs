/*
 * Counts the team as valid only once its order is present.
 */
namespace Quorvin.Model;

public class PlayerTeamController : PlayerModelController<PlayerTeam>
{
    public override bool IsValid() => Data?.order != null;
}
