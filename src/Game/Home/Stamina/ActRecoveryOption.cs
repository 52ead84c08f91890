namespace Quorvin.Dialog;

/// <param name="IsShortageMode">Something was to begin that costs more stamina than there is.</param>
public sealed record ActRecoveryOption(bool IsShortageMode);
