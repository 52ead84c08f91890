namespace Quorvin.Model;

/// What a girl at her highest level is on the way to: her awakening, with what the club holds of one thing that it takes, or limits beyond her own.
public sealed record GrowthGoal(int Held, int Needed, string? Thing = null, string ThingType = "", int ThingId = 0)
{
    public bool IsAwakening => Thing != null;
    public double Share => Held / (double)Needed;

    /// The page of the awakening shows by itself how much is missing.
    public string Words => IsAwakening ? Localize.I.Get("GoalAwakening") : Localize.I.Format("GoalBeyond", Held, Needed);
}
