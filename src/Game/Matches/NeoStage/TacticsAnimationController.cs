namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Model.Master;

/// An order from the bench. One layout serves all orders.
public sealed class TacticsAnimationController : CharacterAnimationController
{
    [Layout] readonly Text caption = null!, title = null!, effect = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Marks level = null!;

    public void SetTactic(Tactic tactic)
    {
        title.Value = tactic.title;
        icon.Picture = IconAtlasManager.I.GetTacticsIcon(tactic.groupId);
        SetLevel(tactic.level);
        effect.Value = tactic.level > 0 ? "" : tactic.effectDescription;
    }

    /// For the stronger form, in which momentum carries the whole team.
    public void Ride()
    {
        (caption.Value, caption.Color) = (Localize.I.Get("MatchCutinRide"), title.Color);
        SetTriggerDelay("Ride");
    }

    /// Shows the newcomer's name in place of the order's, with her role above it.
    public void SetNewcomer(string name, string role) => (caption.Value, title.Value, effect.Value) = (role, name, "");

    /// For a sign that nobody has given. It has more text to read.
    public void SetSupposed(string from, string sign, string answer)
    {
        icon.Picture = IconAtlasManager.I.GetTacticsIcon(TacticGroup.ScratchNose);
        (caption.Value, title.Value, effect.Value) = (from, sign, answer);
        SetLevel(0);
        SetTriggerDelay("Supposed");
    }

    /// The level isn't shown if it is 1, because new players don't know levels yet.
    public void SetLevel(int value)
    {
        level.Object.Active = value > 1;
        level.Value = value;
    }
}
