namespace Quorvin.Model;

/// One requirement of a girl's awakening, and the available amount.
public sealed record GrowthGoal(int Held, int Needed, string Thing, string ThingType, int ThingId = 0)
{
    public double Share => Held / (double)Needed;
}
