/*
 * Maps grade scores to ranks through minimum scores.
 */
namespace Quorvin.Model.Master;

[MasterTable("adventure_grade_scores")]
public class AdventureGradeScore : MasterRecord
{
    public int grade;
    public int minGradeScore;

    public Enum.AdventureRank Rank => (Enum.AdventureRank)grade;
}

public class MasterAdventureGradeScoreController : Table<AdventureGradeScore>
{
    /// <summary>
    /// The highest minimum that the score reaches wins, so rows needn't be sorted. With minimums
    /// 100 and 200, 150 gets the rank of 100, and 50 gets G.
    /// </summary>
    public Enum.AdventureRank CalculateRankByGradeScore(int gradeScore) =>
        ObjectList.Where(row => row.minGradeScore <= gradeScore).MaxBy(row => row.minGradeScore)?.Rank ?? Enum.AdventureRank.G;
}
