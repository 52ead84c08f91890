/*
 * Opens a seeded match, plays its cut-in scenes one after another and saves the pictures of each
 * as one sheet. If the wanted text is a key of Plays, Draw films just that play on the field;
 * otherwise it goes through the scenes in a fixed order, and Film skips those whose name lacks the
 * text. The scenes read the running match through the static Context, so the order matters: the
 * first need only a new match, the later ones the innings played by then. The builders at the end
 * turn the latest at-bat into results that this match hasn't brought.
 */
using System.Collections;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Match;
using Quorvin.Match.Animation;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;
using Quorvin.Workbench.Baseball;
using SkiaSharp;

namespace Quorvin.Workbench;

/// Writes a sheet of pictures for each scene that a match shows between two plays.
/// <param name="speed">The speed of plays on the field: 0 is the slowest.</param>
sealed class CutIns(string folder, string wanted, int speed)
{
    /// <summary>
    /// Duels draws its sheets at this scale too.
    /// </summary>
    public const float Scale = 0.5f;

    /// <summary>
    /// Seconds of game time. Celebration is how long FilmPlay goes on once the match is over: one
    /// picture per Interval up to 7 seconds makes 24.
    /// </summary>
    const float Interval = 0.3f, PlayInterval = 0.1f, Celebration = 7;
    /// <summary>
    /// Draw waits until HalfInningIndex is above this before it films the scenes that look back at
    /// earlier at-bats, and later shows the results of this many halves.
    /// </summary>
    const int FirstHalf = 4;
    /// <summary>
    /// The stage id that Final gives the match for the length of one scene.
    /// </summary>
    const uint NationalFinal = 1001303110;

    /// Plays on the field. They are drawn only on request, because they take a while.
    static readonly Dictionary<string, Func<IUsableAtBat, bool>> Plays = new()
    {
        ["catch"] = play => play is { Ballistic.Area: Ballistic.AreaEnum.Outfield, BeforeGameSituation.baseSituation.NumOfPerson: > 0 }
            && play.IsCaughtBattingOut(),
        ["praised"] = play => play is { IsPlayerTurn: false, Ballistic.Area: Ballistic.AreaEnum.Outfield, BeforeGameSituation: { baseSituation.IsScoringArea: true } before }
            && play.IsFinePlay() && play.IsEndOffense() && before.IsPointDifferenceWithIn(1),
        ["grounder"] = play => IsRoutine(play, isGrounder: true), ["fly"] = play => IsRoutine(play, isGrounder: false),
        ["single"] = AtBatExtensions.IsSingle, ["double"] = AtBatExtensions.IsDouble, ["triple"] = AtBatExtensions.IsTriple,
        ["homer"] = AtBatExtensions.IsHomeRun, ["big-homer"] = play => play is { IsPlayerTurn: true } && play.IsHomeRun() && play.Point() > 1,
        ["rival-homer"] = play => play is { IsPlayerTurn: false } && play.IsHomeRun(), ["rival-run"] = play => play.IsRunAgainst() && !play.IsHomeRun(),
        ["strikeout"] = AtBatExtensions.IsStrikeOut, ["two-outs"] = AtBatExtensions.IsDoublePlay, ["force"] = AtBatExtensions.IsForceOut,
        ["stranded"] = play => play.IsDoublePlay() && play.IsEndOffense() && play.AfterGameSituation.NumOfBaseRunner > 0,
        ["at-home"] = AtBatExtensions.IsPlayAtHome,
        ["error"] = AtBatExtensions.IsError, ["run"] = play => play.IsOffenceScored() && !play.IsHomeRun(),
        ["run-on-out"] = play => play is { IsPlayerTurn: true } && play.IsOffenceScored() && play.IsOut() && !play.IsSacrificefly(),
        ["steal"] = AtBatExtensions.IsStealBase, ["own-steal"] = play => play is { IsPlayerTurn: true } && play.IsSuccessStealBase(),
        ["bunt"] = AtBatExtensions.IsSacrificeBunt, ["squeeze"] = play => play.IsSacrificeBunt() && play.IsOffenceScored(),
        ["short-fly"] = play => play.HoldsAtThird() && play.IsOut(), ["held"] = play => play.HoldsAtThird() && play.IsHit(),
        ["walk-off-hit"] = play => play.IsWalkOff() && play.IsHit() && !play.IsHomeRun(),
        ["last-out"] = play => play.WinsWithOut() && play.AfterGameSituation.IsPointDifferenceWithIn(Finale.CloseLead),
        ["own-last-out"] = play => play is { IsPlayerTurn: true } && play.IsCaughtBattingOut() && play.IsLastOut()
            && play.AfterGameSituation.IsPointDifferenceWithIn(Finale.CloseLead),
    };

    /// <summary>
    /// Set by Open, which makes a new one for each match. Nothing may use it earlier, or keep the
    /// old one across an Open.
    /// </summary>
    TestHost host = null!;

    public void Draw()
    {
        Directory.CreateDirectory(folder);
        Open(seed: 10);
        // Only an exact key, in the same case, picks a play. Any other text is looked for inside
        // the scene names, regardless of case. So "squeeze" films the play on the field, and
        // "own-squeeze" the cut-in of that name.
        if (Plays.TryGetValue(wanted, out var isWanted))
        {
            FilmPlay(isWanted);
            return;
        }
        Film("versus", () => Versus(Context.Sequence!.CutInParent));
        Film("final-versus", () => Final(Versus(Context.Sequence!.CutInParent)));
        Film("scroll", GroundScroll.Play);
        foreach (bool own in new[] { false, true })
        {
            // Runs even if no scene of this side is wanted, because the scenes after the loop need
            // the innings played here. The play has to leave runners on base, since HomeRun counts
            // them, and its side has to be the one that the scenes are for.
            host.Until(() => Context.Sequence?.HalfInningIndex > FirstHalf
                && Context.AtBat is { AfterGameSituation.baseSituation: { IsFirst: true, IsScoringArea: true } } now
                && now.IsPlayerTurn == own, mostFrames: 60 * 600);
            // Holds the match while the scenes of this side are filmed, so that the situation they
            // are built from stays the same. It is released at the end of each round, or the next
            // wait would get nowhere.
            using var stopped = Speed.Hold();
            // All yields names with functions, and Film calls a function only if the name is
            // wanted, so the other scenes are never built.
            foreach (var (name, build) in All(own, Context.Sequence!.CutInParent))
                Film($"{(own ? "own" : "rival")}-{name}", () => build().Play());
        }
        // Unlike the lambdas around it, this method group evaluates HalfResult.Of at once, even
        // for a name that Film then skips. The same goes for Finale.Opening below.
        foreach (var half in Context.GameData!.innings.Take(FirstHalf)) Film($"half-{half.number}-{(half.IsTop ? "top" : "bottom")}", HalfResult.Of(half).Play);
        Film("last-inning", Finale.Opening(Context.AtBat.AfterGameSituation).Play);
        // Scenes with a text that stays.
        Film("end-won", () => End(isWalkOff: false));
        Film("end-walk-off", () => End(isWalkOff: true));
        Film("final-end", () => Final(End(isWalkOff: false)));
        // End gives the own side 4 runs, so 4 for the rival makes a draw.
        Film("final-drawn", () => Final(End(isWalkOff: false, rival: 4)));
    }

    /// <summary>
    /// An out on a batted ball with empty bases that doesn't end the offense. The two comparisons
    /// are read from the left: the angle is compared with Grounder first, and the answer with
    /// isGrounder. So a fly is anything but a grounder, even a play without Ballistic, while a play
    /// without BeforeGameSituation never fits.
    /// </summary>
    static bool IsRoutine(IUsableAtBat play, bool isGrounder) => play.IsCaughtBattingOut()
        && play.Ballistic?.Angle == Ballistic.AngleEnum.Grounder == isGrounder
        && play.BeforeGameSituation?.baseSituation.NumOfPerson == 0 && !play.IsEndOffense();

    static bool IsOver => Context.LogicCore.IsGameSet();

    /// <summary>
    /// The order counts: the match opens in the new host, and its GameData has to exist before the
    /// stops can be turned off.
    /// </summary>
    void Open(int seed)
    {
        host = SizedHost.New();
        Ballgame.Open(seed, own: 60, rival: 62);
        (Context.GameData!.stopSetting.SimpleStopTiming, MatchFocusSetting.FocusEnable) = (SimpleStopTiming.NoStop, false);
        // Gives the match time to set up its Sequence, which Draw uses right afterwards.
        host.Seconds(2);
    }

    /// <summary>
    /// Takes a function rather than a scene, so that a name that isn't wanted costs nothing. The
    /// first picture comes after one Interval and the last when the scene is done: a scene of one
    /// second gives four, at 0.3, 0.6, 0.9 and 1.2 seconds.
    /// </summary>
    void Film(string name, Func<IEnumerator> scene)
    {
        if (!name.Contains(wanted, StringComparison.OrdinalIgnoreCase)) return;
        var playing = Context.Sequence!.Run(scene());
        List<SKImage> moments = [];
        while (!playing.Done)
        {
            host.Seconds(Interval);
            moments.Add(host.Picture(Scale));
        }
        PictureSheet.Save(moments, Path.Combine(folder, $"{name}.png"));
    }

    /// Films the next play from the last pitch on.
    void FilmPlay(Func<IUsableAtBat, bool> isWanted)
    {
        // The first round searches the match that Draw has opened with seed 10. If that ends
        // without the play, the next match gets seed 11, then 12, and so on until one has it.
        for (int seed = 11; ; seed++)
        {
            host.Until(() => IsOver || IsNow(), mostFrames: 60 * 1800);
            // Asks again, because the wait also ends when the match is over. A wanted play that
            // ends the match still counts.
            if (IsNow()) break;
            Open(seed);
        }
        // Set only after the search, so that a slow speed affects just the filming.
        Context.Displays.Speed!.Set(speed);
        List<SKImage> moments = [];
        // The play lasts until the match moves on to another at-bat. The picture comes before the
        // step, so the first moment is on the sheet.
        for (int atBat = Context.Sequence!.AtBatIndex; Context.Sequence.AtBatIndex == atBat;)
        {
            moments.Add(host.Picture(Scale));
            host.Seconds(PlayInterval);
        }
        // Goes on only if the match is over, to show what follows the last play.
        for (float time = 0; IsOver && time < Celebration; time += Interval)
        {
            moments.Add(host.Picture(Scale));
            host.Seconds(Interval);
        }
        PictureSheet.Save(moments, Path.Combine(folder, $"{wanted}.png"));

        bool IsNow() => Context.Sequence?.Data.GetCurrentAtBat() is { } atBat && isWanted(atBat);
    }

    static IEnumerator Versus(SceneObject parent) => Layouts.Get("Match/Versus").Copy<MatchAnimationVsView>(parent).Play(Context.GameData!);

    /// The same in a match that wins a championship.
    static IEnumerator Final(IEnumerator scene)
    {
        var part = Context.GameData!.resultArg.MainMatchParam;
        // Since this is an iterator, the id changes when the sequence gets here and not when Final
        // is called. It goes back to 0 once the scene has ended, so that the next scenes aren't
        // shown as a final.
        part.StageId = NationalFinal;
        yield return scene;
        part.StageId = 0;
    }

    static IEnumerator End(bool isWalkOff, int rival = 3)
    {
        var match = Context.GameData!;
        // Put back when the scene has ended, because later scenes read the same GameData.
        var score = (match.playerScore, match.rivalScore);
        (match.playerScore, match.rivalScore) = (4, rival);
        // A walk-off needs the own side at bat in the bottom half. In the other endings the rival
        // bats in the top half, and the match is over with its last at-bat.
        var half = new Inning(MatchCommon.InningMax, isTop: !isWalkOff, isPlayer: isWalkOff);
        half.atBats.Add(isWalkOff ? WalkOff(Context.AtBat) : new AtBatSnapShot(Context.AtBat));
        var end = Context.Sequence!.Get<Gameset>()!;
        end.IsTold = false;     // an earlier scene may have marked it as told
        yield return end.Play(half);
        (match.playerScore, match.rivalScore) = score;
    }

    // The scenes of the current half, because they show the players in the field.
    static IEnumerable<(string, Func<Libretto>)> All(bool own, SceneObject parent)
    {
        // Read once, when Draw takes the first scene. The match is held by then, so all scenes of
        // this side start from the same play.
        var now = Context.AtBat;
        var atBats = Context.GameData!.innings.SelectMany(inning => inning.atBats).Where(atBat => atBat.IsPlayerTurn == own).ToArray();
        // Steals for both sides, then hits that bring in runs for the own side and outs for the
        // rival. Each Result appears once: of two plays with the same one, only the first gets a
        // scene.
        foreach (var atBat in atBats.Where(atBat => atBat.IsStealBase() || (own ? atBat.IsHit() && atBat.IsOffenceScored() : atBat.IsOut()))
            .DistinctBy(atBat => atBat.Result))
            yield return ($"{ResultSpriteController.ResultOf(atBat) ?? "walk"}-{atBat.Result}", () => StageDirector.GetLibrettoFull(atBat, parent));
        // The search runs when the scene is built. It skips steals and throws if the side has had
        // no other at-bat.
        yield return ("standoff", () => StageDirector.GetLibrettoStandoff(atBats.Last(atBat => !atBat.IsStealBase()), parent));
        yield return ("scoring-walk", () => StageDirector.GetLibrettoOnlyScore(TyingWalk(now), parent));
        yield return ("turning", () => StageDirector.GetLibrettoTurning(now, parent));
        yield return ("climax", () => StageDirector.GetLibrettoClimax(now, parent));
        yield return ("huddle", () => StageDirector.GetLibrettoHuddle(parent));
        yield return ("huddle-again", () => StageDirector.GetLibrettoHuddle(parent, isKnown: true));
        yield return ("stop", () => StageDirector.GetLibrettoStopInformation(parent, now,
            StopInformationHelper.GetCauseType(now.AfterGameSituation, now.InningNumber, now.TopFlag)));
        // These depend on the moment: only tactics that are valid in the held situation get a
        // scene.
        foreach (var tactic in LogicCore.GetValidTactics()) yield return ($"tactic-{tactic.Id}", () => StageDirector.GetLibrettoTactics(tactic, parent));
        if (own)
        {
            yield return ("tying-fly", () => StageDirector.GetLibrettoTurn(TyingFly(now), parent));
            yield return ("squeeze", () => StageDirector.GetLibrettoTurn(Squeeze(now), parent));
            // Distinct by the result picture and not by Result as above, so different results that
            // share a picture give one scene.
            foreach (var atBat in atBats.Where(atBat => atBat.IsOut() && !atBat.IsStealBase() && !atBat.IsOffenceScored())
                .DistinctBy(ResultSpriteController.ResultOf))
                yield return ($"beaten-{ResultSpriteController.ResultOf(atBat)}", () => StageDirector.GetLibrettoOnlyResult(atBat, parent));
            yield return ("home-run", () => StageDirector.GetLibrettoFull(HomeRun(now), parent));
            yield return ("walk-off", () => StageDirector.GetLibrettoWalkOff(WalkOff(now), parent));
            yield return ("art", () => StageDirector.GetLibrettoTacticArts([(1010024, true, true)], parent));
            yield return ("tide", () => StageDirector.GetLibrettoTideBreak(TideBreaker.Find(1030024, own: true)!, parent));
        }
        else
        {
            // The rival's versions need no builders of their own: these look at now.IsPlayerTurn,
            // which is false here, and give the runs to the rival.
            yield return ("home-run", () => StageDirector.GetLibrettoRivalHit(HomeRun(now), parent));
            yield return ("tying-fly", () => StageDirector.GetLibrettoRivalHit(TyingFly(now), parent));
            yield return ("squeeze", () => StageDirector.GetLibrettoRivalHit(Squeeze(now), parent));
            yield return ("walk-off", () => StageDirector.GetLibrettoWalkOff(WalkOff(now), parent));
            yield return ("last-strikeout", () => StageDirector.GetLibrettoOnlyResult(LastStrikeout(now), parent));
            yield return ("escape", () => StageDirector.GetLibrettoEscape(now, parent));
            yield return ("pickoff", () => StageDirector.GetPickOffThrow(now, parent, safe: true));
            yield return ("picked-off", () => StageDirector.GetPickOffThrow(PickOff(now), parent, safe: false));
            yield return ("rival-tide", () => StageDirector.GetLibrettoTideBreak(TideBreaker.Find(1450024, own: false)!, parent, own: false));
        }
    }

    /// Possible results of the next pitch.
    static AtBatSnapShot HomeRun(IUsableAtBat now)
    {
        // The next pitch starts from the situation that the latest play has left.
        var before = now.AfterGameSituation;
        // All runners and the batter come home: two on base make three runs.
        int runs = before.NumOfBaseRunner + 1;
        return new(now)
        {
            Result = LuaHelper.Constant.LiveResult.homerun, BeforeGameSituation = before,
            AfterGameSituation = new(before)
            {
                playerScore = before.playerScore + (now.IsPlayerTurn ? runs : 0), rivalScore = before.rivalScore + (now.IsPlayerTurn ? 0 : runs),
                baseSituation = new(false),
            },
        };
    }

    /// <summary>
    /// Starts from HomeRun but replaces both scores, so the real score doesn't matter: the side at
    /// bat goes from 3 to 4 against 4. TyingFly and Squeeze build on this, so a change here reaches
    /// them as well.
    /// </summary>
    static AtBatSnapShot TyingWalk(IUsableAtBat now)
    {
        var play = HomeRun(now);
        play.Result = LuaHelper.Constant.LiveResult.fourball;
        play.BeforeGameSituation = new(play.BeforeGameSituation!) { playerScore = now.IsPlayerTurn ? 3 : 4, rivalScore = now.IsPlayerTurn ? 4 : 3 };
        play.AfterGameSituation = new(play.AfterGameSituation) { playerScore = 4, rivalScore = 4 };
        return play;
    }

    static AtBatSnapShot TyingFly(IUsableAtBat now)
    {
        var play = TyingWalk(now);
        (play.Result, play.InningNumber) = (LuaHelper.Constant.LiveResult.tagUp, MatchCommon.LateInning);
        return play;
    }

    /// <summary>
    /// The tying run again, but with a single runner, on third.
    /// </summary>
    static AtBatSnapShot Squeeze(IUsableAtBat now)
    {
        var play = TyingFly(now);
        var side = now.IsPlayerTurn ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam;
        // Any member but the batter, who can't be on base at the same time.
        ulong third = side.members.First(member => member.id != now.Batter.memberId).id;
        play.Result = LuaHelper.Constant.LiveResult.sacrificeBunt;
        play.BeforeGameSituation = new(play.BeforeGameSituation!) { baseSituation = new(now.IsPlayerTurn, [0, 0, third]) };
        return play;
    }

    /// Ends the half.
    static AtBatSnapShot PickOff(IUsableAtBat now) => new(now)
    {
        Result = LuaHelper.Constant.LiveResult.caughtLeaning, BeforeGameSituation = now.AfterGameSituation,
        AfterGameSituation = new(now.AfterGameSituation) { outCount = MatchCommon.OutCountMax },
    };

    /// With runners on base.
    static AtBatSnapShot LastStrikeout(IUsableAtBat now) => new(PickOff(now))
    {
        Result = LuaHelper.Constant.LiveResult.strikeout, BeforeGameSituation = new(now.AfterGameSituation) { baseSituation = new(false, [1, 0, 0]) },
    };

    /// The winning run of a close match.
    static AtBatSnapShot WalkOff(IUsableAtBat now)
    {
        // From 3 to 3, the side at bat gets its fourth run in the bottom of the last inning. Both
        // scores are set here, so the number of runs that HomeRun has counted doesn't matter.
        var play = HomeRun(now);
        play.BeforeGameSituation = new(play.BeforeGameSituation!) { playerScore = 3, rivalScore = 3 };
        play.AfterGameSituation = new(play.AfterGameSituation) { playerScore = now.IsPlayerTurn ? 4 : 3, rivalScore = now.IsPlayerTurn ? 3 : 4 };
        (play.InningNumber, play.TopFlag) = (MatchCommon.InningMax, false);
        return play;
    }
}
