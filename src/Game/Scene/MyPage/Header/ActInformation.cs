namespace Quorvin.GUI;

/// Stamina, and when it will be full.
public sealed class ActInformation : Component;
