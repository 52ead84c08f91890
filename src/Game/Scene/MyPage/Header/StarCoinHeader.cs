namespace Quorvin.GUI;

/// Gems and coins.
public sealed class StarCoinHeader : Component;
