namespace Quorvin.Model;

/// The opponents that are offered, and what others cost.
public sealed class CompetitionMatchResponse
{
    public int todayRemainRematchCount;
    public ulong requiredRematchClubBudget;
    public List<CompetitionMatch> matches = [];
}
