using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// The cheers of a match or the points of an event, counting up to what the bonuses have made of them.
public sealed class YellContent : Component
{
    const float CountDelay = 1, CountTime = 0.5f;

    [Layout] readonly Text textTitle = null!, textYell = null!;

    public static int GetWinBonusPoint(List<MatchYellDetail>? details) =>
        (from detail in details ?? []
         let row = Master.MatchGradeEvaluate.Get(detail.id)
         where row != null && MatchCommon.IsPlayTypeWin(row.playType)
         select detail.count * row.coefficient).Sum();

    public void Set(MatchResultScene.Argument argument)
    {
        if (argument.Result is not { } result) return;
        textTitle.Value = Localize.I.Get(argument.Mode.Earns == MatchMode.Currency.Cheers ? "MatchPromotionTextMain" : "MatchPromotionTextRanking");
        textYell.Value = $"{argument.RawResultYell:N0}";
        Tweens.Number(argument.RawResultYell, result.gainYell, CountTime, value => textYell.Value = $"{MathF.Round(value):N0}", this).Delay(CountDelay);
    }
}
