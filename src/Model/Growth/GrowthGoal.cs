namespace Quorvin.Model;

/// One thing that the awakening of a girl takes, and what the club holds of it.
public sealed record GrowthGoal(int Held, int Needed, string Thing, string ThingType, int ThingId = 0)
{
    public double Share => Held / (double)Needed;
}
