namespace Quorvin.Dialog;

/// The rate has fallen below the limit of the level. The argument is the number of the new, lower level.
public sealed class LeagueMatchClassDownDialog : LeagueMatchLevelDialog<LeagueMatchClassDownDialog>;
