namespace Quorvin.GUI;

/// School rank and stamina.
public sealed class ActHeader : Component;
