/*
 * Combines card points and bonds evidence so that prices and earnings can be compared and
 * calculated as one value. The operators work on both parts separately and return new values.
 * Points of one kind never pay for another.
 */
using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// The points that a run earns, and the prices of skills and items in them.
public readonly record struct ExchangeResource(SuccessCardScore cardScore, SuccessBondsEvidence bondsEvidence)
{
    public static ExchangeResource Zero => default;

    /// <summary>
    /// Both parts must suffice; plenty of points can't replace missing evidence.
    /// </summary>
    public bool IsEnoughOf(ExchangeResource other) => cardScore.IsEnoughOf(other.cardScore) && bondsEvidence.IsEnoughOf(other.bondsEvidence);

    /// The points that are missing for this price.
    public ExchangeResource Beyond(ExchangeResource purse)
    {
        // Called on the price, with the purse as argument. Negative differences are surpluses and
        // become 0: a difference of 2, -4, 0 leaves 2, 0, 0 missing.
        var (points, tokens) = this - purse;
        return new(new(Math.Max(0, points.Power), Math.Max(0, points.Speed), Math.Max(0, points.Technique)),
            new(Math.Max(0, tokens.Power), Math.Max(0, tokens.Speed), Math.Max(0, tokens.Technique)));
    }

    public static ExchangeResource operator +(ExchangeResource a, ExchangeResource b) => new(a.cardScore + b.cardScore, a.bondsEvidence + b.bondsEvidence);
    public static ExchangeResource operator -(ExchangeResource a, ExchangeResource b) => new(a.cardScore - b.cardScore, a.bondsEvidence - b.bondsEvidence);

    /// <summary>
    /// Scales all six amounts, as for buying several of one item.
    /// </summary>
    public static ExchangeResource operator *(ExchangeResource price, int number) => new(
        new(price.cardScore.Power * number, price.cardScore.Speed * number, price.cardScore.Technique * number),
        new(price.bondsEvidence.Power * number, price.bondsEvidence.Speed * number, price.bondsEvidence.Technique * number));
}
