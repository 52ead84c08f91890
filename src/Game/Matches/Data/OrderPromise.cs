using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Data;

/// The chance that the card of an order has shown.
public sealed record OrderPromise(int Group, int Inning, AimChance Chance);
