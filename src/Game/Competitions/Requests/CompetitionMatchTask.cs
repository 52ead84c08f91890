/*
 * Loads the opponents with the price and remaining number of rematches. Derived tasks reuse its
 * body and answer and change only the method, the path ending or added values.
 */
using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// The opponents to choose from.
public class CompetitionMatchTask(int competitionId, int classId, bool challenge, ApiTask.RequestMethod method = ApiTask.RequestMethod.Get, string detail = "")
    : ApiTask<CompetitionMatchTask.CompetitionMatchResponse>(method, $"/competitions/{competitionId}/matches{detail}")
{
    public sealed class CompetitionMatchResponse
    {
        public int todayRemainRematchCount;
        public ulong requiredRematchClubBudget;
        public List<CompetitionMatch> matches = [];
    }

    public CompetitionMatchResponse? MatchResponse => Answer;

    /// <summary>
    /// An override has to call this, or the class and mode are missing from its request.
    /// </summary>
    protected override void PrepareRequest()
    {
        AddRequestBody("competitionClassId", classId);
        AddRequestBody("isNationalChallenge", challenge);
    }
}
