/*
 * Finds which skill conversions of a group apply to a card, and which characters of a line-up each
 * one concerns. The second search takes the group from the tournament's master row and repeats the
 * first for each character.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCompetitionSkillConversionController : Table<CompetitionSkillConversion>
{
    RowIndex<int, CompetitionSkillConversion> Groups => field ??= new(this, row => row.groupId);

    /// The skills of this card that are replaced.
    public List<CompetitionSkillConversion> CheckTargetCharacter(ICharacter character, int groupId)
    {
        var rows = Groups.All(groupId);
        if (rows.Count == 0) return [];
        // Linked skills count too, and the set keeps a skill found in both lists from mattering
        // twice.
        var skills = character.Skills.Concat(character.SkillsByLink).Select(skill => skill.skillId).ToHashSet();
        return [.. rows.Where(row => skills.Contains(row.beforeSkillId))];
    }

    /// Whom in the line-up each replacement concerns.
    public Dictionary<CompetitionSkillConversion, List<Character>> GetTargetCharactersDictionary(Team order, Competition competition)
    {
        var targets = new Dictionary<CompetitionSkillConversion, List<Character>>();
        if (competition.MasterModel is not { } master) return targets;
        // Cells without a character are skipped by OfType.
        foreach (var character in order.Characters.Select(cell => cell.Character).OfType<Character>())
            foreach (var row in CheckTargetCharacter(character, master.competitionSkillConversionGroupId))
            {
                // The list is made with its first owner, so no conversion has an empty one.
                if (!targets.TryGetValue(row, out var owners)) targets[row] = owners = [];
                owners.Add(character);
            }
        return targets;
    }
}
