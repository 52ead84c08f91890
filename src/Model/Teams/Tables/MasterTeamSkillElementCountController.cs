using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model;

public class MasterTeamSkillElementCountController : Table<TeamSkillElementCount>
{
    /// The lowest rank that there is.
    public int StartRank => TeamSkillOracle.StartRank(ObjectList);

    /// The highest rank first, here and in the tables of the other bonuses.
    public List<TeamSkillElementCount> GetListByElement(Enum.Element element, int? upperLimit) =>
        [.. ObjectList.Where(row => row.element == (int)element && !(row.rank > upperLimit)).OrderByDescending(row => row.rank)];

    public TeamSkillElementCount? GetByRankAndElement(int element, int rank) => ObjectList.Find(row => row.element == element && row.rank == rank);

    public TeamSkillElementCount? GetByElementBonusData(ElementBonus elementBonus) => GetByRankAndElement((int)elementBonus.Element, elementBonus.Rank);
}
