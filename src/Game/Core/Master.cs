namespace Quorvin.Manager;

/// The tables of the game's design. Each feature adds its own.
public static partial class Master;
