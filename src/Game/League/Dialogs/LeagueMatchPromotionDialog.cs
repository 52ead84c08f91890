namespace Quorvin.Dialog;

/// The school has risen by its rate alone. Where a match has done that, its own end is the feast.
public sealed class LeagueMatchPromotionDialog : LeagueMatchLevelDialog<LeagueMatchPromotionDialog>;
