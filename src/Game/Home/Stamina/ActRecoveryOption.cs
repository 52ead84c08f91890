namespace Quorvin.Dialog;

/// <param name="IsShortageMode">The player tried something that costs more stamina than she has.</param>
public sealed record ActRecoveryOption(bool IsShortageMode);
