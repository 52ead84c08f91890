namespace Quorvin.Model;

/// The player's place in a ranking.
public class UserRanking : PlayerRecord
{
    public uint rankingId;
    public int ranked;
    public int totalScore;
    public int remainFreeTickets;
    public int remainTickets;
    public int remainChallengeAmount;
    public List<int> highScoreRecords = [];
    public bool isAggregated;
    public int receivedAt; // Unix seconds; 0 while the rewards are unclaimed

    public override uint Id => rankingId;
}
