using Quorvin.Model.Master;

namespace Quorvin.Model;

// Skills that are converted in higher classes.
public partial class Competition
{
    bool ConvertsSkills => Status?.CompetitionClass is { } own && MasterModel?.SkillConversionStartCompetitionClass is { } start && own >= start;

    /// The girls in the line-up who are affected by each conversion; null when there are none in this class.
    public Dictionary<CompetitionSkillConversion, List<Character>>? GetTargetCharactersDictionary() => ConvertsSkills && Player.Team.Data?.order is { } order
        ? Manager.Master.CompetitionSkillConversion.GetTargetCharactersDictionary(order, this)
        : null;

    /// The conversions that affect this card; null when there are none in this class.
    public List<CompetitionSkillConversion>? GetSkillConversionByCharacter(ICharacter character) => ConvertsSkills
        ? Manager.Master.CompetitionSkillConversion.CheckTargetCharacter(character, MasterModel!.competitionSkillConversionGroupId)
        : null;
}
