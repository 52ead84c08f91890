namespace Quorvin.Model;

public class MatchGameSituation
{
    public int outCount;
    public int offenceScore;
    public int defenseScore;

    /// The players on first, second and third base; 0 for nobody.
    public ulong[] baseSituation = new ulong[3];
}
