namespace Quorvin.Match.AtBatDrama;

using Quorvin.Characters;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;

/// The words over a batted ball: what it does to the score, its runs, and the kind of hit. The largest word is for a play that
/// turns the match. That the match is won is told only when the run is home.
public sealed class BallisticResultController : Component
{
    [Layout] readonly Text scoreSituation = null!, baseSituation = null!;
    [Layout] readonly PosterTitle result = null!;

    /// The fielder who dealt with the ball, if there is nothing more important to say.
    [Layout] readonly ResultPlate? play;

    /// Shown behind the words when the play is good for the rival.
    [Layout] readonly SceneObject? loss;

    /// Shown above the words about a rival's home run.
    [Layout] readonly SceneObject? hitter;

    /// The batter.
    [Layout] readonly Text? batterNumber, batterName;

    public void SetResultSprite(IUsableAtBat atBat)
    {
        string? situation = ScoreSituationOf(atBat);
        bool isLoss = !atBat.IsPlayerTurn && (situation != null || !atBat.IsOut() || atBat.IsOffenceScored());
        string? what = ResultOf(atBat), turn = situation != null && isLoss ? $"Rival{situation}" : situation;
        bool isForTwoOuts = atBat.IsRunForTwoOuts();
        if (isForTwoOuts) (isLoss, what, turn) = (false, "RunForTwoOuts", "RivalRun");
        // A run matters more than the out or the single that brought it, which is named on the plate.
        bool isForOut = play != null && atBat.IsOffenceScored() && what is "Out" or "DoublePlay";
        bool isBySingle = play != null && turn != null && what == "Hit" && ResultSpriteController.BaseSituationOf(atBat) == null;
        if (isForOut || isBySingle) (what, turn) = (turn ?? (isLoss ? "RivalRun" : "Run"), null);
        loss?.Active = isLoss;
        hitter?.Active = isLoss && atBat.IsHomeRun();
        scoreSituation.Color = Theme.Color(isLoss ? "white" : "ink.textAccentOnDark");
        bool isTurn = turn != null && ResultSpriteController.TurnsMatch(atBat);
        ResultSpriteController.Write(scoreSituation, isTurn ? null : turn);
        ResultSpriteController.Write(baseSituation, atBat.EndsMatch() && !atBat.IsHomeRun() ? null : ResultSpriteController.BaseSituationOf(atBat));
        play?.Show(atBat);
        if (isTurn || baseSituation.Object.Active || !isForOut && !isBySingle && what is not ("Out" or "MovedUp" or "Hit")) play?.Object.Active = false;
        ResultSpriteController.Write(result, what,
            atBat.IsPlayerTurn ? isForOut || what == "MovedUp" && Context.Sequence?.Data.OrderBehind(atBat) != null
                    || atBat.IsHit() || atBat.IsSacrificefly() || atBat.IsSacrificeBunt()
                : isForTwoOuts || atBat.IsOut() && !atBat.IsOffenceScored());
        if (isTurn) ResultSpriteController.WriteTurn(baseSituation, result, turn!, atBat, what);
        if (batterName != null && atBat.Batter.PlayerCharacter?.SkinCharacter is { } look)
        {
            batterName.Value = Master.CharacterProfile.Get(look.characterProfileId)?.FullName ?? "";
            batterNumber!.Value = $"{CharacterStudio.Game.Kit.Find(PersonIds.Of(look.characterProfileId))?.Number}";
        }
        Object.Active = true;
    }

    /// Another scene tells how the match has ended.
    public static string? ScoreSituationOf(IUsableAtBat atBat) => atBat.EndsMatch() ? null : ResultSpriteController.TurnOf(atBat);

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
        _ when atBat.IsPlayerTurn && atBat.HasMovedRunners() => "MovedUp",
        _ when atBat.IsOut() => "Out",
        _ => null,
    };
}
