namespace Quorvin.Dialog;

/// Asks before the school takes on the best.
public sealed class CompetitionChallengeConfirmDialog : QuestionDialog<CompetitionChallengeConfirmDialog, int>;
