namespace Quorvin.Dialog;

/// Says that the player no longer has the drink or the gems.
public sealed class ActRecoveryErrorDialog : DialogBase<ActRecoveryErrorDialog>;
