/*
 * Finds base ranks by their number and gives the highest number in the table.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTeamSkillRankController : Table<TeamSkillRank>
{
    /// <summary>
    /// An empty table gives 0, where Max alone would throw.
    /// </summary>
    public int GetMaxRank() => ObjectList.Select(row => row.rank).DefaultIfEmpty().Max();

    public TeamSkillRank? GetByRank(int rank) => ObjectList.Find(row => row.rank == rank);
}
