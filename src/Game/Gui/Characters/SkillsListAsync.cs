using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// All skills with which somebody plays this match, and those that she was born with.
public sealed class SkillsListAsync : Component
{
    [Layout] readonly SkillsDetail inbornSkillsGrid = null!, orivelleSkillsGrid = null!;

    /// <param name="isCaptain">Of the player's team in this match.</param>
    public void Set(ICharacter character, bool isCaptain)
    {
        var profile = Player.CharacterProfiles.GetOrCreateByProfileId(character.CharacterProfileId);
        List<Model.Skill> played = [.. character.AvailableSkills, .. character.SkillsByLink, .. profile.CharacterSkills, .. isCaptain ? profile.CaptainSkills : []];
        orivelleSkillsGrid.Set(played, character.SkillSlots, SkillsDetail.MaxSlots);
        var inborn = character.InbornSkills.WorriesLast();
        inbornSkillsGrid.Set(inborn, inborn.Count, inborn.Count);
    }
}
