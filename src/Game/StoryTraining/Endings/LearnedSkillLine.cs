/*
 * Fills one row from a LearnedSkill. Show looks up the girl's place in the player's current team
 * each time it runs, so a later change of the order appears only after another call.
 */
using Quorvin.Success.SkillSelection;

namespace Quorvin.GUI;

/// A girl, her position, and the skill that she has learned. A hint explains its effect in matches.
public sealed class LearnedSkillLine : Component
{
    [Layout] readonly Text girl = null!, place = null!;
    [Layout] readonly SkillTitle skill = null!;

    public void Show(LearnedSkill learned)
    {
        girl.Value = learned.Girl.ProfileMaster?.firstName ?? "";
        place.Value = PlaceOf(learned.Girl);
        skill.SetSkill(learned.Skill);
        Get<Hint>()!.Words = learned.Skill.description;
    }

    /// <summary>
    /// The first matching case wins: a starting member with a pitcherTurn of 2 is shown as a
    /// pitcher, without her batting order. Missing team data or a missing order also gives null, so
    /// she counts as not in the team.
    /// </summary>
    static string PlaceOf(Character girl) => Player.Team.Data?.order?.Characters.Find(cell => cell.id == girl.id) switch
    {
        null => Localize.I.Get("StoryTrainingNotInTeam"),
        { pitcherTurn: > 0 } => Localize.I.Get("StoryTrainingPitches"),
        { IsStartingMember: true } cell => Localize.I.Format("StoryTrainingBats", cell.battingOrder),
        _ => Localize.I.Get("StoryTrainingOnBench"),
    };
}
