namespace Quorvin.GUI;

/// Opens the menu that leads everywhere.
public sealed class GlobalMenuButton : Component;
