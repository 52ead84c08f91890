namespace Quorvin.Model.Master;

/// The part of a section within one month, with its number of days.
[MasterTable("success_months")]
public class SuccessMonth : MasterRecord
{
    public int sectionId;
    public int month;
    public int turn;
}

public class MasterSuccessMonthController : Table<SuccessMonth>
{
    RowIndex<int, SuccessMonth> Sections => field ??= new(this, row => row.sectionId);

    public IReadOnlyList<SuccessMonth> GetBySectionId(int sectionId) => Sections.All(sectionId);
}
