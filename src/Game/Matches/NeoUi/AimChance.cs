namespace Quorvin.Match.Game.NeoUi;

/// The chance of one aim without and with an order, in percent.
public readonly record struct AimChance(Aim Aim, int Before, int After)
{
    /// By how much the order improves the chance for the side that gives it.
    public int Gain => After - Before;

    /// The order serves the other aim of its moment, so that it may well lower this chance.
    public bool IsTraded { get; init; }

    public static string Signed(int gain) => gain < 0 ? $"−{-gain}" : $"+{gain}";
}
