namespace Quorvin.Model;

public partial class AdventureEndingRecord
{
    public string recordType = "";
    public long clearedAt;
    public int gradeScore;
    public int teamGradeScore;
}
