namespace Quorvin.Scene.Stair;

/// A row in the results of skipping: a single match, the total, or the school's other gains.
public sealed class SkipResultItem : Component
{
    /// How many items fit into a row, and how many with names.
    const int MostInLine = 8, MostNamed = 4;

    /// <param name="Words">The number of the match. Null when the line continues the one above.</param>
    public sealed record Line(string Words, MatchReward[] Rewards, bool IsTotal);

    [Layout] readonly Text matchCountText = null!;
    [Layout] readonly SceneObject items = null!, named = null!, total = null!, gains = null!;
    [Layout] readonly GiftableObjectIcon originItemIcon = null!, namedItem = null!;
    [Layout] readonly Text youthPoints = null!;
    [Layout] readonly ChangePreviewText youthRank = null!;
    [Layout] readonly SceneObject trustDisplay = null!;
    [Layout] readonly RoundSdFace trustFace = null!;
    [Layout] readonly ChangePreviewText trustPoint = null!;

    static int YouthRank => Player.User.User?.youthRank ?? 0;

    /// Has to be called before the player's rank is updated.
    public static bool HasGains(MatchSkipResult result) => GainsYouthPoints(result) || result.trustPointDetails is { characterProfileId: > 0 };

    static bool GainsYouthPoints(MatchSkipResult result) => result.gainYouthPoint > 0 && !YouthUtility.IsYouthRankMax(YouthRank);

    public static IEnumerable<Line> LinesOf(string words, List<MatchReward> rewards, bool isTotal) => rewards.Count == 0 ? [new(words, [], isTotal)]
        : rewards.Chunk(isTotal ? MostNamed : MostInLine).Select((part, i) => new Line(i == 0 ? words : "", part, isTotal));

    public void Show(Line line)
    {
        (matchCountText.Value, total.Active, gains.Active) = (line.Words, line.IsTotal, false);
        items.DestroyChildren();
        named.DestroyChildren();
        var (icon, place) = line.IsTotal ? (namedItem, named) : (originItemIcon, items);
        foreach (var reward in line.Rewards) icon.Add(place, reward.giftableType, reward.giftableId, reward.quantity);
    }

    public void ShowGains(MatchSkipResult result)
    {
        (matchCountText.Value, total.Active, gains.Active) = ("", true, true);
        items.DestroyChildren();
        named.DestroyChildren();
        youthPoints.Object.Active = GainsYouthPoints(result);
        youthPoints.Value = Localize.I.Format("StairSkipYouthPoints", result.gainYouthPoint);
        youthRank.Object.Active = result.user?.youthRank > YouthRank;
        youthRank.Show(YouthRank, result.user?.youthRank ?? 0);
        trustDisplay.Active = result.trustPointDetails is { characterProfileId: > 0 };
        if (result.trustPointDetails is not { characterProfileId: > 0 } trust) return;
        trustFace.Load(trust.characterProfileId, 1);
        trustPoint.Show(Player.CharacterProfiles.GetByProfileId(trust.characterProfileId)?.trustPoint ?? 0, trust.trustPoint);
    }
}
