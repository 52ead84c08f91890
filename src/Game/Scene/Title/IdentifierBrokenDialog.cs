namespace Quorvin.Dialog;

/// The account on this device can't be used.
public sealed class IdentifierBrokenDialog : DialogBase<IdentifierBrokenDialog, bool, bool>;
