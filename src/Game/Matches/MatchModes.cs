using Quorvin.Match;

namespace Quorvin;

/// The kinds of match that there are. Each enters itself before the first screen:
/// <code>
/// [StartUp(StartUp.BeforeFirstScene)]
/// static void Enter() => MatchModes.Add(new LeagueMode());
/// </code>
public static class MatchModes
{
    static readonly Dictionary<MatchCommon.MatchType, MatchMode> Known = [];

    public static void Add(MatchMode mode) => Known[mode.Type] = mode;

    public static MatchMode Of(MatchCommon.MatchType type) => Known.GetValueOrDefault(type) ?? throw new InvalidOperationException($"nobody has entered {type} matches");
}
