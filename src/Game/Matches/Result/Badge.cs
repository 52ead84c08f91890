using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// What has raised the cheers.
public sealed class Badge : Component
{
    public enum Kind { Percent, Point }

    [Layout] readonly Text point = null!;

    /// <param name="value">A percentage counts in tenths. Nothing is shown for none.</param>
    public void Set(int value, Kind kind)
    {
        Object.Active = value > 0;
        point.Value = kind == Kind.Percent ? MatchCommon.GetPercentString(value) : MatchCommon.GetPointString(value);
    }
}
