using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Scene;

/// A match of the tournament: points for a place in its classes.
public sealed class CompetitionMode() : MatchMode(MatchCommon.MatchType.Competition)
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new CompetitionMode());

    public override bool BringsExperience => true;
    public override bool BringsYouthPoints => true;
    public override bool BringsTrust => true;
    public override bool ShowsFinds => false;

    public override IEnumerable<int> SkillsOf(ICharacter member) =>
        Player.Competition.CurrentCompetition?.GetSkillConversionByCharacter(member)?.Select(conversion => conversion.afterSkillId) ?? [];

    public override void Take(MatchGameSetContent answer, MatchResultScene.Argument result)
    {
        (result.CompetitionParam.CompetitionResult, result.CompetitionParam.ClassUpRewards) = (answer.CompetitionResult, answer.Result!.classPromotionRewards);
        Player.Competition.CacheReset();    // what is known of the school is old, but stays until somebody asks
    }

    public override void Record(MatchResultScene.Argument result) => Context.RecordCompetition();

    /// "Best class" is the one before this match.
    public override IEnumerator ShowResult(MatchResultScene screen, MatchResultScene.Argument result)
    {
        var part = result.CompetitionParam;
        var best = Player.Competition.CurrentCompetition?.Status?.BestCompetitionClass ?? part.BeforeClass!;
        var content = screen.Part<CompetitionResultContent>();
        content.ShowCompetitionMatchResult(result, result.IsVictory ? true : result.IsDefeat ? false : null);
        if (!part.ClassUp || part.CompetitionResult!.CompetitionClass is not { } reached || best > reached) yield break;
        yield return screen.Taps(() => content.IsCompleted, content.Complete);
        var classUp = screen.Part<ClassUpAnimationController>();
        classUp.Show(reached, part.ClassUpRewards);
        yield return screen.Taps(() => classUp.IsCompleted, classUp.Complete);
        classUp.Object.Active = false;
        if (reached.iconRank <= best.iconRank || !ClassUpExtraAnimationController.ContainsClass(reached)) yield break;
        var newspaper = screen.Part<ClassUpExtraAnimationController>();
        newspaper.SetContent(reached);
        yield return screen.Taps(() => newspaper.IsCompleted, newspaper.Complete);
        newspaper.Object.Active = false;
    }
}
