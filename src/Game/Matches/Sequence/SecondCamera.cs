namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Inning = Quorvin.Match.Data.Inning;

/// Shows deciding plays from close by, while the field waits: a slide and a tag, a catch at the fence, a ball into the gap. Plays
/// that turn the match, home runs and throws to the plate are shown like this at any speed.
sealed class SecondCamera
{
    const float Reading = 0.7f, ReadingStory = 1, ReadingRun = 1.5f; // in seconds, for reading the result
    const float BallFlies = Story.BallArrives / 2;
    const float Sentence = 1.3f; // the size of the plate for a sentence, which is longer than the name of a play
    const float AboveScore = 50; // otherwise the plate is at the lowest possible place, because gloves and balls are often near the ground
    const float Brisk = 1.35f; // an ordinary play takes no longer than on the field

    readonly Sequence sequence;
    readonly IUsableAtBat atBat;
    readonly SceneObject view;
    readonly BallisticAnimation scene;
    readonly bool isOurs;
    bool hasWords = true, isReplay;

    /// The text that replaces the name of the play.
    string? story;

    SecondCamera(Sequence sequence, IUsableAtBat atBat, string name, BallisticAnimation.Argument people, float begins, float ends)
    {
        (this.sequence, this.atBat, isOurs, Begins, Ends) = (sequence, atBat, people is { IsPlayerTurn: true, IsSafe: true }, begins, ends);
        view = Layouts.Get("Match/Stage/Nearby").Copy(sequence.Nearby);
        scene = Layouts.Get($"Match/Duel/Balls/{name}").Copy<BallisticAnimation>(view.Find("scene")!);
        scene.Set(people);
    }

    /// The part of the play on the field that it shows, as shares of the wait for that.
    public float Begins { get; }
    public float Ends { get; }

    /// The view tells who has scored, and the new score. This is for runs of the rivals, and for runs that tie the match or take
    /// the lead. No other scene shows it.
    public bool TellsRun { get; set; }

    /// The view has told everything; no scene follows.
    public bool IsOrdinary { get; private init; }

    /// Null if the field shows the play well enough, or if there is no time. Create it with the pitch, so that workers can draw
    /// it in the meantime.
    /// <param name="isPraised">A scene will praise the fielder, so her play has to be seen at any speed.</param>
    public static SecondCamera? For(IUsableAtBat atBat, Sequence sequence, bool isPraised)
    {
        if (FieldEye.StaysAway && !Finale.HasItsTime(atBat) || Sequence.IsTutorial && !(atBat.IsPlayerTurn && atBat.IsHomeRun())
            || sequence.DramaViewEnable || sequence.OperatePickOffThrow) return null;
        if (atBat.IsStealBase())
            return Sequence.IsHurried ? null : new(sequence, atBat, atBat.IsStealBaseThird() ? "StealThird" : CloseUps.NextSteal(), BallisticAnimation.Argument.OfSteal(atBat), 0, 0);
        if (!atBat.IsBat() || atBat.GetDefensePlayerForDirection() is not { } fielder) return null;
        if (atBat.IsHomeRun()) return !atBat.IsPlayerTurn && atBat.StaysApart(Cutin.HopelessLead) ? null : Of("HomeRun", BallFlies, Story.HomeRunLands);
        if (atBat.IsPlayAtHome())
            return Of(BallisticAnimationController.PickAnimation(atBat)[0], Story.BallArrives,
                atBat.IsOffenceScored() ? Story.RunnersArrive : Story.ThrowArrives);
        if (FieldEye.IsBrief && !atBat.IsTurn() && !isPraised) return null;
        if (atBat.IsSacrificefly()) return Of("HomeThrow", Story.BallIsThrown, Story.LateThrowArrives);
        if (atBat.IsInfieldHit() || atBat.IsForceOut())
            return Of(BallisticAnimationController.PickAnimation(atBat)[^1], Story.BallIsThrown, atBat.IsOut() ? Story.ThrowArrives : 1);
        bool goesFar = atBat.Ballistic?.Area == Ballistic.AreaEnum.Outfield;
        if (goesFar && atBat.IsCaughtBattingOut() && Context.Displays.Figures?.PlaceOf(fielder).IsBackToWall == true) return Of("AtFence", BallFlies, Story.BallArrives);
        if (isPraised) return Of(BallisticAnimationController.PickAnimation(atBat, isPraised)[0], BallFlies, Story.EndOf(atBat));
        if (!goesFar) return Ordinary();
        bool isLongHit = atBat.IsTriple() || atBat.IsDouble() && sequence.WasBigMoment(atBat);
        return isLongHit || atBat.IsFinePlay() || atBat.IsHit() && atBat.IsTurn()
            ? Of(BallisticAnimationController.PickAnimation(atBat)[0], BallFlies, isLongHit ? Story.Chases : Story.BallArrives) : Ordinary();

        // The rest of the play doesn't have to be shown, except for the runners' last steps.
        SecondCamera? Ordinary() => !atBat.IsDoublePlay() && !atBat.IsOffenceScored() && sequence.CloseUps.Pick(atBat) is { } name
            ? new(sequence, atBat, name, BallisticAnimation.Argument.Of(atBat, fielder), BallFlies,
                atBat.IsOut() && !atBat.IsLastOut() ? 1 : Story.ThrowArrives) { IsOrdinary = true } : null;

        SecondCamera Of(string name, float begins, float ends)
        {
            sequence.CloseUps.Note(name);
            return new(sequence, atBat, name, BallisticAnimation.Argument.Of(atBat, fielder), begins, ends);
        }
    }

    /// Shows a face after the play.
    public static SecondCamera? After(IUsableAtBat atBat, Sequence sequence) => HasTimeForFace(atBat, sequence)
        && sequence.Reactions.Pick(atBat) is { } reaction
        ? new(sequence, atBat, reaction.Scene, reaction.People, reaction.Begins, 1) { IsOrdinary = true,
            TellsRun = atBat.IsRunAgainst() || atBat.IsTurn() } : null;

    /// Shows the bench after a run.
    public static SecondCamera? Bench(IUsableAtBat atBat, Sequence sequence) => HasTimeForFace(atBat, sequence)
        && sequence.Reactions.PickBench(atBat, sequence.HalfInningIndex) is { } mates
        ? new(sequence, atBat, "Bench", mates, 1, 1) { IsOrdinary = true, hasWords = false } : null;

    /// Shows the next batter, if there is something to tell about her.
    public static SecondCamera? Before(IUsableAtBat next, Sequence sequence) => !Sequence.IsTutorial && Speed.Shortens
        && !sequence.DramaViewEnable && !sequence.OperatePickOffThrow
        && sequence.WalkUps.Pick(next) is { } story
        ? new(sequence, next, "StepsIn", new(IsSafe: true, next.IsPlayerTurn, next.Batter, null, null, next.Pitcher), 0, 0) { story = story } : null;

    /// Sums up a half whose plays were too fast for faces. The announcer also tells it.
    public static SecondCamera? AfterHalf(Inning half, Sequence sequence) =>
        !Sequence.IsTutorial && Sequence.IsHurried && !FieldEye.StaysAway && !Speed.IsRushing
            && sequence.Reactions.PickEnd(half, sequence.HalfInningIndex) is { } reaction
            ? new(sequence, half.atBats[^1], reaction.Scene, reaction.People, 0, 0) { story = HalfResult.Of(half).Words, isReplay = reaction.IsReplay } : null;

    static bool HasTimeForFace(IUsableAtBat atBat, Sequence sequence) => !sequence.DramaViewEnable && !sequence.OperatePickOffThrow
        && (!Sequence.IsHurried || Finale.HasItsTime(atBat) || !Speed.IsRushing && atBat.IsRunAgainst() && !atBat.StaysApart(Cutin.DecidedLead));

    public void HideWords() => hasWords = false;

    public IEnumerator Play()
    {
        if (Speed.IsRushing)
        {
            Drop();     // the player has skipped the view since the pitch
            yield break;
        }
        bool isTapped = false;
        var isSkipped = Speed.HearSkip();
        float pace = Speed.ScenePace * (IsOrdinary && !Finale.HasItsTime(atBat) ? Brisk : 1);
        scene.Get<Animator>()!.Speed = pace;
        view.Find<Button>("touch").OnOneClick(() => isTapped = true);
        using (sequence.Lock())
        {
            yield return StillPicture.UntilReady(scene.Object);
            view.Find("replay")!.Active = isReplay;
            view.Active = true;
            Context.Cameras?.ShowsField = false;
            var playing = sequence.Run(scene.PlayAsync(showResult: false));
            while (!playing.Done && !scene.OnResultTiming && !IsOver()) yield return null;
            if (TellsRun) TellRun();
            else if (story != null)
            {
                var words = view.Find<ResultPlate>("words");
                words.Rect.Scale = new(Sentence);
                words.Tell(story, isOurs ? true : null);
            }
            else if (hasWords) view.Find<ResultPlate>("words").Show(atBat);
            for (double end = World.Current.Time
                + (TellsRun ? ReadingRun : story != null ? ReadingStory : Reading / pace); World.Current.Time < end && !IsOver();) yield return null;
            playing.Stop();
            sequence.Moment?.PassTo(Ends);
            if (Ends == 1 || atBat.IsHomeRun() || atBat.IsCaughtBattingOut() || atBat.IsStealBase()) Context.Displays.HitBall?.EndLook();
            view.Active = false;
            Context.Cameras?.ShowsField = true;
            yield return null; // the sounds on the field are over
        }
        Drop();

        bool IsOver() => isTapped || isSkipped();
    }

    /// The score in the corner changes at the same time.
    void TellRun()
    {
        string runs = hasWords && ResultPlate.NamesRun(atBat) ? HalfResult.ScorerOf(atBat) : HalfResult.HomeBy(atBat);
        var words = view.Find<ResultPlate>("words");
        words.Rect.Position += new Vector2(0, AboveScore);
        words.Tell(hasWords ? Localize.I.Format("MatchFieldBrief", ResultPlate.WordsFor(atBat), runs) : runs, isGood: atBat.IsPlayerTurn);
        view.Find("score")!.Active = true;
        view.Find<Text>("scoreWords").Value = HalfResult.ScoreOf(atBat.AfterGameSituation);
        sequence.Show(sequence.Scorekeeper.ShowRuns);
    }

    /// May also be called if the view was never shown.
    public void Drop()
    {
        if (!view.Alive()) return;
        if (view.Active) Context.Cameras?.ShowsField = true;
        view.Destroy();
    }
}
