/*
 * Plays the parts of the result that only some match types have. Each of the three coroutines
 * checks the type itself and ends at once if it doesn't apply, so a caller can run them without
 * asking first. They show a component, wait through Taps until it is completed, and hide it before
 * the next step.
 */
using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.MatchResult;
using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

// What events and the tournament make of a match.
public sealed partial class MatchResultScene
{
    [Layout] readonly ResultAnimationComponent rankingResult = null!;
    [Layout] readonly CompetitionResultContent competitionResultContent = null!;
    [Layout] readonly ClassUpAnimationController classUpAnimation = null!;
    [Layout] readonly ClassUpExtraAnimationController classUpExtraAnimation = null!;

    IEnumerator ShowEventResult(Argument argument)
    {
        if (argument.MatchType is not (MatchCommon.MatchType.RankingMatch or MatchCommon.MatchType.Scarecrow)) yield break;
        // Written into the shared Result before Prepare is called, since Prepare gets its data
        // from the same argument. A slot beyond the list gives the default bonus.
        if (argument is { MatchType: MatchCommon.MatchType.RankingMatch, Result: { } result })
            result.enemyGradeBonus = SharedConstants.I.ranking.opponentScoreBonuses.ElementAtOrDefault((int)argument.RankingMatchParam.Slot);
        rankingResult.Object.Active = true;
        // If Prepare returns false, there is no wait and the component is hidden again right away.
        if (rankingResult.Prepare(argument)) yield return Taps(() => rankingResult.IsCompleted, rankingResult.Complete);
        rankingResult.Object.Active = false;
        // Compares the best scores from before the match with the cheers gained now, counting a
        // missing result as 0. Scarecrow matches never open this dialog.
        if (argument.MatchType == MatchCommon.MatchType.RankingMatch && RankingDifficultyHelper.GetUnlockDifficultyId(argument.RankingMatchParam.RankingPreBestScores, argument.Result?.gainYell ?? 0) is { } level)
            yield return Wait.For(next => RankingDifficultyHelper.ShowUnlockDifficultyDialog(level, next));
    }

    static IEnumerator ShowLeagueResult(Argument argument)
    {
        if (argument.MatchType == MatchCommon.MatchType.LeagueMatch) yield return Wait.For(next => LeagueMatchResult.ShowResult(argument, next));
    }

    /// In place of what other matches let one find. "Best class" is the one before this match.
    IEnumerator ShowCompetitionResult(Argument argument)
    {
        if (argument.MatchType != MatchCommon.MatchType.Competition) yield break;
        var part = argument.CompetitionParam;
        // A draw is passed as null, as neither a win nor a defeat.
        competitionResultContent.ShowCompetitionMatchResult(argument, argument.IsVictory ? true : argument.IsDefeat ? false : null);
        // CompetitionResult is only read when ClassUp is set, so whoever sets ClassUp must supply
        // the result too.
        if (!part.ClassUp || part.CompetitionResult!.CompetitionClass is not { } reached) yield break;
        var best = Player.Competition.CurrentCompetition?.Status?.BestCompetitionClass ?? part.BeforeClass!;
        // Regaining a class below the best one isn't celebrated.
        if (best > reached) yield break;
        yield return Taps(() => competitionResultContent.IsCompleted, competitionResultContent.Complete);
        classUpAnimation.Show(reached, part.ClassUpRewards);
        yield return Taps(() => classUpAnimation.IsCompleted, classUpAnimation.Complete);
        classUpAnimation.Object.Active = false;
        // The extra animation needs an iconRank above that of the best class: from 3 to 4 it can
        // play, from 3 to 3 only the animation before it does. It also needs content for the class
        // reached.
        if (reached.iconRank <= best.iconRank || !ClassUpExtraAnimationController.ContainsClass(reached)) yield break;
        classUpExtraAnimation.SetContent(reached);
        yield return Taps(() => classUpExtraAnimation.IsCompleted, classUpExtraAnimation.Complete);
        classUpExtraAnimation.Object.Active = false;
    }
}
