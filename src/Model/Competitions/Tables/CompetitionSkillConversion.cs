/*
 * Describes which skill turns into which other within a group, and finds the cards concerned.
 * GetTargetCharactersDictionary takes the group from the tournament's master row and asks
 * CheckTargetCharacter about each character in the line-up.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_skill_conversions")]
public class CompetitionSkillConversion : MasterRecord
{
    public int groupId;
    public int beforeSkillId;
    public int afterSkillId;
}

public class MasterCompetitionSkillConversionController : Table<CompetitionSkillConversion>
{
    RowIndex<int, CompetitionSkillConversion> Groups => field ??= new(this, row => row.groupId);

    /// The skills of this card that are converted.
    public List<CompetitionSkillConversion> CheckTargetCharacter(ICharacter character, int groupId)
    {
        var rows = Groups.All(groupId);
        if (rows.Count == 0) return [];
        // Skills gained by link count like the card's own. The set removes duplicates, so a skill
        // present in both lists is no problem.
        var skills = character.Skills.Concat(character.SkillsByLink).Select(skill => skill.skillId).ToHashSet();
        return [.. rows.Where(row => skills.Contains(row.beforeSkillId))];
    }

    /// The girls in the line-up who are affected by each conversion.
    public Dictionary<CompetitionSkillConversion, List<Model.Character>> GetTargetCharactersDictionary(Team order, Model.Competition competition)
    {
        var targets = new Dictionary<CompetitionSkillConversion, List<Model.Character>>();
        // Without a master row the group is unknown, so the result is empty.
        if (competition.MasterModel is not { } master) return targets;
        // OfType skips cells without a character.
        foreach (var character in order.Characters.Select(cell => cell.Character).OfType<Model.Character>())
            foreach (var row in CheckTargetCharacter(character, master.competitionSkillConversionGroupId))
            {
                // An entry is made with its first owner, so conversions that concern nobody are
                // absent from the result.
                if (!targets.TryGetValue(row, out var owners)) targets[row] = owners = [];
                owners.Add(character);
            }
        return targets;
    }
}
