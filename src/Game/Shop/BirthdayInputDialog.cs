namespace Quorvin.Dialog;

/// Asks for year and month of the player's birth; none when she cancels.
public sealed class BirthdayInputDialog : DialogBase<BirthdayInputDialog, bool, (int Year, int Month)?>;
