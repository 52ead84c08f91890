namespace Quorvin.GUI;

/// Gems, and how many players the club still takes.
public sealed class StarWithCharacterCapacity : Component;
