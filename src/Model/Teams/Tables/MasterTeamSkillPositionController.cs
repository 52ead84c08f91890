/*
 * Finds the ranks of the defense bonus by part of the field, either one exact rank or those up to
 * a limit.
 */
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model;

using TargetPositionType = TeamSkillPosition.TargetPositionType;

public class MasterTeamSkillPositionController : Table<TeamSkillPosition>
{
    /// The lowest rank that there is.
    public int StartRank => TeamSkillOracle.StartRank(ObjectList);

    /// <summary>
    /// A null limit keeps each rank of this part, since comparing with null gives false. The
    /// descending order lets a search from the front meet the highest rank first.
    /// </summary>
    public List<TeamSkillPosition> GetListByPosition(TargetPositionType type, int? upperLimit) =>
        [.. ObjectList.Where(row => row.TargetPosition == type && !(row.rank > upperLimit)).OrderByDescending(row => row.rank)];

    public TeamSkillPosition? GetByPositionAndRank(TargetPositionType type, int rank) =>
        ObjectList.Find(row => row.TargetPosition == type && row.rank == rank);
}
