/*
 * Describes one section of a training story: its months and its match are looked up in their own
 * tables by this row's id, and the controller finds the sections of a story through an index on
 * storyId.
 */
namespace Quorvin.Model.Master;

[MasterTable("success_sections")]
public class SuccessSection : MasterRecord
{
    public int storyId;
    public int sectionNumber;
    public string title = "";
    public int prologueEpisodeId;
    public int epilogueEpisodeId;

    public IReadOnlyList<SuccessMonth> Months => Manager.Master.SuccessMonth.GetBySectionId(id);
    /// <summary>
    /// Zero when the section has no months, so check for it before using the result as an id.
    /// </summary>
    public int FirstMonthsId => Months.FirstOrDefault()?.id ?? 0;
    public SuccessMatch? Match => Manager.Master.SuccessMatch.GetBySectionId(id);
}

public class MasterSuccessSectionController : Table<SuccessSection>
{
    RowIndex<int, SuccessSection> Stories => field ??= new(this, row => row.storyId);

    public IReadOnlyList<SuccessSection> GetByStoryId(int storyId) => Stories.All(storyId);
}
