namespace Quorvin.Dialog;

/// The settings of a journey, and the way out of it.
public sealed class AdventureMenuDialog : DialogBase<AdventureMenuDialog>;
