namespace Quorvin.Match.Data;

/// What the card of an order has said that it would bring.
/// <param name="Gain">In percent.</param>
public sealed record OrderPromise(int Group, int Inning, int Gain);
