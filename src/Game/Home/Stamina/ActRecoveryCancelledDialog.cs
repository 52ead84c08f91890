namespace Quorvin.Dialog;

/// There is no need to refill anything.
public sealed class ActRecoveryCancelledDialog : DialogBase<ActRecoveryCancelledDialog>;
