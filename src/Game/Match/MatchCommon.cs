namespace Quorvin.Match;

/// Words and rules that all match screens share.
public static partial class MatchCommon
{
    public enum MatchType { RankingMatch, LeagueMatch, Main, Practice, Competition, Adventure, Scarecrow, Default }

    public enum RankingTicketType { Normal, Special }
}
