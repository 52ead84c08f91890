namespace Quorvin.Scene.MatchConfirmation;

/// Which match was broken off, and until when it can be taken up again.
public sealed class MatchRestoreInformation : MatchParts
{
    public MatchConfirmationScene.Argument? Argument;

    /// The request that began the match. Its answer may never have come.
    public string RequestVersion = "";
    public long ExpiredAtUnix;

    public DateTime ExpiredAt => TimeUtil.FromUnixTime(ExpiredAtUnix);

    /// Who takes it up again.
    public MatchMode Mode => MatchModes.Of(this);
}
