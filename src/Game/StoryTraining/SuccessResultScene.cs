/*
 * Shows what a finished run has brought and then leads back to the preparation screen. SceneStart
 * sets session and grade, on which nearly everything else depends, and fills all texts and
 * treasure items at once. Present then plays the timed part: it waits for the loading screen,
 * saves the log if there is room, stamps the rank and opens the chests. In the tutorial it also
 * guides the player to the next button and leaves by itself. KeepLog is shared by the automatic
 * saving and the save button.
 */
using System.Collections;
using Quorvin.Characters;
using Quorvin.Model.Enum;
using Quorvin.Model.Master;
using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// The results of a training run. All rewards have been added; only the log can still be saved.
[SceneManifest("SuccessResult", IgnoreHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class SuccessResultScene : SceneBase<SuccessResultScene, StorySession>
{
    /// <summary>
    /// The percentage at which the club budget is neither raised nor lowered; a grade with 120 is
    /// shown as a bonus of 20.
    /// </summary>
    const int UsualBudget = 100;
    /// <summary>
    /// With 6 learned skills all 6 lines appear. With 7 only 4 do, and the summary line stands for
    /// the other 3.
    /// </summary>
    const int MostLearned = 6;
    const float BetweenChests = 0.1f;

    [Layout] readonly StoryPoster poster = null!;
    [Layout] readonly Button nextButton = null!, logSaveButton = null!;
    [Layout] readonly Text titleText = null!, difficultyText = null!, convertText = null!, ticketText = null!, badgedBonusText = null!, logCount = null!,
        nextRankText = null!, learnedCount = null!, moreLearned = null!, strengthBefore = null!, strengthAfter = null!, strengthGain = null!;
    [Layout] readonly SuccessResultScoreBoard scoreBoard = null!;
    [Layout] readonly Image rankStamp = null!;
    [Layout] readonly SceneObject nextRank = null!, leftOver = null!, rays = null!, confetti = null!, treasureItemOrigin = null!, noTreasure = null!,
        badgedBonus = null!, logSaveResult = null!;
    [Layout] readonly SceneObject learned = null!, growth = null!, learnedLines = null!, learnedLine = null!, lineUpButton = null!;
    [Layout] readonly LiveFigure first = null!, second = null!;
    [Layout] readonly ScrollView treasures = null!;
    [Layout] readonly GiftableObjectIcon convertIcon = null!;

    readonly List<SuccessResultTreasureItem> treasureItems = [];
    StorySession session = null!;
    /// <summary>
    /// Null when no grade matches the score. The comparison in CanKeepLog is then false, so such a
    /// run can't be kept.
    /// </summary>
    SuccessPointGrade? grade;

    static Model.Constants.Success Rules => SharedConstants.I.success;

    /// The result is good enough to be repeated for tickets.
    bool CanKeepLog => !session.SkipSession && !session.Tutorial && grade?.grade >= Rules.skip.requireGrade;

    /// <summary>
    /// Decides who saves: with room left Present does it unasked, otherwise the player chooses a
    /// number through the save button.
    /// </summary>
    bool LogsFull => session.Story.logs.Count >= Rules.skip.numberMax;

    protected override void OnCreated()
    {
        nextButton.OnOneClick(Leave);
        logSaveButton.OnOneClick(() => SuccessLogSaveDialog.OpenAsObservable(session).Subscribe(number =>
        {
            // No number means that the dialog ended without a choice, and nothing is saved.
            if (number is { } chosen) Run(KeepLog(chosen));
        }));
    }

    protected override void SceneStart(StorySession? run)
    {
        if (run == null) return;
        session = run;
        var score = session.FinalScore;
        grade = SuccessPointGrade.Of(session.Story.storyId, score.Total);
        if (grade == null) Log.Error($"[SuccessResultScene] Story {session.Story.storyId} has no grade for {score.Total}");
        // A missing grade counts as the usual 100, and a negative percentage is raised to 0.
        int percentage = Math.Max(0, grade?.clubBudgetBonusPercentage ?? UsualBudget);
        bool lost = session.ResultStatus == StoryResultStatus.Gameover;
        poster.Show(session.Story, lost);
        rays.Active = confetti.Active = !lost;
        ShowLearned();
        (titleText.Value, difficultyText.Value) = (session.Story.title, session.Story.DifficultyName);
        scoreBoard.SetScore(score);
        // Empty when there is no higher rank, and Present then hides the whole part. If the next
        // rank starts at 5000 points and the total is 4200, the text names the missing 800.
        nextRankText.Value = DescribeNextRank(score.Total);
        // Written even when it would say 0 or less; Present shows the badge only for a percentage
        // above the usual one and a box with budget.
        badgedBonusText.Value = Localize.I.Format("StoryTrainingBudgetBonus", percentage - UsualBudget);
        // Has to come before Present, which opens the items created here.
        bool holdsBudget = ShowTreasures(score.TreasureBox, percentage);
        ShowLeftOver();
        logSaveButton.Object.Active = CanKeepLog && LogsFull;
        Run(Present(holdsBudget && percentage > UsualBudget));
    }

    /// Shows the lasting results of the run: a stronger team, with the girls who have learned something in front.
    void ShowLearned()
    {
        var (before, after) = session.Strength;
        growth.Active = after > before;
        (strengthBefore.Value, strengthAfter.Value, strengthGain.Value) = ($"{before:N0}", $"{after:N0}", $"+{after - before:N0}");
        // The part appears if the team grew or a skill was learned; the line-up button below needs
        // a learned skill.
        learned.Active = growth.Active || session.Learned.Count > 0;
        lineUpButton.Active = session.Learned.Count > 0;
        // Drops the empty entries first, so that a single sentence gets no stray separator.
        learnedCount.Value = string.Join("  ", new[]
        {
            growth.Active ? Localize.I.Get("StoryTrainingAllGrew") : "",
            session.Learned.Count > 0 ? Localize.I.Format("StoryTrainingSkillsLearned", session.Learned.Count) : "",
        }.Where(words => words != ""));
        // The line that summarizes the others takes the space of two.
        int shown = session.Learned.Count > MostLearned ? MostLearned - 2 : session.Learned.Count, more = session.Learned.Count - shown;
        foreach (var skill in session.Learned.Take(shown)) learnedLine.Copy<LearnedSkillLine>(learnedLines).Show(skill);
        (moreLearned.Object.Active, moreLearned.Value) = (more > 0, Localize.I.Format("StoryTrainingSkillsMore", more));
        // Each person appears once however many skills she learned: skills of A, A and B show A
        // and B. Zip stops at the shorter side, so a third person is left out, and with one person
        // the second figure stays as it is.
        foreach (var (girl, figure) in session.Learned.Select(skill => PersonIds.Of(skill.Girl.CharacterProfileId)).Distinct().Zip([first, second]))
            figure.Shot = figure.Shot with { Person = girl, Expression = "laugh" };
    }

    /// Returns true when the boxes contain club budget, which the grade increases.
    bool ShowTreasures(SuccessTreasureBox box, int percentage)
    {
        // Ids without a reward in the master data give null, which OfType removes. The result is a
        // new list, so the tickets added below don't end up in the session's box.
        var rewards = box.RewardIds.Select(Master.EpisodeReward.Get).OfType<EpisodeReward>().ToList();
        if (session.SkipSession && session.NormalTicketReturnedNum > 0)
            rewards.Add(new()
            {
                rewardCategory = $"{ItemType.SkipTicket}",
                rewardId = ItemSkipTicket.Usual,
                amount = session.NormalTicketReturnedNum,
                treasureRank = (int)TreasureRank.Gold,
            });
        foreach (var reward in rewards)
        {
            var item = treasureItemOrigin.Copy<SuccessResultTreasureItem>(treasures.Content!.Object);
            item.Init(reward, percentage);
            treasureItems.Add(item);
        }
        noTreasure.Active = rewards.Count == 0;
        // The extra ticket entry is included in this check, but only budget rewards make it true.
        return rewards.Exists(reward => reward.IsBudget);
    }

    // The unused points of the run, and tickets that were not needed.
    void ShowLeftOver()
    {
        // A story may have no conversion rate; the icon and amount then get an empty type and id
        // 0.
        var rate = session.Story.conversionRateMaster;
        convertIcon.SetGiftItem(rate?.giftableType ?? "", rate?.giftableId ?? 0, 0);
        convertText.Value = GiftableTypeHelper.AmountOf(rate?.giftableType ?? "", session.ConvertedClubBudget);
        ticketText.Value = session.SkipSession && session.DailyTicketReturnedNum > 0
            ? Localize.I.Format("StoryTrainingTicketsBack", session.DailyTicketReturnedNum) : "";
        leftOver.Active = session.ConvertedClubBudget > 0 || ticketText.Value != "";
    }

    /// <summary>
    /// The back key does nothing here, so that it can't interrupt the saving or the presentation.
    /// </summary>
    public override void SceneBackKeyDelegate() { }

    IEnumerator Present(bool budgetBonus)
    {
        // Locked until the loading screen is gone and the log request has ended, so the player
        // can't leave in the middle of saving. In the tutorial it stays locked until all chests
        // are open.
        nextButton.Interactable = false;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        // While there is room, the log is saved automatically.
        if (CanKeepLog && !LogsFull) yield return KeepLog(session.Story.logs.Count + 1);
        nextButton.Interactable = !session.Tutorial;
        yield return Wait.Seconds(0.4f);
        rankStamp.Object.Active = true;
        // Relies on SceneStart having set the text already.
        nextRank.Active = nextRankText.Value != "";
        rankStamp.Picture = StoryInformation.RankPicture(grade?.grade ?? 0, "stamp-");
        AudioManager.I.PlaySe(Sound.Stamp);
        yield return rankStamp.Rect.Pop();
        foreach (var item in treasureItems)
        {
            // Started without waiting for its end, so the chests overlap: three of them begin at
            // 0, 0.1 and 0.2 seconds.
            Run(item.Open());
            yield return Wait.Seconds(BetweenChests);
        }
        badgedBonus.Active = budgetBonus;
        if (!session.Tutorial) yield break;
        // Opening takes longer than the loop above waits for; with no items this is true at once.
        yield return Wait.Until(() => treasureItems.TrueForAll(item => item.IsOpen));
        nextButton.Interactable = true;
        yield return TutorialCommentaryDialog.Ask([.. Enumerable.Range(1, 2).Select(page => CommentaryData.Words($"successFinishGuide{page}"))]);
        yield return TutorialGuideFingerDialog.Ask(new()
        {
            target = nextButton.Object, words = "successFinishGuide3", direction = GuideFingerData.Direction.Down, removeButtonEventListener = true,
        });
        // Reached only in the tutorial, once the finger dialog has ended.
        Leave();
    }

    // Tokens count, too, but every hand brings points.
    string DescribeNextRank(int total) => SuccessPointGrade.Above(session.Story.storyId, total) is not { } next ? ""
        : Localize.I.Format("StoryTrainingNextRank", next.minimumTotalScore - total, next.Letter);

    IEnumerator KeepLog(int number)
    {
        var task = new SuccessLogTask(session.Story.storyId, number);
        yield return NetworkManager.I.RequestSerialAsync(new(task));
        // After a failed request the screen stays unchanged, so a visible save button can be
        // pressed again.
        if (!task.Success) yield break;
        logSaveButton.Object.Active = false;
        logSaveResult.Active = true;
        // Limited to the maximum, because saving into a full list doesn't add a log: with 5 of 5
        // kept, the text still says 5.
        logCount.Value = Localize.I.Format("StoryTrainingLogKept", Math.Min(session.Story.logs.Count + 1, Rules.skip.numberMax), Rules.skip.numberMax);
    }

    static void Leave() => SuccessPreparationScene.ChangeScene(null, SceneOption.ForceClearHistory);
}
