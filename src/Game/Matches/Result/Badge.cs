using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// A bonus that has raised the cheers.
public sealed class Badge : Component
{
    public enum Kind { Percent, Point }

    [Layout] readonly Text point = null!;

    /// <param name="value">Points, or tenths of a percent. Hidden if it is 0.</param>
    public void Set(int value, Kind kind)
    {
        Object.Active = value > 0;
        point.Value = kind == Kind.Percent ? MatchCommon.GetPercentString(value) : MatchCommon.GetPointString(value);
    }
}
