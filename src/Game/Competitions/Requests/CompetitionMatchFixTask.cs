/*
 * Reports the chosen opponent through the match task, with Patch as its method.
 */
namespace Quorvin.Network.Competition;

/// Decides on an opponent.
public class CompetitionMatchFixTask(int competitionId, ulong opponentId, int classId, bool challenge)
    : CompetitionMatchTask(competitionId, classId, challenge, Patch)
{
    protected override void PrepareRequest()
    {
        // Adds the class and mode, which this request needs besides the opponent.
        base.PrepareRequest();
        AddRequestBody("opponentUserId", opponentId);
    }
}
