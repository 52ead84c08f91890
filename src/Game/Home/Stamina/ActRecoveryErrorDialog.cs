namespace Quorvin.Dialog;

/// The drink or the gems have gone meanwhile.
public sealed class ActRecoveryErrorDialog : DialogBase<ActRecoveryErrorDialog>;
