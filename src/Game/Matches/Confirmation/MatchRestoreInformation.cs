using Quorvin.Match;

namespace Quorvin.Scene.MatchConfirmation;

/// Which match was broken off, and until when it can be taken up again.
public sealed class MatchRestoreInformation
{
    public MatchConfirmationScene.Argument? Argument;
    public CompetitionRestoreInformation? CompetitionInfo;
    public AdventureRestoreInformation? AdventureInfo;

    /// The request that began the match. Its answer may never have come.
    public string RequestVersion = "";
    public long ExpiredAtUnix;

    public DateTime ExpiredAt => TimeUtil.FromUnixTime(ExpiredAtUnix);

    /// Who takes it up again.
    public MatchMode Mode => MatchModes.Of(Argument?.matchType ?? (CompetitionInfo != null ? MatchCommon.MatchType.Competition : MatchCommon.MatchType.Adventure));

    public sealed class CompetitionRestoreInformation
    {
        public CompetitionMatch? CompetitionMatch;
        public int CompetitionId;
    }

    public sealed class AdventureRestoreInformation
    {
        public AdventureMatch? AdventureMatch;
    }
}
