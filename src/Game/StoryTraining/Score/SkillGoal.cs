/*
 * Shows what is still missing for the next skill in the player's SkillPlan, and celebrates when
 * one becomes affordable. Show replaces the plan after each change of the score and compares the
 * number of reached goals with the previous plan. A celebration stays on display until GoOn or a
 * tap calls Renew, which fills in the next goal. Whenever the plan changes, Lead passes the
 * missing points on to the card manager for its suggestions.
 */
using Quorvin.Characters;
using Quorvin.Success.Data;
using Quorvin.Success.SkillSelection;

namespace Quorvin.SuccessCardGame.UI;

/// The skill that the run saves for, and the missing points. A tap selects another one.
public sealed class SkillGoal : Component
{
    [Layout] readonly Portrait face = null!;
    [Layout] readonly SkillTitle skill = null!;
    [Layout] readonly Image pointIcon = null!, tokenIcon = null!;
    [Layout] readonly Text points = null!, tokens = null!;
    [Layout] readonly SceneObject missing = null!, reached = null!;

    SkillPlan? plan;

    public StorySession? Session { get; set; }

    /// Raised when the player selects another skill.
    public event Action? OnChanged;

    public Model.Master.Skill? Skill => plan?.Next?.Skill;

    protected override void OnCreated() => Get<Button>()!.OnClick(() =>
    {
        // The plan has to change first, because the view, the suggestions and the listeners of the
        // event all read its next skill.
        plan?.Change();
        Session?.Flush();
        Renew();
        Lead();
        OnChanged?.Invoke();
    });

    /// A goal that was just reached stays until the player continues, because a story may come first.
    public void Show(SuccessScore score)
    {
        if (Session == null) return;
        // Without an earlier plan, the highest possible number stands in for the count, so the
        // first call never celebrates goals that were reached before.
        int story = Session.Story.storyId, before = plan?.Reached ?? int.MaxValue;
        plan = new(new(Player.SuccessOrder.MembersOf(story), story, new(score.CardScore, score.BondsEvidence), null, [],
            (row, girl) => row.CheckCondition(girl)), Session.Aims);
        Lead();
        if (plan.Reached <= before)
        {
            // While a celebration is on display, a further update without a new goal leaves it
            // alone.
            if (!reached.Active) Renew();
            return;
        }
        (missing.Active, reached.Active) = (false, true);
        AudioManager.I.PlaySe(Sound.Star);
        reached.Rect.Pop();
    }

    public void GoOn()
    {
        // Does nothing unless a celebration is showing, so it may be called for every selection of
        // cards.
        if (reached.Active) Renew();
    }

    // From now on, the suggestions take this skill into account.
    void Lead() => SuccessCardManager.I.Wanted = plan?.Next?.Missing.cardScore ?? default;

    void Renew()
    {
        // With no skill left to save for, the whole panel disappears.
        Object.Active = plan?.Next != null;
        if (plan?.Next is not { } next) return;
        (missing.Active, reached.Active) = (true, false);
        face.Shot = face.Shot with { Person = PersonIds.Of(next.Learner.Character.CharacterProfileId) };
        skill.SetSkill(next.Skill);
        Get<Hint>()!.Words = $"{next.Skill!.description}\n{Localize.I.Get("SuccessAimHint")}";
        var (cost, bonds) = next.Missing;
        // The number is the sum of all three kinds, but the icon shows only the first kind that is
        // missing. With power 0, speed 20 and technique 10, it is the shoe with 30.
        ShowMissing(pointIcon, points, cost.Sum, $"ui/icons/{(cost.Power > 0 ? "bat" : cost.Speed > 0 ? "shoe" : "glove")}");
        ShowMissing(tokenIcon, tokens, bonds.Count(),
            $"ui/items/soul-{(bonds.Power > 0 ? "red" : bonds.Speed > 0 ? "blue" : "green")}");
    }

    static void ShowMissing(Image icon, Text number, int amount, string picture)
    {
        // An amount of 0 hides the icon together with its number.
        icon.Object.Active = number.Object.Active = amount > 0;
        (icon.Picture, number.Value) = (Picture.Find(picture), $"{amount}");
    }
}
