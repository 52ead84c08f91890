using Quorvin.Dialog.MatchIndividualRecord;
using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// The one or two best performers, beside the score.
public sealed class HeroineCharacter : Component
{
    [Layout] readonly CharacterPerformance heroineAlone = null!, heroine1 = null!, heroine2 = null!;

    [Layout] readonly Image ownCrest = null!, rivalCrest = null!;
    [Layout] readonly Text ownName = null!, rivalName = null!, ownRuns = null!, rivalRuns = null!;
    [Layout] readonly ScoreBoardController innings = null!;

    IEnumerable<CharacterPerformance> Shown => new[] { heroineAlone, heroine1, heroine2 }.Where(card => card.Object.Active);

    public void SetData(MatchResultScene.Argument match)
    {
        var game = Context.GameData!;
        ShowScore(match, game);
        foreach (var card in Shown) card.Object.Active = false;
        switch (game.Record.GetHeroineList())
        {
            case [var first, { Hits: > 0 } second, ..]:
                heroine1.SetData(first, game.Record.IsNoHitter(first));
                heroine2.SetData(second, taken: heroine1.Pose);
                break;
            case [var alone, ..]: heroineAlone.SetData(alone, game.Record.IsNoHitter(alone)); break;
        }
    }

    void ShowScore(MatchResultScene.Argument match, Match.Data.Game game)
    {
        ownCrest.Picture = Crests.Of(game.playerTeam.schoolName);
        rivalCrest.Picture = Crests.Of(game.rivalTeam.schoolName, game.rivalTeam.members.FirstOrDefault()?.PlayerCharacter?.Uniform);
        (ownName.Value, rivalName.Value) = (Player.User.User?.FullSchoolName ?? "", match.RivalSchoolNameFull);
        if (match.InningScores is not { } scores) return;
        var (top, bottom) = (scores.top?.Sum() ?? 0, scores.bottom?.Sum() ?? 0);
        (ownRuns.Value, rivalRuns.Value) = game.isBatFirst ? ($"{top}", $"{bottom}") : ($"{bottom}", $"{top}");
        innings.SetScore(scores);
    }

    public bool IsHeroineAnimationEnded() => Shown.All(card => card.IsAnimatorEnded);

    public void SkipShowHeroineAnimation()
    {
        foreach (var card in Shown) card.SkipShowHeroineAnimation();
    }
}
