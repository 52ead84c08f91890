/*
 * Adds a match mode for stages of the steps and of festivals to MatchModes before the first scene.
 * Before a match, its methods read argMain from the confirmation argument. Remember then copies
 * what is needed later into MainMatchParam of the result, and the methods for the result work from
 * that copy. From the result, GoOn leads back to the map, while ReturnStronger and Rematch lead to
 * another match. Rematch takes one of two ways: Meet renews the kept confirmation argument, and
 * Offer loads a stage of which only the result was seen.
 */
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Records;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Scene;

/// A match on the steps or in a festival. Both are stages of a chapter.
public sealed class StairMode() : MatchMode(MatchCommon.MatchType.Main)
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new StairMode());

    public override Currency Earns => Currency.Cheers;
    public override bool BringsExperience => true;
    public override bool BringsYouthPoints => true;
    public override bool BringsTrust => true;
    public override string Icon => "stair";

    /// <summary>
    /// A festival shows its own title. Otherwise the stage's prefix must split into exactly two
    /// parts: "3-12" gives chapter "3" and game "12". With no such stage, or with more or fewer
    /// hyphens, the base title is used.
    /// </summary>
    public override string TitleOf(MatchConfirmationScene.Argument match) =>
        Master.OrivelleStairsChapter.Get((int)(match.argMain?.chapterId ?? 0)) is { IsFestival: true } festival ? festival.title
        : Master.OrivelleStairsGameStage.Get((int)(match.argMain?.stageId ?? 0))?.titlePrefix.Split('-') is [var chapter, var game]
            ? Localize.I.Format("StageMapChapter", chapter, Localize.I.Format("LeagueMatchNumber", game))
        : base.TitleOf(match);

    public override string MusicBefore(MatchConfirmationScene.Argument match) =>
        match.argMain?.overrideConfirmationBgmName is { Length: > 0 } own ? own : base.MusicBefore(match);

    /// <summary>
    /// Counts, RecommendedGrade and FirstWinRewards read argMain without a null check, so a match
    /// for which this returns a name must not reach them.
    /// </summary>
    public override string? Missing(MatchConfirmationScene.Argument match) => match.argMain == null ? "arg.argMain" : null;

    /// <summary>
    /// Looks only into the details that the map has cached and loads nothing. The result is null as
    /// soon as one link is absent. Meet writes the reloaded stage into the same cache, so a rematch
    /// finds its new opponent here.
    /// </summary>
    public override MatchDetailOrder? Opponent(MatchConfirmationScene.Argument match) =>
        match.argMain is { } main ? main.stairSceneArgument?.apiCache?.stageDetailCaches.GetValueOrDefault(main.stageId)?.order : null;

    public override EvaluateDisplayPartType Counts(MatchConfirmationScene.Argument match) =>
        MatchEvaluateDisplayConfigLibrary.I?.GetByStageId(match.argMain!.stageId) ?? EvaluateDisplayPartType.None;

    public override TeamEvaluateEnum RecommendedGrade(MatchConfirmationScene.Argument match) => match.argMain!.recommendedTeamGrade;

    /// Until both teams have met, only the recommended strength is shown.
    public override bool IsRivalSecret(MatchConfirmationScene.Argument match) =>
        match.argMain is { recommendedTeamGrade: not TeamEvaluateEnum.none, hasMetRival: false };

    public override IEnumerable<GiftableReward> FirstWinRewards(MatchConfirmationScene.Argument match) =>
        match.argMain!.firstWinRewards.Select(reward => new GiftableReward(reward.giftableType, reward.giftableId, reward.quantity));

    public override bool GivesBackDraws => true;
    public override string AfterDraw => Localize.I.Get("MatchHandshakeNextSteps");

    /// <summary>
    /// Gives back the full price, but only for a draw, once FromSecondDay has come, and if the
    /// price is of the act kind. A draw in a stage that costs 20 of it returns 20, a defeat 0.
    /// </summary>
    public override int StaminaBack(MatchResultScene.Argument result) => result.IsDraw && FromSecondDay.HasCome
        && Master.OrivelleStairsGameStage.Get((int)result.MainMatchParam.StageId)?.Price is { } price && price.IsAct() ? price.amount : 0;

    public override int RecommendedStrength(MatchResultScene.Argument result) => result.MainMatchParam.RecommendedStrength;

    public override void Resume(MatchRestoreInformation stored)
    {
        // Without argMain there is no stage to ask for, so the match resumes at once.
        if (stored.Argument?.argMain is not { } main)
        {
            base.Resume(stored);
            return;
        }
        // The stage is loaded first because the stored match is resumed under the school name it
        // brings. CallOpponent therefore has to come before base.Resume. Both callbacks end in
        // base.Resume, so a failed request costs the name but not the match.
        var task = new StairGameStageTask(main.stageId);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                MatchRestoreManager.CallOpponent(task.StairGameStage!.schoolName);
                base.Resume(stored);
            },
            OnError = _ => base.Resume(stored),     // the festival may be over
        });
    }

    public override ApiTask PlayBall(MatchConfirmationScene.Argument match) =>
        new StairPlayballTask((int)match.argMain!.stageId, (int)match.argMain!.chapterId);

    public override void GoBack(MatchConfirmationScene.Argument match)
    {
        // Only these four members of the stored place are handed on. A match that has none opens
        // the scene with null.
        var place = match.argMain?.stairSceneArgument;
        OrivelleStairTopSceneProxy.ChangeScene(place == null
            ? null
            : new() { rootViewMode = place.rootViewMode, stairArgument = place.stairArgument, eventArgument = place.eventArgument, apiCache = place.apiCache });
    }

    /// <summary>
    /// Carries over what the result needs from the confirmation. MainMatchParam is replaced as a
    /// whole, so values set on it earlier are lost. SimplePresentationPartParameter stays null
    /// here, and by that ReturnStronger and Rematch recognize a match that was really played.
    /// </summary>
    public override void Remember(MatchConfirmationScene.Argument match, MatchResultScene.Argument result)
    {
        if (match.argMain is not { } main) return;
        (result.MatchGradeEvaluateGroupId, result.OverrideBgmName) = (main.matchGradeEvaluateGroupId, main.overrideMatchBgmName);
        result.MainMatchParam = new()
        {
            ChapterId = main.chapterId,
            StageId = main.stageId,
            PreMainTotalEvaluationPoint = main.mainTotalEvaluationPoint,
            StairSceneArgument = main.stairSceneArgument,
            RecommendedStrength = TeamEvaluation.ConvertTeamEvaluateEnumToPoint(main.recommendedTeamGrade),
        };
    }

    /// Marks items that were won for good, so that lists of places to get them are up to date.
    public override void Take(MatchGameSetContent answer, MatchResultScene.Argument result)
    {
        if (Player.ItemObtainingRoute.Current is not { } routes) return;
        // Both the result and the place on the map are needed: the first tells what was won, the
        // second which stage and chapter it belongs to.
        if (result is not { Result: { } won, MainMatchParam: { StairSceneArgument: { } place } main }) return;
        // The stage counts as cleared for the routes only if this match brought first-win rewards.
        // The flag tells a stage of the steps from one of a festival.
        if (won.firstWinRewards.Count > 0 && place.StageId is { } stage) routes.ClearGameStage(place.stairArgument != null, stage);
        // The stored total dates from before the match, so the gain is added here: 1200 before and
        // 300 won are reported as 1500.
        if (place.ChapterId is { } chapter) routes.UpdateChapterTotalPoint(chapter, main.PreMainTotalEvaluationPoint + won.gainYell);
    }

    /// Some games have a special victory text, always including the last one of a chapter. Later victories there have none.
    public override string? TriumphKey(MatchResultScene.Argument result)
    {
        // The chapter comes from the map's cache. If it isn't there, the match is treated like one
        // in a chapter that isn't cleared yet.
        if (result.MainMatchParam.Chapter is { IsCleared: true }) return null;
        uint stage = result.MainMatchParam.StageId;
        // A text for the single stage, such as MatchFieldGameWon1001101103, goes before the
        // general ones for the end of a chapter or festival.
        string own = $"MatchFieldGameWon{stage}";
        return Localize.I.HasKey(own) ? own
            : Master.OrivelleStairsGameStage.Get((int)stage) is not { EndsChapter: true } last ? null
            : IsFestival((uint)last.chapterId) ? "MatchFieldFestivalWon" : "MatchFieldChapterWon";
    }

    public override void Record(MatchResultScene.Argument result)
    {
        // Festivals are recorded under their own chapter id, and other chapters together under 0.
        // ListedAs relies on this: it takes 0 for the main matches and other ids for events.
        uint chapter = result.MainMatchParam.ChapterId ?? 0;
        Context.RecordStore(IsFestival(chapter) ? chapter : 0);
    }

    public static bool IsFestival(uint chapter) => Master.OrivelleStairsChapter.Get((int)chapter) is { IsFestival: true };

    public override FilterSetting.MatchType? ListedAs(uint eventId) => eventId == 0 ? FilterSetting.MatchType.Main : FilterSetting.MatchType.Event;

    /// The details are always shown after a match on the steps, no matter how it was played.
    public override IEnumerable<MatchGetPtBreakdownListDialog.Line> Breakdown(MatchResultScene.Argument result)
    {
        var plays = base.Breakdown(result);
        // Without details there is nothing to compare the total with, so the base lines stay as
        // they are.
        if (result.Result is not { gainYellDetails.Count: > 0 } won) return plays;
        // The rest is what the listed plays don't explain. With 100 cheers in total and plays
        // worth 3 × 20 and 1 × 10, the added line shows +30. A grade that the master data doesn't
        // know counts as 0, so its cheers end up in the rest.
        int rest = won.gainYell - won.gainYellDetails.Sum(detail => detail.count * (Master.MatchGradeEvaluate.Get(detail.id)?.coefficient ?? 0));
        return rest > 0 ? plays.Append(new(Localize.I.Get("MatchResultFewestCheers"), $"+{rest:N0}")) : plays;
    }

    /// An interrupted match no longer knows how many cheers the chapter had.
    public override Stair.ChapterPointRewardInformation.Argument? PointRewards(MatchResultScene.Argument result) =>
        result is { RestoreGame: false, MainMatchParam: { StairSceneArgument: not null } main } ? main.GetPointRewards(result.Result?.gainYell ?? 0) : null;

    public override void GoOn(MatchResultScene.Argument result)
    {
        // The chapter and stage are copied into new arguments because fromMatchResult has to be
        // set on them. Without a stored place, the scene opens in its default view with nothing
        // selected.
        var way = result.MainMatchParam.StairSceneArgument;
        OrivelleStairTopSceneProxy.ChangeScene(new()
        {
            rootViewMode = way?.rootViewMode ?? default,
            stairArgument = way?.stairArgument is { } stair ? new() { chapterId = stair.chapterId, stageId = stair.stageId, fromMatchResult = true } : null,
            eventArgument = way?.eventArgument is { } limited
                ? new() { chapterId = limited.chapterId, stageId = limited.stageId, fromMatchResult = true } : null,
            apiCache = way?.apiCache,
        });
    }

    /// Goes straight to the rematch. The game is preselected on the map instead if only its result was seen, if another match came in
    /// between, or if the player can't pay for it now.
    public override void ReturnStronger(MatchResultScene.Argument result)
    {
        var played = result.MainMatchParam;
        // ArgumentForRematch is shared by the matches, so it may belong to a later one. Comparing
        // the stage ids keeps the player from being sent into a stage other than the one of this
        // result. OpenGame needs nothing but the id and works without a kept argument.
        if (played.SimplePresentationPartParameter == null && OffersRematch(result)
            && MatchConfirmationScene.ArgumentForRematch is { argMain: { } last } next && last.stageId == played.StageId
            && StageEntry.IsPayable(next.orivelleStairsGameStageRequireResourceId, next.resourceAmount)) Rematch(result);
        else StairPlaces.OpenGame(played.StageId);
    }

    /// If the number of prizes per day is limited, only a victory uses one up.
    public override bool OffersRematch(MatchResultScene.Argument result) =>
        (!result.IsVictory || result.MainMatchParam.Chapter?.limit?.limitExistence != true) && !IsClearedForGood(result);

    // Some stages can't be played again after they were cleared.
    static bool IsClearedForGood(MatchResultScene.Argument result) =>
        result is { IsVictoryPerMatch: true, VictoryConditionState.Achievement: true, MainMatchParam.StairSceneArgument.StageId: { } stage }
        && Master.OrivelleStairsGameStage.Get((int)stage) is { canRematchAlreadyCleared: false };

    /// A rematch costs as much as the first match.
    public override void Rematch(MatchResultScene.Argument result)
    {
        // The simple presentation decides the way, because its result has to be turned into a
        // match from the stage id alone. If there is no kept argument either, nothing happens.
        if (result.MainMatchParam is { SimplePresentationPartParameter: { } simple, ChapterId: { } chapter } main)
            Offer(chapter, simple, main.StairSceneArgument);
        else if (MatchConfirmationScene.ArgumentForRematch is { argMain: { } last } next)
        {
            if (result.Result is { firstWinRewards.Count: > 0 }) last.firstWinRewards = []; // the player has received them
            Meet(next, last, result.Result?.gainYell ?? 0);
        }
    }

    /// <summary>
    /// Loads the stage again so that price and opponent are current, then updates the kept argument
    /// for the next confirmation.
    /// </summary>
    static void Meet(MatchConfirmationScene.Argument next, StairParts.ArgMain main, int cheers)
    {
        var task = new StairGameStageTask(main.stageId);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                var stage = task.StairGameStage!;
                // This check has to stay ahead of the changes below. If the stage isn't open,
                // nothing has been altered yet, and the callback can run Meet again with the same
                // cheers without adding them twice.
                if (!StageEntry.IsOpen(stage.orivelleStairsGameStageRequireResourceId, stage.resourceAmount, () => Meet(next, main, cheers))) return;
                next.resourceAmount = stage.resourceAmount;
                // The former opponent has to be read before it is replaced. If it had 5200 and the
                // new one has 4900, beatenStrength becomes 5200. With no former opponent the
                // comparison is false.
                var before = next.opponent;
                next.opponent = stage.GetOpponentMatchConfirmationUser();
                if (before?.teamGradeScore > next.opponent.teamGradeScore) main.beatenStrength = before.teamGradeScore;
                // Adds the new cheers to the chapter, and marks the stage's conditions as met.
                main.mainTotalEvaluationPoint += cheers;
                // From now on IsRivalSecret is false, so the opponent is no longer hidden behind
                // the recommended strength.
                main.hasMetRival = true;
                if (next.victoryConditionState?.Achievement == true) next.victoryConditionType = Match.VictoryCondition.Common.Type.OneWin;
                // Opponent reads this cache entry and would otherwise still return the order from
                // before the reload.
                main.stairSceneArgument?.apiCache?.stageDetailCaches[main.stageId] = stage;
                MatchConfirmationScene.ChangeScene();
            },
        });
    }

    /// A player who has only seen the result may want to play this time. Until she decides, the result stays open.
    static void Offer(uint chapter, StairParts.MainMatchSimplePresentationPart simple, OrivelleStairTopScene.Argument? way)
    {
        // Both requests go out in one connection, since the dialog needs the stage's entry in the
        // chapter as well as the match details.
        var (opponent, detail) = (new StairGameStageTask(simple.stageId), new StairChapterDetailTask(chapter));
        NetworkManager.I.Connect(new(opponent, detail)
        {
            OnSuccess = () =>
            {
                var match = opponent.StairGameStage!;
                // If the chapter no longer lists the stage, no dialog opens and the result stays
                // as it is.
                if (detail.ChapterDetail!.stages.Find(stage => stage.stageId == simple.stageId) is { } stage)
                    Stair.StairStageDetailOverlayDialog.Ask(new() { stage = stage, matchDetail = match },
                        choice => Play(choice?.selectSimplePresentation, stage, match));
            },
        });

        void Play(bool? atOnce, Model.OrivelleStairs.Stage stage, MatchDetail match)
        {
            // Null means that the dialog was left without a choice, true that only the result is
            // wanted, and false that the match is to be played. Only the last passes a callback
            // that tries again once the stage can be entered.
            if (atOnce == null || !StageEntry.IsOpen(match.orivelleStairsGameStageRequireResourceId, match.resourceAmount,
                atOnce == true ? null : () => Play(atOnce, stage, match))) return;
            if (atOnce == true) StairMatchSimplePresentationDialog.Open(new(chapter, detail.ChapterDetail!, stage, match, simple.apiCache!));
            else MatchConfirmationScene.ChangeScene(MatchConfirmationArgumentUtil.Create(stage, match, chapter, detail.ChapterDetail!, way));
        }
    }
}
