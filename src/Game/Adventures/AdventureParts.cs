using Quorvin.Scene.MatchConfirmation;

namespace Quorvin;

/// What a journey knows of its matches.
public static class AdventureParts
{
    extension(MatchRestoreInformation stored)
    {
        public AdventureRestoreInformation? AdventureInfo { get => stored.Part<AdventureRestoreInformation>(); set => stored.Keep(value); }
    }

    extension(MatchRestoreManager)
    {
        /// A journey may go on past the end of the day, but no match outlasts it.
        public static void StoreAdventureMatch(AdventureMatch match, DateTime adventureEndAt, string requestVersion) =>
            MatchRestoreManager.StoreMatch(new() { AdventureInfo = new() { AdventureMatch = match } }, requestVersion, adventureEndAt);
    }

    extension(MatchResultScene.Argument result)
    {
        public AdventureMatchPart AdventureMatchParam
        {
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
