namespace Quorvin.Dialog;

/// A page of help.
public sealed class GuideDialog : DialogBase<GuideDialog, string, ulong>;
