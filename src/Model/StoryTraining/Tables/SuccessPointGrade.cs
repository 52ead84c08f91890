namespace Quorvin.Model.Master;

/// The minimum score for a grade in this story, and the grade's bonus on club budget.
[MasterTable("success_point_grades")]
public class SuccessPointGrade : MasterRecord
{
    public int storyId;
    public int grade;
    public int minimumTotalScore;
    public int clubBudgetBonusPercentage;

    public string Letter => LetterOf(grade);

    /// The spelling for players.
    public static string LetterOf(int grade) => (Enum.StoryRank)Math.Clamp(grade, 0, (int)Enum.StoryRank.SSS) switch
    {
        Enum.StoryRank.SS => "S+",
        Enum.StoryRank.SSS => "S++",
        var rank => $"{rank}",
    };

    /// The best grade that the score reaches.
    public static SuccessPointGrade? Of(int storyId, int totalScore) =>
        Manager.Master.SuccessPointGrade.Where(row => row.storyId == storyId && row.minimumTotalScore <= totalScore).MaxBy(row => row.minimumTotalScore);

    /// The next better grade; null for the best one.
    public static SuccessPointGrade? Above(int storyId, int totalScore) =>
        Manager.Master.SuccessPointGrade.Where(row => row.storyId == storyId && row.minimumTotalScore > totalScore).MinBy(row => row.minimumTotalScore);
}
