using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// The cheers of a match or the points of an event, counting up to what the bonuses have made of them.
public sealed class YellContent : Component
{
    const float CountDelay = 1, CountTime = 0.5f;

    [Layout] readonly Text textTitle = null!, textYell = null!;
    [Layout] readonly Badge badgeWinBonus = null!;
    [Layout] readonly SceneObject calledGameBadgeImage = null!;

    public static bool HasCalledBonus(List<MatchYellDetail>? details) => GetBonuses(details, MatchCommon.IsPlayTypeCalled).Any();

    public static int GetWinBonusPoint(List<MatchYellDetail>? details) => GetBonuses(details, MatchCommon.IsPlayTypeWin).Sum();

    static IEnumerable<int> GetBonuses(List<MatchYellDetail>? details, Predicate<int> isMeant) =>
        from detail in details ?? [] let row = Master.MatchGradeEvaluate.Get(detail.id) where row != null && isMeant(row.playType) select detail.count * row.coefficient;

    public void Set(MatchResultScene.Argument argument)
    {
        if (argument.Result is not { } result) return;
        textTitle.Value = Localize.I.Get(argument.Mode.Earns == MatchMode.Currency.Cheers ? "MatchPromotionTextMain" : "MatchPromotionTextRanking");
        textYell.Value = $"{argument.RawResultYell:N0}";
        // The result of an event has named its bonuses.
        int won = argument.Mode is ScarecrowMode or RankingMode ? 0 : GetWinBonusPoint(result.gainYellDetails);
        badgeWinBonus.Set(won, MatchCommon.IsExistWinPercent(argument.MatchGradeEvaluateGroupId) ? Badge.Kind.Percent : Badge.Kind.Point);
        calledGameBadgeImage.Active = argument.Mode is not ScarecrowMode && HasCalledBonus(result.gainYellDetails);
        Tweens.Number(argument.RawResultYell, result.gainYell, CountTime, value => textYell.Value = $"{MathF.Round(value):N0}", this).Delay(CountDelay);
    }

    /// Whoever is in a hurry sees the sum at once. What it is made of is in the list of its own.
    public void Complete()
    {
        Object.CompleteTweens();
        badgeWinBonus.Object.Active = calledGameBadgeImage.Active = false;
    }
}
