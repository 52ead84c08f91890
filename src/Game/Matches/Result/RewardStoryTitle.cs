namespace Quorvin.Scene.MatchResult;

/// Which story a match has opened.
public sealed class RewardStoryTitle : Component
{
    [Layout] readonly Text title = null!;

    public void SetTitle(string story) => title.Value = story;
}
