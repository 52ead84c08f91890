namespace Quorvin.Scene;

/// Information that players should read before they start.
public sealed class AttentionView : TitleOverlay;
