/*
 * Holds on/off switches as membership in one set: each property passes its own enum value to Get
 * and Set, which check the build and then read or change that set.
 */
namespace Quorvin.Match;

/// Developer options for playing matches. All are off when the game starts, and always off in a release.
public static class MatchPreference
{
    public enum PreferenceType
    {
        IsSkippingMatchAnimation,
        IsAutomaticLapsPlayingMatch,
        IsRandomFormationWithAutomaticLapsPlayingMatch,
        IsUseTacticArtWithAutomaticLapsPlayingMatch,
    }

    /// <summary>
    /// An option is on exactly while its value is in here, so the empty starting set needs no
    /// defaults.
    /// </summary>
    static readonly PerWorld<HashSet<PreferenceType>> Chosen = new(() => []);

    /// Only the scoreboard is shown.
    public static bool IsSkippingMatchAnimation
    {
        get => Get(PreferenceType.IsSkippingMatchAnimation);
        set => Set(PreferenceType.IsSkippingMatchAnimation, value);
    }

    /// Matches play themselves one after the other.
    public static bool IsAutomaticLapsPlayingMatch
    {
        get => Get(PreferenceType.IsAutomaticLapsPlayingMatch);
        set => Set(PreferenceType.IsAutomaticLapsPlayingMatch, value);
    }

    /// <summary>
    /// Stored independently: setting this doesn't turn on IsAutomaticLapsPlayingMatch, and turning
    /// that off leaves this unchanged.
    /// </summary>
    public static bool IsRandomFormationWithAutomaticLapsPlayingMatch
    {
        get => Get(PreferenceType.IsRandomFormationWithAutomaticLapsPlayingMatch);
        set => Set(PreferenceType.IsRandomFormationWithAutomaticLapsPlayingMatch, value);
    }

    public static bool IsUseTacticArtWithAutomaticLapsPlayingMatch
    {
        get => Get(PreferenceType.IsUseTacticArtWithAutomaticLapsPlayingMatch);
        set => Set(PreferenceType.IsUseTacticArtWithAutomaticLapsPlayingMatch, value);
    }

    static bool Get(PreferenceType type) => GameDefine.isDebugBuild && Chosen.Value.Contains(type);

    /// <summary>
    /// Repeated calls are harmless, because a set ignores adding a present value or removing an
    /// absent one.
    /// </summary>
    static void Set(PreferenceType type, bool on)
    {
        // Outside a debug build the assignment is dropped silently, so a property set to true
        // still reads false.
        if (!GameDefine.isDebugBuild) return;
        if (on) Chosen.Value.Add(type);
        else Chosen.Value.Remove(type);
    }
}
