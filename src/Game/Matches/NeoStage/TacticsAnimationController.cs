namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Model.Master;

/// An order from the bench. One layout serves all of them.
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

    /// In its stronger form it carries everybody along.
    public void Ride()
    {
        (caption.Value, caption.Colour) = (Localize.I.Get("MatchCutinRide"), title.Colour);
        SetTriggerDelay("Ride");
    }

    /// Her name stands where that of an order would, so the line above says what she comes for.
    public void SetNewcomer(string name, string role) => (caption.Value, title.Value, effect.Value) = (role, name, "");

    /// Nobody has given it, and there is more to read.
    public void SetSupposed(string from, string sign, string answer)
    {
        icon.Picture = IconAtlasManager.I.GetTacticsIcon(TacticGroup.ScratchNose);
        (caption.Value, title.Value, effect.Value) = (from, sign, answer);
        SetLevel(0);
        SetTriggerDelay("Supposed");
    }

    /// The first says nothing to those who haven't raised any.
    public void SetLevel(int value)
    {
        level.Object.Active = value > 1;
        level.Value = value;
    }
}
