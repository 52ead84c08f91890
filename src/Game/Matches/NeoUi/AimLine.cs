namespace Quorvin.Match.Game.NeoUi;

/// Shows the chance of one aim, and by how much an order changes it.
public sealed class AimLine : Component
{
    [Layout] readonly Text chance = null!;
    [Layout] readonly Text? gain;

    public void Set(AimChance aim)
    {
        chance.Value = $"{aim.After}%";
        if (gain == null) return;
        gain.Color = Theme.Color(aim.Gain < 0 ? "danger.text" : "ink.text");
        gain.Value = aim.Gain == 0 ? "" : AimChance.Signed(aim.Gain);
    }
}
