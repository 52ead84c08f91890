namespace Quorvin.Dialog;

/// Says that the stamina is full.
public sealed class ActRecoveryCancelledDialog : DialogBase<ActRecoveryCancelledDialog>;
