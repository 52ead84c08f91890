/*
 * Builds the skills to display for one player, entirely in the constructor; callers then read
 * Skills. Sources are added in a fixed order, and most of them use up entries of the shared list
 * of reports, so an earlier source takes a report before a later one. After the tutorial, card
 * skills that the simulator doesn't list are dropped before the other sources follow.
 */
using Quorvin.Tutorial;
using LuaCharacter = Quorvin.Match.NeoLogic.LuaData.Character;
using LuaSkill = Quorvin.Match.NeoLogic.LuaData.Skill;

namespace Quorvin.Match.Data;

/// Combines a card's skills with what the simulator reports about them. Each report marks one skill as active, so of two equal
/// skills a single report marks only the first.
sealed class SkillList
{
    readonly PlayerBase player;
    readonly LuaCharacter character;
    /// <summary>
    /// This is the caller's own list, and building the skills removes entries from it.
    /// </summary>
    readonly List<int> firings;

    public SkillList(PlayerBase player, LuaCharacter character, List<int> firings)
    {
        (this.player, this.character, this.firings) = (player, character, firings);
        if (TutorialData.GetTutorialFinished())
        {
            Add(OwnSkills());
            KeepThoseOfTheMatch();
            Add(character.skills.Where(skill => skill.granted).Select(skill => skill.id));
            AddCaptainSkills();
            Add(SkillsOfMode());
            return;
        }
        // Copied before the next line uses up reports, so the simulator's skills can still match
        // them.
        var inEffect = firings.ToHashSet();
        Add(OwnSkills());
        if (player.opponent && Player.TutorialProgress.IsSameTutorialProgress(TutorialProgress.MatchPartAStart)) Add(character.skills, inEffect);
    }

    public List<Skill> Skills { get; } = [];

    /// <summary>
    /// Remove returns true if it found a report: with one report of 7, the first skill 7 is active
    /// and the second inactive.
    /// </summary>
    void Add(IEnumerable<Model.Skill> owned) =>
        Skills.AddRange(owned.Select(skill => new Skill(skill.skillId) { isInborn = skill.isInborn, inActive = !firings.Remove(skill.skillId) }));

    void Add(IEnumerable<int> ids) => Skills.AddRange(ids.Select(id => new Skill(id) { inActive = !firings.Remove(id) }));

    void Add(IEnumerable<LuaSkill> skills, ICollection<int> inEffect) =>
        Skills.AddRange(skills.Select(skill => new Skill(skill.id) { inActive = !inEffect.Contains(skill.id) }));

    IEnumerable<Model.Skill> OwnSkills()
    {
        if (player.PlayerCharacter is not { } shown) return [];
        var trusted = player.opponent ? null : shown.GetPlayerCharacterProfile()?.CharacterSkills;
        return [.. shown.Skills, .. shown.SkillsByLink, .. trusted ?? []];
    }

    void KeepThoseOfTheMatch()
    {
        // Granted skills are left out here because they are added separately afterwards.
        var known = character.skills.Where(skill => !skill.granted).Select(skill => skill.id).ToHashSet();
        Skills.RemoveAll(skill => !known.Contains(skill.id));
    }

    void AddCaptainSkills()
    {
        if (Context.LogicCore.Simulator is not { } simulator) return;
        var order = (player.opponent ? simulator.OpponentTeam() : simulator.PlayerTeam()).order;
        // Without a captain the comparison with null is false and nothing is added. Captain skills
        // have their own triggers and leave the reports alone.
        if (order.Captain()?.id == player.memberId) Add(order.captainSkills, order.triggeredCaptainSkill);
    }

    IEnumerable<int> SkillsOfMode()
    {
        var game = Context.GameData!;
        if (player.PlayerCharacter is { } shown)
            foreach (int skill in game.Mode.SkillsOf(shown, player.opponent)) yield return skill;
        // The selected tags add skills only to opponents.
        if (!player.opponent) yield break;
        foreach (var tag in game.SelectedTags)
            if (tag.GetTagType() == ChallengeTagType.OpponentSkill) yield return tag.effectValue;
    }
}
