namespace Quorvin.Model;

/// The available opponents, and the price of others.
public sealed class CompetitionMatchResponse
{
    public int todayRemainRematchCount;
    public ulong requiredRematchClubBudget;
    public List<CompetitionMatch> matches = [];
}
