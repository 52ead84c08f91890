namespace Quorvin.Workbench.Baseball;

/// An order that a skipper could choose at a stop.
/// <param name="IsChange">It also costs a player, whom no price tells.</param>
/// <param name="Gain">For the aim that the score asks for.</param>
sealed record OfferedCard(int Order, int Cost, bool IsChange, int Gain, int[] Gains)
{
    public bool IsAsGoodAs(OfferedCard other) => Cost <= other.Cost && Gains.Zip(other.Gains).All(gain => gain.First >= gain.Second);
}
