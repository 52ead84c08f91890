namespace Quorvin.Scene;

/// Shows the logo of the makers.
public sealed class LogoView : TitleOverlay;
