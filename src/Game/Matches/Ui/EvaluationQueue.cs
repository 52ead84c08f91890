/*
 * Turns the events of a match into play types, which EvaluationCreation takes out one per frame in
 * the order they were added. The methods for at-bats, plays and results choose the types, and all
 * of them add through Enqueue, which filters. One play can add several entries.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using static Quorvin.Match.MatchCommon.PlayType;
using PlayType = Quorvin.Match.MatchCommon.PlayType;

/// What a match is rewarded for, in the order in which it happens.
public sealed class EvaluationQueue(int groupId)
{
    readonly Queue<PlayType> queue = [];
    readonly bool rewardsPlays = Master.MatchGradeEvaluate.GetByGroupId(groupId).Count > 0;

    public bool Any => queue.Count > 0;
    public PlayType Dequeue() => queue.Dequeue();

    /// Without rows for this match only its bonuses count.
    public void Enqueue(PlayType play)
    {
        // None is dropped here, so callers can pass it when nothing fits.
        if (play != None && (rewardsPlays || play is Enemy or Character)) queue.Enqueue(play);
    }

    public void EnqueueAtBat(IUsableAtBat atBat, bool isPlayerOffense)
    {
        if (isPlayerOffense && !atBat.IsStealBase()) Enqueue(AtBat);
    }

    public void EnqueuePlay(IUsableAtBat atBat, bool isPlayerOffense)
    {
        if (!isPlayerOffense) EnqueueDefence(atBat);
        else if (!atBat.IsStealBase()) EnqueueTurnAtBat(atBat);
        else if (atBat.IsSuccessStealBase()) Enqueue(Steal);
    }

    void EnqueueDefence(IUsableAtBat atBat)
    {
        // The first match wins, so an error hides a walk or a hit. Home runs and runs are added
        // separately: one that scores two adds TakeHomerun once and LostPoint twice.
        Enqueue(atBat.IsError() ? Error : atBat.IsWalk() ? TakeWalk : atBat.IsStrikeOut() ? TakeStrikeout : atBat.IsHit() ? TakeHit : None);
        if (atBat.IsHomeRun()) Enqueue(TakeHomerun);
        for (int run = 0; run < atBat.Point(); run++) Enqueue(LostPoint);
    }

    void EnqueueTurnAtBat(IUsableAtBat atBat)
    {
        Enqueue(atBat.IsSingle() ? SingleHit : atBat.IsDouble() ? TwobaseHit : atBat.IsTriple() ? ThreebaseHit : atBat.IsHomeRun() ? Homerun
            : atBat.IsWalk() ? Walk : atBat.IsStrikeOut() ? GetStrikeout : None);
        for (int run = 0; run < atBat.Rbi(); run++) Enqueue(Rbi);
        // Compares the hits before and after this at-bat, so going from 2 to 3 counts, but staying
        // at 3 or reaching 4 doesn't.
        if (Context.GameData!.playerTeam.GetMember(atBat.Batter.memberId)?.battingHistory is { } day
            && day.GetResult(atBat.SerialNumber + 1).numOfHits == 3 && day.GetResult(atBat.SerialNumber).numOfHits < 3) Enqueue(HitThreeTimes);
    }

    public void EnqueueResult()
    {
        var game = Context.GameData!;
        Enqueue(game.IsWin ? Win : game.IsDraw ? Draw : Lose);
    }

    public void EnqueueCalled()
    {
        var game = Context.GameData!;
        // The first true flag decides; a match that wasn't called gives None and adds nothing.
        Enqueue(game.IsCalled5Inning ? Called5Inning
            : game.IsCalled6Inning ? Called6Inning
            : game.IsCalled7Inning ? Called7Inning
            : game.IsCalled8Inning ? Called8Inning
            : None);
    }
}
