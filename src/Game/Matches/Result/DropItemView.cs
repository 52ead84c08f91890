namespace Quorvin.Scene.MatchResult;

/// The rewards of a match: unique ones first, then the best.
public sealed class DropItemView : Component
{
    const int MostAbreast = 5;
    const float RoomOfGauge = 50, RoomOfWords = 46;

    [Layout] readonly SceneObject dropItemPosition = null!, collected = null!, points = null!, ahead = null!, restored = null!;
    [Layout] readonly Text noReward = null!, othersAmount = null!, collectedAmount = null!, occasion = null!, headway = null!, use = null!,
        pointsAmount = null!, restoredAmount = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;
    [Layout] readonly Button others = null!;

    GiftableReward[] rewards = [];

    protected override void OnCreated() => others.OnOneClick(() => MissionRewardDialog.Open(rewards));

    public void Set(MatchResultScene.Argument argument)
    {
        dropItemPosition.DestroyChildren();
        if (argument.Result is not { } result) return;
        rewards = Received(result);
        // Rewards that come after the result are shown here rather than an empty panel, but clearly as not received yet.
        bool hasReceived = rewards.Length > 0;
        if (!hasReceived) rewards = Sorted([], argument.Mode.Coming(argument));
        // Rewards for a new rank are shown by its celebration.
        bool isNothing = result.AllRewards.Count == result.rankRewards.Count, isAhead = rewards.Length == 0 && isNothing;
        if (isAhead) rewards = [.. ItemSorter.SortLeagueMatchRewards(argument.Mode.Ahead(argument))];
        ahead.Active = !hasReceived && rewards.Length > 0;
        headway.Value = ahead.Active ? argument.Mode.Headway(argument) : "";
        occasion.Value = argument.Mode.Occasion(argument);
        use.Value = isAhead || occasion.Value != "" ? ""
            : Player.Mypage.IsNewcomer && result.firstWinRewards.Count > 0 ? Localize.I.Get("MatchResultFirstRewards")
            : result.yellRewards.Count > 0 ? ForCheers(result.yellRewards) : ItemDescription.UseOfNew(rewards);
        // Without the rank gauge, the rewards can use the whole panel.
        if (!argument.Mode.ShowsYouthGauge) Rect.Height += RoomOfGauge + (occasion.Value + use.Value == "" ? RoomOfWords : 0);
        ShowIcons(argument);
        // The small budget after a defeat doesn't count as a reward.
        bool consoles = argument.IsDefeat && isNothing && result.gainClubBudget > 0;
        dropItemPosition.Active = !consoles;
        noReward.Object.Active = consoles || rewards.Length == 0 && isNothing && !points.Active;
        noReward.Value = consoles ? Localize.I.Get("MatchResultConsolation") : argument.Mode.NothingFound(argument);
        (collected.Active, collectedAmount.Value) = (consoles, $"+{result.gainClubBudget:N0}");
    }

    /// As many rewards as fit beside the rank points and the returned stamina. A button leads to the others.
    void ShowIcons(MatchResultScene.Argument argument)
    {
        int gained = MatchResultScene.YouthPointsWithoutGauge(argument), stamina = argument.Mode.StaminaBack(argument);
        (points.Active, pointsAmount.Value) = (gained > 0, $"+{gained:N0}");
        (restored.Active, restoredAmount.Value) = (stamina > 0, $"+{stamina}");
        int most = points.Active || restored.Active ? MostAbreast - 1 : MostAbreast, shown = rewards.Length > most ? most - 1 : rewards.Length;
        foreach (var reward in rewards.Take(shown)) rewardIcon.Add(dropItemPosition, reward.giftableType, reward.giftableId, reward.amount);
        others.Object.Active = rewards.Length > shown;
        othersAmount.Value = $"+{rewards.Length - shown}";
    }

    static GiftableReward[] Received(Model.MatchResult result) =>
    [
        .. Sorted([.. result.Budget, .. result.DropRewards, .. result.setClearRewards, .. result.dailyRewards, .. result.firstWinRewards,
                .. result.yellRewards])
            .OrderByDescending(reward => result.firstWinRewards.Exists(prize =>
                prize.giftableType == reward.giftableType && prize.giftableId == reward.giftableId)),
    ];

    // These come in addition to the promised rewards.
    static string ForCheers(List<MatchReward> gifts) => Localize.I.Format("MatchResultForCheers", Localize.I.List(MatchReward.Merge(gifts).Select(gift =>
        $"{GiftableTypeHelper.GetTitleOfMaster(gift.giftableType, gift.giftableId)} +{gift.quantity:N0}")));

    static GiftableReward[] Sorted(IEnumerable<MatchReward> found, params IEnumerable<GiftableReward> coming) =>
        [.. ItemSorter.SortLeagueMatchRewards([.. GiftableReward.Merge([.. found.Select(reward => new GiftableReward(reward)), .. coming])])];
}
