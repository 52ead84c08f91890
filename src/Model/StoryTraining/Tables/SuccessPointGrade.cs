namespace Quorvin.Model.Master;

/// From which score on a run of this story has a grade, and what that adds to the club's budget.
[MasterTable("success_point_grades")]
public class SuccessPointGrade : MasterRecord
{
    static readonly string[] letters = ["G", "F", "E", "D", "C", "B", "A", "S", "S+", "S++"];

    public int storyId;
    public int grade;
    public int minimumTotalScore;
    public int clubBudgetBonusPercentage;

    public string Letter => LetterOf(grade);

    public static string LetterOf(int grade) => letters[Math.Clamp(grade, 0, letters.Length - 1)];

    /// The best grade for which the score is enough.
    public static SuccessPointGrade? Of(int storyId, int totalScore) =>
        Manager.Master.SuccessPointGrade.Where(row => row.storyId == storyId && row.minimumTotalScore <= totalScore).MaxBy(row => row.minimumTotalScore);

    /// The one that was just out of reach; null after the best one.
    public static SuccessPointGrade? Above(int storyId, int totalScore) =>
        Manager.Master.SuccessPointGrade.Where(row => row.storyId == storyId && row.minimumTotalScore > totalScore).MinBy(row => row.minimumTotalScore);
}
