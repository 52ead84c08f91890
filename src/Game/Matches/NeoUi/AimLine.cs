namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;

/// What the order of a card makes of one aim.
public sealed class AimLine : Component
{
    [Layout] readonly Text subject = null!, chance = null!;

    public void Set(AimChance aim)
    {
        subject.Value = Localize.I.Get(aim.Aim.Key);
        chance.Value = $"{aim.After}%";
        chance.Colour = Theme.Colour(aim.Gain > 0 ? "success.text" : aim.Gain < 0 ? "danger.text" : "ink.textSoft");
    }
}
