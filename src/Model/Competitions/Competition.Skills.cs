using Quorvin.Model.Master;

namespace Quorvin.Model;

// Skills that the higher classes replace.
public partial class Competition
{
    public Master.Competition? MasterModel => Manager.Master.Competition.Get(Id);

    /// Those that concern this card in the player's present class.
    public IEnumerable<CompetitionSkillConversion> GetSkillConversionByCharacter(ICharacter character)
    {
        if (MasterModel is not { skillConversionStartCompetitionClassId: not 0 } master || Status?.CompetitionClassId < master.skillConversionStartCompetitionClassId) return [];
        var skills = character.Skills.Concat(character.SkillsByLink).Select(skill => skill.skillId).ToHashSet();
        return Manager.Master.CompetitionSkillConversion.Where(row => row.groupId == master.competitionSkillConversionGroupId && skills.Contains(row.beforeSkillId));
    }
}
