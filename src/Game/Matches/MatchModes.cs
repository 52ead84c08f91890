using Quorvin.Match;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin;

/// All kinds of match. Each registers itself before the first screen:
/// <code>
/// [StartUp(StartUp.BeforeFirstScene)]
/// static void Enter() => MatchModes.Add(new LeagueMode());
/// </code>
public static class MatchModes
{
    static readonly Dictionary<MatchCommon.MatchType, MatchMode> Known = [];

    public static void Add(MatchMode mode) => Known[mode.Type] = mode;

    /// The mode that resumes the match that was broken off.
    public static MatchMode Of(MatchRestoreInformation stored) =>
        Known.Values.FirstOrDefault(mode => mode.HasStored(stored)) ?? throw new InvalidOperationException("nobody knows the match that was stored");

    /// Null for a kind that no longer exists.
    public static MatchMode? Find(MatchCommon.MatchType type) => Known.GetValueOrDefault(type);

    public static MatchMode Of(MatchCommon.MatchType type) => Find(type) ?? throw new InvalidOperationException($"nobody has entered {type} matches");
}
