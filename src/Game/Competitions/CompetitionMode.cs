/*
 * Plugs the tournament into the general match flow: it registers itself before the first scene and
 * then answers the flow's questions about resuming, rewards, results and rematches. What one step
 * learns about a match reaches the next through the result's CompetitionParam: the confirmation
 * scene fills in the state before the match, Take adds the server's answer, and ShowResult
 * compares the two.
 */
using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.Competition;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Scene;

/// A match of the tournament, which brings points for its classes.
public sealed class CompetitionMode() : MatchMode(MatchCommon.MatchType.Competition)
{
    const float SecondsOfPoints = 2.5f, SecondsOfClass = 3;

    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new CompetitionMode());

    public override bool BringsExperience => true;
    public override bool BringsYouthPoints => true;
    public override bool BringsTrust => true;
    public override bool ShowsFinds => false;
    public override string Next => Localize.I.Get("CompetitionBackToTop");

    public override bool HasStored(MatchRestoreInformation stored) => stored.CompetitionInfo != null;

    /// <summary>
    /// Does nothing if the stored match has no tournament part or no opponent.
    /// </summary>
    public override void CallOpponent(MatchRestoreInformation stored, string schoolName) =>
        stored.CompetitionInfo?.CompetitionMatch?.UserSchoolName = schoolName;

    /// The tournament may have moved on in the meantime.
    public override void Resume(MatchRestoreInformation stored)
    {
        // An opponent without a line-up can't be shown or played, so such a stored match is given
        // up instead of resumed.
        if (stored.CompetitionInfo is not { CompetitionMatch: { Order: not null } match, CompetitionId: var id })
        {
            MatchRestoreManager.GiveUp("there is no opponent");
            return;
        }
        // Makes the confirmation scene keep the tags as they are and begin at once, without
        // waiting for the player. It has to be set before that scene opens.
        match.RestoreGame = true;
        // The confirmation scene turns back to the top if there is no current tournament with a
        // status, so both are loaded first.
        NetworkManager.I.Connect(new(new CompetitionTask(), new CurrentCompetitionTask(id))
        {
            OnSuccess = () => CompetitionConfirmationScene.ChangeScene(match),
        });
    }

    /// <summary>
    /// Gives the same answer for both teams, and an empty one without a current tournament or
    /// conversions.
    /// </summary>
    public override IEnumerable<int> SkillsOf(ICharacter member, bool isRival) =>
        Player.Competition.CurrentCompetition?.GetSkillConversionByCharacter(member)?.Select(conversion => conversion.afterSkillId) ?? [];

    public override void Take(MatchGameSetContent answer, MatchResultScene.Argument result)
    {
        // The result of the tournament may be null here; ShowResult then shows nothing. The
        // promotion rewards are also kept for the class-up animation.
        var won = answer.Result!;
        (result.CompetitionParam.CompetitionResult, result.CompetitionParam.ClassUpRewards) = (answer.CompetitionResult, won.classPromotionRewards);
        // Credits both kinds of reward to the player's items, so the screens that follow only have
        // to display them.
        foreach (var reward in won.matchTimesRewards.Concat(won.classPromotionRewards))
            Player.Item.AddReward(reward.giftableType, reward.giftableId, reward.quantity);
        Player.Competition.CacheReset();    // the cached data is outdated; it is loaded again when it is needed
    }

    public override void Record(MatchResultScene.Argument result) => Context.RecordCompetition();

    /// "Best class" is the one from before this match.
    public override IEnumerator ShowResult(MatchResultScene screen, MatchResultScene.Argument result)
    {
        var part = result.CompetitionParam;
        if (part.CompetitionResult == null) yield break;    // the match ended too late to count
        var best = Player.Competition.CurrentCompetition?.Status?.BestCompetitionClass ?? part.BeforeClass!;
        var content = screen.Part<CompetitionResultContent>();
        // Three states: true for a win, false for a defeat and null for anything else, such as a
        // draw.
        content.ShowCompetitionMatchResult(result, result.IsVictory ? true : result.IsDefeat ? false : null);
        // Climbing back to a class below the best one ends the show here. Reaching the best class
        // again still plays the animation.
        if (!part.ClassUp || part.CompetitionResult!.CompetitionClass is not { } reached || best > reached) yield break;
        yield return screen.Taps(() => content.IsCompleted, content.Complete, SecondsOfPoints);
        var classUp = screen.Part<ClassUpAnimationController>();
        classUp.Show(reached, part.ClassUpRewards);
        yield return screen.Taps(() => classUp.IsCompleted, classUp.Complete, SecondsOfClass);
        classUp.Object.Active = false;
        // Another star within the same rank, say from level 1 to level 2, gets no newspaper. That
        // takes a higher iconRank and a class that counts as news.
        if (reached.iconRank <= best.iconRank || !reached.IsNews) yield break;
        var newspaper = screen.Part<ClassUpExtraAnimationController>();
        newspaper.SetContent(reached, result);
        yield return screen.Taps(() => newspaper.IsCompleted, newspaper.Complete);
        newspaper.Object.Active = false;
    }

    public override bool MeetsOthers => true;

    /// The number of today's matches doesn't include this one yet.
    public override bool OffersRematch(MatchResultScene.Argument result) =>
        Player.Competition.CurrentCompetition is { InHolding: true, Status: { } status } current
        && status.TodayRemainMatchCount > Math.Max(1, Match.Context.GameData?.SelectedTags.ValueOf(ChallengeTagType.MatchCount) ?? 1)
        && !current.IsMost(result.CompetitionParam.CompetitionResult?.Point ?? current.Point);

    /// <summary>
    /// Loads the tournament and the pitchers' state anew before looking for an opponent, because
    /// the match just played has changed them.
    /// </summary>
    public override void Rematch(MatchResultScene.Argument result) =>
        NetworkManager.I.Connect(new(new CompetitionTask(), new CurrentCompetitionTask(Player.Competition.CurrentCompetition!.Id),
            new CompetitionPitcherStatusTask())
        {
            OnSuccess = () =>
            {
                // Set only after the answer, so that the choice lands on the status just loaded
                // and is there when the matching scene opens.
                Player.Competition.CurrentCompetition!.Status!.ChallengeMatch.isNationalChallenge = CompetitionChallengeMatchSwitch.IsKeepingChallenge;
                CompetitionMatchingScene.ChangeScene();
            },
        });

    public override void GoOn(MatchResultScene.Argument result) => CompetitionTopScene.SceneStartWithForceUpdateCompetition();
}
