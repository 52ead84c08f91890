/*
 * Carries the rank and the high scores for one ranking type of a scarecrow event.
 */
namespace Quorvin.Model;

public class ScarecrowRanking
{
    public int rankingType;
    public int rank;
    public List<int> highScoreRecords = [];
}
