namespace Quorvin.Model;

/// What a girl at her highest level is on the way to: her awakening, with what the club holds of one thing that it takes, or limits beyond her own.
public sealed record GrowthGoal(int Held, int Needed, string? Thing = null, string ThingType = "", int ThingId = 0)
{
    public bool IsAwakening => Thing != null;
    public double Share => Held / (double)Needed;

    public string Words => Localize.I.Format(IsAwakening ? "GoalAwakening" : "GoalBeyond", Progress);

    // Two sums of money have no room on a button.
    string Progress => Needed < 1000 ? $"{Held}/{Needed}" : $"{(int)(100 * Share)}%";
}
