/*
 * Brings matches to a duel at bat and saves pictures of it, of the players' poses and of the
 * scenes with a batted ball. Reach tries one seed after another, each in a new host, until a duel
 * suits; Draw and the Show methods then drive that host with taps and films. Each group of
 * pictures calls Reach for itself and so doesn't depend on what another has left behind. Open
 * works in the current world instead, where it either plays the match on by itself or repeats one
 * ball scene.
 */
using System.Collections;
using Quorvin.Engine;
using Quorvin.Match;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;
using Quorvin.Workbench.Baseball;
using SkiaSharp;
using Position = Quorvin.Model.Position;

namespace Quorvin.Workbench;

/// Writes a sheet of pictures for a duel at bat and one in the field, with right- and
/// left-handers against each other, and for each scene with a batted ball.
sealed class Duels(string folder, string wanted)
{
    const float Interval = 0.25f;
    const int Own = 60, Rival = 62;

    /// <summary>
    /// Names of layouts in Match/Duel/Balls, and of the sheets. Play also picks the fielder by the
    /// name: one that starts with Infield gets an infielder.
    /// </summary>
    static readonly string[] Balls =
    [
        "InfieldGrounder", "InfieldGrounderRight", "InfieldHalfLiner", "InfieldLiner", "InfieldFly", "OutfieldGrounder",
        "OutfieldHalfLiner", "OutfieldLiner", "OutfieldFly", "OutfieldDive", "OutfieldShort", "OutfieldGap",
        "AtFence", "Steal", "StealThird", "FirstBaseResult", "AtHome", "AtHomeRight", "HomeThrow", "OwnHit", "OwnRuns", "HomeRun",
        "HomeRunConfirmed", "HomeRunConfirmedDrop",
        "Proud", "Stung", "OnBase", "Beaten", "Bench",
    ];

    // Profile ids: a right-hander and a left-hander each.
    static readonly int[] Pitchers = [1, 15], Hitters = [6, 4];

    /// <summary>
    /// Replaced by Reach for each seed it tries, so take it from the field again after a Reach.
    /// </summary>
    TestHost host = null!;

    /// <param name="ball">Repeats only this scene.</param>
    public static void Open(string ball)
    {
        MatchRestoreManager.DeletedAllBackup();     // an interrupted match may have no duel left
        Ballgame.Open(seed: 4, Own, Rival);      // the own side bats first, and there is a duel soon
        (Context.GameData!.stopSetting.SimpleStopTiming, MatchFocusSetting.FocusEnable) = (SimpleStopTiming.NoStop, ball == "");
        // Runs as a sequence, because the duel comes only some time after the match has opened.
        World.Current.Sequences.Run(PlayOn(ball));
    }

    static IEnumerator PlayOn(string ball)
    {
        while (Context.Sequence?.Data.GetCurrentAtBat() == null) yield return null;
        if (ball != "" && Context.Cameras is { } cameras)
        {
            cameras.GamePlayCamera.Object.Active = cameras.GameUiCamera.Object.Active = false;      // hidden as in a duel
            while (true) yield return Play(ball, isSafe: true);
        }
        Context.Displays.Speed!.Set(Speed.MaxIndex);
        while (true)
        {
            yield return Wait.Seconds(1);
            // Looks once a second whether the match has stopped. In a duel it takes the first
            // order, elsewhere it just lets the match go on.
            if (!Speed.IsStop) continue;
            if (Context.Sequence is { DramaViewEnable: true }) World.Current.Scenes.Find<AtBatDramaFooter>()?.SelectItem(0);
            else Speed.Play();
        }
    }

    public void Draw()
    {
        Directory.CreateDirectory(folder);
        foreach (bool own in new[] { true, false })
        {
            string side = own ? "bat" : "field";
            // Checked before Reach, which may have to play several matches.
            if (!side.Contains(wanted, StringComparison.OrdinalIgnoreCase)) continue;
            Reach(own);
            // The opening lasts until the match stops and waits for an order.
            Film($"{side}-opening", () => !Speed.IsStop);
            host.Seconds(1);
            host.SavePicture(Path.Combine(folder, $"{side}.png"));
            foreach (var plate in host.World.Scenes.Find<AtBatView>()!.Object.AllInChildren<StatusDisplay>())
            {
                // Turned off again after the picture, so that each one shows the skills of a
                // single plate.
                plate.SetActiveSkillView(true);
                host.Seconds(0.5f);
                host.SavePicture(Path.Combine(folder, $"{side}-{plate.Object.Name}.png"));
                plate.SetActiveSkillView(false);
            }
            foreach (var order in host.World.Scenes.Find<AtBatDramaFooter>()!.Object.AllInChildren<TacticsItem>())
            {
                // Rests the pointer on the order without a click. The input wants the position
                // flipped against that of the rectangle.
                host.World.Input.Move(Screen.Flip(order.Rect.Middle));
                host.Seconds(1);
                host.SavePicture(Path.Combine(folder, $"{side}-{order.Object.Name}.png"));
            }
            host.Tap("wildViewButton");
            host.Seconds(1);
            host.SavePicture(Path.Combine(folder, $"{side}-wild.png"));
            host.Tap("focusViewButton");
            host.Seconds(2);
            Context.Displays.Speed!.Set(1);     // the default speed
            host.Tap("tactic1000");
            // Kept from before the pitch, so that the film can tell a stop within this at-bat from
            // one in the next.
            int atBat = Context.Sequence!.AtBatIndex;
            // Ends when the duel view closes, or when the match stops in another at-bat. If this
            // is at-bat 7, a stop in 7 is filmed through, and the film ends at the first stop in
            // 8, with the next duel already on the sheet.
            Film($"{side}-pitch", () => Context.Sequence is { DramaViewEnable: true } now && (!Speed.IsStop || now.AtBatIndex == atBat));
        }
        // The wanted text has to be a part of the group's name: "hand" draws all of this group,
        // but "hands-1" nothing.
        if ("hands".Contains(wanted, StringComparison.OrdinalIgnoreCase)) ShowHands();
        if ("tired".Contains(wanted, StringComparison.OrdinalIgnoreCase)) ShowTired();
        if ("sides".Contains(wanted, StringComparison.OrdinalIgnoreCase)) ShowSides();
        if ("words".Contains(wanted, StringComparison.OrdinalIgnoreCase)) ShowWords();
        if (!Balls.Any(ball => ball.Contains(wanted, StringComparison.OrdinalIgnoreCase))) return;
        Reach(own: true);
        // All scenes share the duel reached above, and each is filmed twice. "steal" gives four
        // sheets: Steal and StealThird, safe and out.
        foreach (string ball in Balls.Where(ball => ball.Contains(wanted, StringComparison.OrdinalIgnoreCase)))
            foreach (bool isSafe in new[] { true, false })
            {
                var playing = Context.Sequence!.Run(Play(ball, isSafe));
                Film($"{ball}-{(isSafe ? "safe" : "out")}", () => !playing.Done);
            }
    }

    void ShowHands()
    {
        Reach(own: true);
        // Waits until the duel stands still, or its own animation would mix with the poses.
        host.Until(() => Speed.IsStop);
        var view = host.World.Scenes.Find<AtBatView>()!.Object;
        // Relies on the pitcher coming before the hitter in the view, and draws nothing if there
        // aren't exactly two characters.
        if (view.AllInChildren<StageCharacter>() is not [var pitcher, var hitter]) return;
        // Two pitchers, two hitters and four plays make 16 sheets.
        foreach (int throws in Pitchers)
            foreach (int bats in Hitters)
            {
                pitcher.Set(CardOf(throws), isOwn: false, ease: 0);
                hitter.Set(CardOf(bats), isOwn: true, ease: 0);
                foreach (string play in new[] { "Swing", "StrikeOut", "FourBall", "Bunt" })
                {
                    // A bunt is the Swing state played with the hitter set to bunt, and the other
                    // plays have to take that back. The sheet still gets the name of the play.
                    hitter.Bunt(play == "Bunt");
                    pitcher.WindUp();
                    var playing = host.World.Sequences.Run(Pitch(view.Get<Animator>()!, play == "Bunt" ? "Swing" : play));
                    Film($"hands-{throws}-{bats}-{play}", () => !playing.Done);
                    // Hides the view and shows it again, so that the next play doesn't go on from
                    // the last pose.
                    view.Active = false;
                    view.Active = true;
                    host.Seconds(0.5f);
                }
            }

        static IEnumerator Pitch(Animator animator, string play)
        {
            foreach (string state in new[] { "Windup", "Throw", play })
            {
                animator.Play(state);
                yield return animator.WaitFor(state, 1);
            }
        }

        // The arrays hold profile ids, but a character needs the id of a card: this takes the
        // first card of the profile.
        static Model.Character CardOf(int girl) => new() { characterId = Manager.Master.Character.First(card => card.characterProfileId == girl).id };
    }

    /// The own pitcher is exhausted, and can be replaced for the duel.
    void ShowTired()
    {
        // The own side is in the field here. A duel with a fresh pitcher doesn't count, and Reach
        // goes on to the next seed.
        Reach(own: false, () => Context.LogicCore.IsPitcherTired);
        host.Until(() => Speed.IsStop);
        host.Seconds(1);
        host.SavePicture(Path.Combine(folder, "tired.png"));
        host.Tap("relieveButton");
        host.Seconds(1);
        host.SavePicture(Path.Combine(folder, "tired-change.png"));
        host.Tap("submit");
        host.Seconds(2);
        host.SavePicture(Path.Combine(folder, "tired-changed.png"));
    }

    /// A camera that can show both sides.
    void ShowSides()
    {
        foreach (bool own in new[] { true, false })
        {
            Reach(own);
            host.Until(() => Speed.IsStop);
            var view = host.World.Scenes.Find<AtBatView>()!;
            // Each side is filmed from afar and close up, in the same duel, which gives four
            // sheets in all.
            foreach (bool isClose in new[] { false, true })
            {
                view.Frame(isTurned: own, isClose);
                view.SetUp(null);
                var playing = host.World.Sequences.Run(Stand(view));
                Film($"sides-{(own ? "bat" : "field")}{(isClose ? "-close" : "")}", () => !playing.Done);
            }
        }

        static IEnumerator Stand(AtBatView view)
        {
            yield return view.Enter();
            yield return view.SkillInvoke(null);
            yield return Wait.Seconds(0.5f);
            foreach (string state in new[] { "Windup", "Throw", "Swing" })
            {
                view.Get<Animator>()!.Play(state);
                yield return view.Get<Animator>()!.WaitFor(state, 1);
            }
        }
    }

    // Waits until all texts are visible.
    void ShowWords()
    {
        Reach(own: true);
        var results = LuaHelper.Constant.LiveResult;
        // The runs and the seconds until the picture belong to each result. "out" and "run" have
        // the same result and differ only in the run, whose text takes 0.3 seconds longer.
        var plays = new[]
        {
            ("slam", results.homerun, 4, 4.4f), ("homer", results.homerun, 3, 4.4f), ("double", results.twoBaseHit, 2, 2.9f),
            ("fly", results.tagUp, 1, 2.9f), ("squeeze", results.sacrificeBunt, 1, 2.9f), ("out", results.defencedOut, 0, 2.9f),
            ("run", results.defencedOut, 1, 3.2f),
        };
        foreach (bool isLeft in new[] { false, true })
            foreach (var (name, result, runs, seconds) in plays)
            {
                var playing = Context.Sequence!.Run(PlayWithWords(result, runs, isLeft));
                host.Seconds(seconds);
                host.SavePicture(Path.Combine(folder, $"words-{name}{(isLeft ? "-left" : "")}.png"));
                // The picture is taken midway, so the rest has to play out before the next scene
                // starts.
                host.Until(() => playing.Done);
            }
    }

    void Reach(bool own, Func<bool>? suits = null)
    {
        // Each seed has one chance: its match runs at top speed to the first duel or to its end,
        // and if that duel doesn't suit, the next seed gets a new match. There is no last seed, so
        // a condition that no match meets would keep this going.
        for (int seed = 1; ; seed++)
        {
            host = SizedHost.New();
            Ballgame.Open(seed, Own, Rival);
            (Context.GameData!.stopSetting.SimpleStopTiming, MatchFocusSetting.FocusEnable) = (SimpleStopTiming.NoStop, true);
            host.Seconds(1);
            Quorvin.Match.Game.Preference.SavePrefs();     // players who have watched a match see all numbers
            Context.Displays.Speed!.Set(Speed.MaxIndex);
            while (Context.Sequence is { DramaViewEnable: false } && Context.GameData.LogicCore.Simulator is { } match && !match.CheckGameSet()) host.Step();
            // The match may have ended without a duel, hence the first check. Without a condition,
            // suits gives null, which is not false and so passes.
            if (Context.Sequence is { DramaViewEnable: true } && Context.AtBat.IsPlayerTurn == own && suits?.Invoke() != false) return;
        }
    }

    /// <summary>
    /// Takes a picture before each step and one more at the end, so even a scene that is already
    /// over gives one. A second of film gives five, at 0, 0.25, 0.5, 0.75 and 1.
    /// </summary>
    void Film(string name, Func<bool> goesOn)
    {
        List<SKImage> moments = [];
        while (goesOn())
        {
            moments.Add(host.Picture(CutIns.Scale));
            host.Seconds(Interval);
        }
        moments.Add(host.Picture(CutIns.Scale));
        PictureSheet.Save(moments, Path.Combine(folder, $"{name}.png"));
    }

    static IEnumerator PlayWithWords(int result, int runs, bool isLeft)
    {
        var now = Context.AtBat;
        // A situation of its own, because the score in it may be changed below.
        var before = new GameSituation(now.AfterGameSituation);
        // With 5 runs for the rival, the own side starts at 4 and gets to 6 with the double, or 7
        // with the homer. The other plays count from the real score.
        if (runs is 2 or 3) before.playerScore = before.rivalScore - 1;     // these turn the match around
        // The ball is the same fly to center in all plays, so the sheets differ in their words,
        // runs and people.
        var play = new AtBatSnapShot(now)
        {
            Result = result,
            Ballistic = new(new Model.MatchBallistic
            {
                direction = LuaHelper.Constant.Direction.center, angle = LuaHelper.Constant.Ballistic.fly, area = LuaHelper.Constant.Ground.outfield,
            }),
            BeforeGameSituation = before,
            AfterGameSituation = new(before) { playerScore = before.playerScore + runs },
        };
        var scenes = Layouts.Get("Match/Duel/BallScene").Copy<BallisticAnimationController>(Context.Sequence!.CutInParent);
        // The batter is safe on a hit and also on the sacrifice bunt, which isn't one.
        yield return scenes.Play(new(new(new(1, true), before, 0, 0), play,
            People(play.IsHit() || result == LuaHelper.Constant.LiveResult.sacrificeBunt, isLeft), ReadingTime: 1.6f));
        scenes.Object.Destroy();
    }

    static IEnumerator Play(string ball, bool isSafe)
    {
        var scene = Layouts.Get($"Match/Duel/Balls/{ball}").Copy<BallisticAnimation>(Context.Sequence!.CutInParent);
        // "InfieldFly" goes to the shortstop and "InfieldGrounderRight" to second base.
        // "AtHomeRight" doesn't start with Infield, so it goes to center in spite of its ending.
        scene.Set(People(isSafe, fielder: !ball.StartsWith("Infield") ? Position.Index.Center : ball.EndsWith("Right")
            ? Position.Index.Second : Position.Index.ShortStop));
        yield return scene.PlayAsync(showResult: true);
        scene.Object.Destroy();
    }

    /// <summary>
    /// Treats the side at bat as the own one and the defence as the opponent, which is why Draw and
    /// ShowWords reach a duel with the own side at bat first.
    /// </summary>
    static BallisticAnimation.Argument People(bool isSafe, bool? isLeft = null, Position.Index fielder = Position.Index.Center)
    {
        var (now, match) = (Context.AtBat, Context.LogicCore.Simulator!);
        PlayerBase At(Position.Index position) => new(match.DefenceTeam().order.PositionAt((int)position)!, isOpponent: true);
        PlayerBase Own(int place) => new(match.OffenceTeam().order.BattingOrderAt(place)!, isOpponent: false);
        // Without isLeft, the current batter stays. Otherwise the first of the nine with that
        // batting hand takes over, and First throws if there is none.
        var batter = isLeft == null ? now.Batter
            : Enumerable.Range(1, 9).Select(Own).First(player => player.PlayerCharacter!.SkinCharacter!.battingHand > 0 == isLeft);
        // The runners come from fixed places in the batting order, whoever is really on base, so
        // the scenes have all their people in any situation.
        return new(isSafe, true, batter, At(Position.Index.First), At(fielder), now.Pitcher)
        {
            Catcher = At(Position.Index.Catcher), OnFirst = Own(5), OnSecond = Own(4),
            Homecomers = [.. Enumerable.Range(1, 5).Select(Own)],
        };
    }
}
