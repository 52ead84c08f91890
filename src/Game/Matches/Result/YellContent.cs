using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// The cheers of a match or the points of an event. They count up to the value with all bonuses.
public sealed class YellContent : Component
{
    const float CountDelay = 1, CountTime = 0.5f;

    [Layout] readonly Text textTitle = null!, textYell = null!;
    [Layout] readonly Hint plate = null!;

    public static int GetWinBonusPoint(List<MatchYellDetail>? details) =>
        (from detail in details ?? []
         let row = Master.MatchGradeEvaluate.Get(detail.id)
         where row != null && MatchCommon.IsPlayTypeWin(row.playType)
         select detail.count * row.coefficient).Sum();

    public void Set(MatchResultScene.Argument argument)
    {
        if (argument.Result is not { } result) return;
        bool cheers = argument.Mode.Earns == MatchMode.Currency.Cheers;
        textTitle.Value = Localize.I.Get(cheers ? "MatchPromotionTextMain" : "MatchPromotionTextRanking");
        plate.WordsKey = cheers ? "MatchResultCheersHelp" : "MatchResultScoreHelp";
        string sign = cheers ? "+" : "";        // cheers are added up over the chapter
        textYell.Value = $"{sign}{argument.RawResultYell:N0}";
        Tweens.Number(argument.RawResultYell, result.gainYell, CountTime, value => textYell.Value = $"{sign}{MathF.Round(value):N0}", this).Delay(CountDelay);
    }
}
