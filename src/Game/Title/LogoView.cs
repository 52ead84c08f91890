namespace Quorvin.Scene;

/// Who has made the game.
public sealed class LogoView : TitleOverlay;
