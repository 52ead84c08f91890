namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;

/// One aim on the card of an order: how likely it is without the order and with it. What stays the same is small.
public sealed class AimLine : Component
{
    [Layout] readonly Text subject = null!, before = null!, chance = null!, same = null!;
    [Layout] readonly SceneObject change = null!, best = null!;

    /// <param name="isBest">No other order helps it more.</param>
    public void Set(AimChance aim, bool isBest)
    {
        subject.Value = Localize.I.Get($"{aim.Key}Short");
        change.Active = before.Object.Active = aim.Gain != 0;
        same.Object.Active = aim.Gain == 0;
        before.Value = $"{aim.Before}→";
        chance.Value = same.Value = $"{aim.After}%";
        chance.Colour = Theme.Colour(isBest ? "white" : aim.Gain > 0 ? "success.text" : "danger.text");
        best.Active = isBest;
    }
}
