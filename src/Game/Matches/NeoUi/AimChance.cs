namespace Quorvin.Match.Game.NeoUi;

/// How likely one aim is, as things stand and with an order, in percent.
public readonly record struct AimChance(Aim Aim, int Before, int After)
{
    /// What the order brings to the side that gives it.
    public int Gain => After - Before;
}
