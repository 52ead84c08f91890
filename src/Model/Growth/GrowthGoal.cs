namespace Quorvin.Model;

/// What a girl at her highest level is on the way to: her awakening, with the crystals that the club holds for it, or limits beyond her own.
public sealed record GrowthGoal(bool IsAwakening, int Held, int Needed)
{
    public string Words => Localize.I.Format(IsAwakening ? "GoalAwakening" : "GoalBeyond", Held, Needed);
}
