namespace Quorvin.Model;

public class ScarecrowResult
{
    public List<ScarecrowRanking> rankings = [];

    public int GetRankInAllRanking() => rankings.Find(ranking => ranking.rankingType == SharedConstants.I.scarecrow.rankingType.all)?.rank ?? 0;
}
