using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Data;

/// What the card of an order has said that it would bring.
public sealed record OrderPromise(int Group, int Inning, AimChance Chance);
