namespace Quorvin.Scene.MatchConfirmation;

/// Describes the match that was broken off, and until when it can be resumed.
public sealed class MatchRestoreInformation : MatchParts
{
    public MatchConfirmationScene.Argument? Argument;

    /// The request that began the match. Its answer may have been lost.
    public string RequestVersion = "";
    public long ExpiredAtUnix;

    public DateTime ExpiredAt => TimeUtil.FromUnixTime(ExpiredAtUnix);

    /// The mode that resumes the match.
    public MatchMode Mode => MatchModes.Of(this);
}
