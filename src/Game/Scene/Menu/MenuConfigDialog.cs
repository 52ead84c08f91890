namespace Quorvin.Scene;

/// The player's settings.
public sealed class MenuConfigDialog : DialogBase<MenuConfigDialog>;
