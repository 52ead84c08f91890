/*
 * Finds the ranks of the pitcher bonus, either one by its number or those up to a limit, highest
 * first.
 */
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model;

public class MasterTeamSkillPitcherController : Table<TeamSkillPitcher>
{
    /// The lowest rank that there is.
    public int StartRank => TeamSkillOracle.StartRank(ObjectList);

    /// <summary>
    /// Without a limit the comparison is false for each row, and its negation keeps them all.
    /// </summary>
    public List<TeamSkillPitcher> GetWithLimitRank(int? upperLimit) => [.. ObjectList.Where(row => !(row.rank > upperLimit)).OrderByDescending(row => row.rank)];

    public TeamSkillPitcher? GetByRank(int rank) => ObjectList.Find(row => row.rank == rank);
}
