namespace Quorvin.Dialog;

/// The school has been promoted by its rate alone. A promotion by a match is celebrated at the end of the match.
public sealed class LeagueMatchPromotionDialog : LeagueMatchLevelDialog<LeagueMatchPromotionDialog>;
