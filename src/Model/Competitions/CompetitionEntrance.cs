namespace Quorvin.Model;

/// The starting state of a school that enters a tournament.
public sealed class CompetitionEntrance
{
    public int point;
    public int competitionClassId;
    public bool isFirstEntry;
}
