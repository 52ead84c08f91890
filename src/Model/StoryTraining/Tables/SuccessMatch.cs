/*
 * Describes matches and finds the one of a section, through an index by sectionId. The lookup
 * gives a single row, so a section should not have several.
 */
namespace Quorvin.Model.Master;

/// The match at the end of a section.
[MasterTable("success_matches")]
public class SuccessMatch : MasterRecord
{
    public int sectionId;
    public string title = "";
    public bool forceGameOver;
    public int successEnemyId;
    public int beforeEpisodeId;
    public int afterWinEpisodeId;
    public int afterLoseEpisodeId;
    /// <summary>
    /// Refers to the SuccessMatchCondition rows with the same conditionGroup.
    /// </summary>
    public int conditionGroup;
}

public class MasterSuccessMatchController : Table<SuccessMatch>
{
    RowIndex<int, SuccessMatch> Sections => field ??= new(this, row => row.sectionId);

    public SuccessMatch? GetBySectionId(int sectionId) => Sections.First(sectionId);
}
