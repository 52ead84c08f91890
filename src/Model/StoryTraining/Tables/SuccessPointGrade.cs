namespace Quorvin.Model.Master;

/// From which score on a run of this story has a grade, and what that adds to the club's budget.
[MasterTable("success_point_grades")]
public class SuccessPointGrade : MasterRecord
{
    public int storyId;
    public int grade;
    public int minimumTotalScore;
    public int clubBudgetBonusPercentage;

    public string Letter => LetterOf(grade);

    /// As players read it.
    public static string LetterOf(int grade) => (Enum.StoryRank)Math.Clamp(grade, 0, (int)Enum.StoryRank.SSS) switch
    {
        Enum.StoryRank.SS => "S+",
        Enum.StoryRank.SSS => "S++",
        var rank => $"{rank}",
    };

    /// The best grade for which the score is enough.
    public static SuccessPointGrade? Of(int storyId, int totalScore) =>
        Manager.Master.SuccessPointGrade.Where(row => row.storyId == storyId && row.minimumTotalScore <= totalScore).MaxBy(row => row.minimumTotalScore);

    /// The one that was just out of reach; null after the best one.
    public static SuccessPointGrade? Above(int storyId, int totalScore) =>
        Manager.Master.SuccessPointGrade.Where(row => row.storyId == storyId && row.minimumTotalScore > totalScore).MinBy(row => row.minimumTotalScore);
}
