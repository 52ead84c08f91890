namespace Quorvin.Workbench.Baseball;

/// An order that the player could choose at a stop.
/// <param name="IsChange">It also replaces a player, which the price doesn't include.</param>
/// <param name="Gain">For the goal that the score requires.</param>
sealed record OfferedCard(int Order, int Cost, bool IsChange, int Gain, int[] Gains)
{
    public bool IsAsGoodAs(OfferedCard other) => Cost <= other.Cost && Gains.Zip(other.Gains).All(gain => gain.First >= gain.Second);
}
