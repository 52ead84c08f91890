namespace Quorvin.Dialog;

/// The rate has fallen below what the level asks for. It gets the number of the one below.
public sealed class LeagueMatchClassDownDialog : LeagueMatchLevelDialog<LeagueMatchClassDownDialog>;
