using Quorvin.Model.Master;

namespace Quorvin.Model;

// Skills that the higher classes replace.
public partial class Competition
{
    bool ConvertsSkills => Status?.CompetitionClass is { } own && MasterModel?.SkillConversionStartCompetitionClass is { } start && own >= start;

    /// Whom in the line-up each replacement concerns; null where no skill is replaced.
    public Dictionary<CompetitionSkillConversion, List<Character>>? GetTargetCharactersDictionary() => ConvertsSkills && Player.Team.Data?.order is { } order
        ? Manager.Master.CompetitionSkillConversion.GetTargetCharactersDictionary(order, this)
        : null;

    /// Those that concern this card; null where no skill is replaced.
    public List<CompetitionSkillConversion>? GetSkillConversionByCharacter(ICharacter character) => ConvertsSkills
        ? Manager.Master.CompetitionSkillConversion.CheckTargetCharacter(character, MasterModel!.competitionSkillConversionGroupId)
        : null;
}
