namespace Quorvin.Model;

/// Where a school begins that enters a tournament.
public sealed class CompetitionEntrance
{
    public int point;
    public int competitionClassId;
    public bool isFirstEntry;
}
