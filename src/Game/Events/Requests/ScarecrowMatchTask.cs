/*
 * Loads the opponent of a scarecrow event for the caller, without storing it in Player.
 */
namespace Quorvin.Network;

public class ScarecrowMatchTask(uint id) : ApiTask<ScarecrowMatch>(Get, $"/scarecrows/{id}/matches")
{
    public ScarecrowMatch? ScarecrowMatch => Answer;
}
