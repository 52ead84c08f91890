namespace Quorvin.Match;

/// The numbers on the momentum meter.
public static class Momentum
{
    /// The momentum of a team with that strength at the start.
    public static int AtStart(int strength) => strength switch
    {
        < 24000 => Math.Max(20, (int)(strength * 0.1f)),
        < 35000 => 2400 + (int)((strength - 24000) * 0.08f),
        _ => 3280 + (int)((strength - 35000) * 0.05f),
    };

    /// The momentum of each side out of 100, as shown to players. The higher one is rounded down.
    public static (int Own, int Rival) SharesOf(int own, int rival)
    {
        if (own + rival <= 0) return (50, 50);
        int more = 100 * Math.Max(own, rival) / (own + rival);
        return own >= rival ? (more, 100 - more) : (100 - more, more);
    }
}
