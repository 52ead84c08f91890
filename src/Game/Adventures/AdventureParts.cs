/*
 * Attaches journey data to the general restore and result objects through extension properties,
 * which store it with Keep and read it with Part. AdventureMode uses them to recognise a stored
 * journey match and to carry the outcome from Take to GoOn.
 */
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin;

/// Helpers for the matches of a journey.
public static class AdventureParts
{
    extension(MatchRestoreInformation stored)
    {
        public AdventureRestoreInformation? AdventureInfo { get => stored.Part<AdventureRestoreInformation>(); set => stored.Keep(value); }
    }

    extension(MatchRestoreManager)
    {
        /// A journey may continue after midnight, but a match has to end before it.
        public static void StoreAdventureMatch(AdventureMatch match, DateTime adventureEndAt, string requestVersion) =>
            MatchRestoreManager.StoreMatch(new() { AdventureInfo = new() { AdventureMatch = match } }, requestVersion, adventureEndAt);
    }

    extension(MatchResultScene.Argument result)
    {
        public AdventureMatchPart AdventureMatchParam
        {
            // A read without a stored part creates one and keeps it through the setter, so this
            // never returns null.
            get => result.Part<AdventureMatchPart>() ?? (result.AdventureMatchParam = new());
            set => result.Keep(value);
        }
    }

    public sealed class AdventureRestoreInformation
    {
        public AdventureMatch? AdventureMatch;
    }

    public sealed class AdventureMatchPart
    {
        public bool isClearWinCondition;
        public AdventureInfo? resource;
    }
}
