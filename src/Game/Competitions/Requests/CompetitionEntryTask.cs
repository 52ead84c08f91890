/*
 * Sends the chosen region, then records the entry in the player's model with the points and class
 * from the answer.
 */
namespace Quorvin.Network.Competition;

/// Enters a tournament for a region.
public class CompetitionEntryTask(int competitionId, int localId) : ApiTask<CompetitionEntryTask.Response>(Post, $"/competitions/{competitionId}/entry")
{
    public sealed class Response
    {
        public int point;
        public int competitionClassId;
        public bool isFirstEntry;
    }

    protected override void PrepareRequest() => AddRequestBody("localId", localId);

    protected override void UpdateModel()
    {
        // Needs only the request's own value, so it runs before the checks that guard the rest.
        if (Player.User.Data?.user is { } user) user.localId = localId;
        if (Player.Competition.CurrentCompetition is not { } current || Answer is not { } entry) return;
        current.Entry(competitionId, localId, entry.point, entry.competitionClassId);
        Player.Competition.FirstEntry = entry.isFirstEntry;
        // Reached only once the entry is recorded.
        Match.Context.DeleteOldRecordWhenEntry();
    }
}
