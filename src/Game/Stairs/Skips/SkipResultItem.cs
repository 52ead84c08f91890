namespace Quorvin.Scene.Stair;

/// A row of what skipping has brought: one match, all of them together, or what the school has gained besides.
public sealed class SkipResultItem : Component
{
    [Layout] readonly Text matchCountText = null!;
    [Layout] readonly SceneObject itemBase = null!, total = null!, gains = null!;
    [Layout] readonly GiftableObjectIcon originItemIcon = null!;
    [Layout] readonly ScrollView items = null!;
    [Layout] readonly Text youthPoints = null!;
    [Layout] readonly ChangePreviewText youthRank = null!;
    [Layout] readonly SceneObject trustDisplay = null!;
    [Layout] readonly RoundSdFace trustFace = null!;
    [Layout] readonly ChangePreviewText trustPoint = null!;

    static int YouthRank => Player.User.User?.youthRank ?? 0;

    /// The player still has her old rank.
    public static bool HasGains(MatchSkipResult result) => GainsYouthPoints(result) || result.trustPointDetails is { characterProfileId: > 0 };

    static bool GainsYouthPoints(MatchSkipResult result) => result.gainYouthPoint > 0 && !YouthUtility.IsYouthRankMax(YouthRank);

    public void Show(int number, List<MatchReward> rewards) => ShowItem(Localize.I.Format("MatchSkipCountFormat", number), rewards, isTotal: false);

    public void ShowTotal(MatchSkipResult result) => ShowItem(Localize.I.Get("MatchSkipResultTotal"), result.TotalRewards, isTotal: true);

    void ShowItem(string words, List<MatchReward> rewards, bool isTotal)
    {
        (matchCountText.Value, total.Active, gains.Active, items.Object.Active) = (words, isTotal, false, true);
        itemBase.DestroyChildren();
        foreach (var reward in rewards)
            originItemIcon.Object.Copy<GiftableObjectIcon>(itemBase).SetGiftItem(reward.giftableType, reward.giftableId, reward.quantity);
        items.NormalizedPosition = default;
    }

    public void ShowGains(MatchSkipResult result)
    {
        (matchCountText.Value, total.Active, gains.Active, items.Object.Active) = ("", true, true, false);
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
