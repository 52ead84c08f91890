namespace Quorvin.LocalServer;

/// A letter to the player. It doesn't leave this machine: the game shows it.
public sealed record Mail(string Address, string Text, string Code);
