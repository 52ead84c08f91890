namespace Quorvin.Scene;

/// What players should know before they begin.
public sealed class AttentionView : TitleOverlay;
