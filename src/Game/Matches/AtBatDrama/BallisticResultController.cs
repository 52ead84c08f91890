namespace Quorvin.Match.AtBatDrama;

using Quorvin.Characters;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;

/// The words over a batted ball: what it does to the score, its runs, and what it was. The largest say what turns the match; that it has
/// won it is told once the run is home.
public sealed class BallisticResultController : Component
{
    [Layout] readonly Text scoreSituation = null!, baseSituation = null!;
    [Layout] readonly PosterTitle result = null!;

    /// Who has dealt with the ball, when there is nothing greater to say.
    [Layout] readonly ResultPlate? play;

    /// Lies behind them when the rival has reason to cheer.
    [Layout] readonly SceneObject? loss;

    /// Above the words about a rival's home run.
    [Layout] readonly SceneObject? hitter;

    /// Whose moment it is.
    [Layout] readonly Text? batterNumber, batterName;

    public void SetResultSprite(IUsableAtBat atBat)
    {
        string? situation = ScoreSituationOf(atBat);
        bool isLoss = !atBat.IsPlayerTurn && (situation != null || !atBat.IsOut() || atBat.IsOffenceScored());
        string? what = ResultOf(atBat), turn = situation != null && isLoss ? $"Rival{situation}" : situation;
        bool isForTwoOuts = atBat.IsRunForTwoOuts();
        if (isForTwoOuts) (isLoss, what, turn) = (false, "RunForTwoOuts", "RivalRun");
        // The run matters more than who was out for it, or a single: that stands on the plate.
        bool isForOut = play != null && atBat.IsOffenceScored() && what is "Out" or "DoublePlay";
        bool isBySingle = play != null && turn != null && what == "Hit" && ResultSpriteController.BaseSituationOf(atBat) == null;
        if (isForOut || isBySingle) (what, turn) = (turn ?? (isLoss ? "RivalRun" : "Run"), null);
        loss?.Active = isLoss;
        hitter?.Active = isLoss && atBat.IsHomeRun();
        scoreSituation.Colour = Theme.Colour(isLoss ? "white" : "ink.textAccentOnDark");
        bool isTurn = turn != null && ResultSpriteController.TurnsMatch(atBat);
        ResultSpriteController.Write(scoreSituation, isTurn ? null : turn);
        ResultSpriteController.Write(baseSituation, atBat.EndsMatch() && !atBat.IsHomeRun() ? null : ResultSpriteController.BaseSituationOf(atBat));
        play?.Show(atBat);
        if (isTurn || baseSituation.Object.Active || !isForOut && !isBySingle && what is not ("Out" or "Hit")) play?.Object.Active = false;
        ResultSpriteController.Write(result, what,
            atBat.IsPlayerTurn ? isForOut || atBat.IsHit() || atBat.IsSacrificefly() || atBat.IsSacrificeBunt()
                : isForTwoOuts || atBat.IsOut() && !atBat.IsOffenceScored());
        if (isTurn) ResultSpriteController.WriteTurn(baseSituation, result, turn!, atBat, what);
        if (batterName != null && atBat.Batter.PlayerCharacter?.SkinCharacter is { } look)
        {
            batterName.Value = Master.CharacterProfile.Get(look.characterProfileId)?.FullName ?? "";
            batterNumber!.Value = $"{CharacterStudio.Game.Kit.Find(PersonIds.Of(look.characterProfileId))?.Number}";
        }
        Object.Active = true;
    }

    /// Of whichever side is at bat.
    public static string? ScoreSituationOf(IUsableAtBat atBat)
    {
        var (before, after) = (atBat.BeforeGameSituation!, atBat.AfterGameSituation);
        if (!atBat.IsOffenceScored() || atBat.EndsMatch()) return null;
        if (!before.IsDrawing && after.IsDrawing) return ResultSpriteController.TieOf(atBat);
        if (atBat.IsOffenceReversed()) return "Reverse";
        return !atBat.IsTakeLead() ? null : atBat.IsOffenceFirstPoint() ? "TakeLead" : "GoAhead";
    }

    public static string? ResultOf(IUsableAtBat atBat) => atBat switch
    {
        _ when atBat.IsHomeRun() => ResultSpriteController.HomeRunOf(atBat),
        _ when atBat.IsTriple() => "Triple",
        _ when atBat.IsDouble() => "Double",
        _ when atBat.IsDoublePlay() => "DoublePlay",
        _ when atBat.IsError() => "Error",
        _ when atBat.IsSacrificefly() => "SacrificeFly",
        _ when atBat.IsSacrificeBunt() => ResultSpriteController.BuntOf(atBat) ?? "Out",
        _ when atBat.IsHit() => "Hit",
        _ when atBat.IsOut() => "Out",
        _ => null,
    };
}
