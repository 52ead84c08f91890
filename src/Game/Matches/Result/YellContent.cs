using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// The cheers of a match or the points of an event, counting up to what the bonuses have made of them.
public sealed class YellContent : Component
{
    const float CountDelay = 1, CountTime = 0.5f;

    [Layout] readonly Text textTitle = null!, textYell = null!;
    [Layout] readonly Badge badgeWinBonus = null!, badgeOpponentBonus = null!, badgeScoreBonus = null!;
    [Layout] readonly SceneObject calledGameBadgeImage = null!;

    public static bool HasCalledBonus(List<MatchYellDetail>? details) => GetBonuses(details, MatchCommon.IsPlayTypeCalled).Any();

    public static int GetWinBonusPoint(List<MatchYellDetail>? details) => GetBonuses(details, MatchCommon.IsPlayTypeWin).Sum();

    static IEnumerable<int> GetBonuses(List<MatchYellDetail>? details, Predicate<int> isMeant) =>
        from detail in details ?? []
        let row = Master.MatchGradeEvaluate.Get(detail.id)
        where row != null && isMeant(row.playType)
        select detail.count * row.coefficient;

    public void Set(MatchResultScene.Argument argument)
    {
        if (argument.Result is not { } result) return;
        textTitle.Value = Localize.I.Get(argument.Mode.Earns == MatchMode.Currency.Cheers ? "MatchPromotionTextMain" : "MatchPromotionTextRanking");
        textYell.Value = $"{argument.RawResultYell:N0}";
        bool bonuses = argument.Mode.BringsBonuses;
        var winBonusKind = MatchCommon.IsExistWinPercent(argument.MatchGradeEvaluateGroupId) ? Badge.Kind.Percent : Badge.Kind.Point;
        badgeWinBonus.Set(bonuses ? GetWinBonusPoint(result.gainYellDetails) : 0, winBonusKind);
        badgeOpponentBonus.Set(bonuses ? result.enemyGradeBonus : 0, Badge.Kind.Percent);
        badgeScoreBonus.Set(argument.Mode.ScoreBonus(argument), Badge.Kind.Percent);
        calledGameBadgeImage.Active = bonuses && HasCalledBonus(result.gainYellDetails);
        Tweens.Number(argument.RawResultYell, result.gainYell, CountTime, value => textYell.Value = $"{MathF.Round(value):N0}", this).Delay(CountDelay);
    }

    /// Whoever is in a hurry sees the sum at once.
    public void Complete() => Object.CompleteTweens();

    /// What it is made of is in the list of its own, too. The titles need the room.
    public void HideBonuses()
    {
        foreach (var badge in new[] { badgeWinBonus, badgeOpponentBonus, badgeScoreBonus }) badge.Object.Active = false;
        calledGameBadgeImage.Active = false;
    }
}
