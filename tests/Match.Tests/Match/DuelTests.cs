/*
 * Plays simulated matches up to a duel, the at-bat in which the player picks a card, and checks
 * what is then shown, what can be pressed and how the match goes on. Most tests begin with Reach,
 * which tries one seed after another until a match has the wanted duel and leaves that seed in a
 * field. Enter and Open can then bring back the same match. Tests act through taps, keys and the
 * footer's cards, and let time pass with PlayOn, host.Until or host.Seconds. Found seeds stay in a
 * static dictionary, so later tests search less.
 */
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Data.TacticGroup;
using Position = Quorvin.Model.Position;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// The at-bats in which the player decides.
public sealed class DuelTests : MatchOnScreen
{
    /// <summary>
    /// Exclusive limit of the search: with no remembered seed Reach tries 1 to 199 and fails at
    /// 200, so a rule change that removes a kind of duel ends in a message and not in an endless
    /// loop.
    /// </summary>
    const int MostSeeds = 200;

    // Seeds by what they were searched for. Every changed rule changes the duels, so the search for rare ones begins late.
    static readonly Dictionary<string, int> Seeds = new() { [$"True {PinchHitter}"] = 45, [$"False {WatchRunners}"] = 16 };

    /// <summary>
    /// Read through the Playbook override, so it has to be changed before Open. xUnit makes a new
    /// instance for each test case, which is why one test can empty it without touching the others.
    /// </summary>
    int[] playbook = AllOrders;
    /// <summary>
    /// After Reach this is the seed of the match on the screen, and opening it again gives the same
    /// match. A few tests have a parameter or local of the same name that hides it.
    /// </summary>
    int seed;

    protected override int[] Playbook => playbook;

    static LogicCore Core => Context.GameData!.LogicCore;
    static bool IsOpen => Sequence.Instance!.DramaViewEnable;
    /// <summary>
    /// Looked up at each access, because reopening a match replaces its scene. Use it while a duel
    /// is open.
    /// </summary>
    AtBatDramaFooter Footer => host.World.Scenes.Find<AtBatDramaFooter>()!;

    /// Plays to the first duel of a match, with the player's side at bat or in the field and these orders to choose from.
    void Reach(bool bats, params int[] orders)
    {
        // The key holds the side and the orders, so each wish has its own remembered seed. Without
        // orders it is "True " or "False ", with the space at the end.
        string wanted = KeyOf(bats, orders);
        for (seed = Seeds.GetValueOrDefault(wanted, 1); ; seed++)
        {
            Assert.True(seed < MostSeeds, "No match has such a duel");
            PlayToDuel();
            // PlayToDuel also returns when a match has finished without a duel. Such a match, or
            // one whose first duel belongs to the other side, is given up for the next seed and
            // not played further.
            if (!IsOpen || AtBatFromSimulator.I.IsPlayerTurn != bats) continue;
            // The footer ignores presses that come together with its cards, so this second also
            // makes the duel ready for the test's first press.
            host.Seconds(1);
            // With no orders this is true at once, and any duel of the right side will do.
            if (Array.TrueForAll(orders, order => CardOf(order) != null)) break;
        }
        // The next call with the same wish starts at this seed and finds the same duel at once.
        // Tests that compare two runs of one duel depend on it.
        Seeds[wanted] = seed;
    }

    static string KeyOf(bool bats, params int[] orders) => $"{bats} {string.Join(' ', orders)}";

    void Enter(bool goesOn = false)
    {
        // The seed isn't changed, so this returns to the match that Reach found. With goesOn it is
        // taken up where it was left, otherwise it starts anew.
        PlayToDuel(goesOn);
        host.Seconds(1);
    }

    void PlayToDuel(bool goesOn = false)
    {
        Open(seed, SimpleStopTiming.AtPinchOrChance, hasDuels: true, goesOn: goesOn);
        PlayOn(() =>
        {
            // The chosen stop timing also halts the match outside duels. Without this call it
            // would stand there, and neither a duel nor the end would come.
            if (!IsOpen && Speed.IsStop) Speed.Play();
            // Either a duel waits for the player or the match is over, so callers have to look at
            // IsOpen to know which.
            return IsOpen && Speed.IsStop || Scene.IsFinished;
        });
    }

    /// <summary>
    /// Compares the tactic's group and not its id. Null means that the footer has no such card,
    /// which Reach uses to reject a duel.
    /// </summary>
    TacticsItem? CardOf(int group) => Footer.Object.AllInChildren<TacticsItem>().Find(item => item.Model.MasterTactic!.groupId == group);

    void Press(string name)
    {
        host.Tap(name);
        host.Seconds(1);
    }

    void PressCard(int group)
    {
        // Press and lift get a step each, so that the game sees the pointer down in one frame and
        // up in the next. No further time passes, which lets tests look at what happens right
        // after a press.
        host.World.Input.Move(Screen.Flip(CardOf(group)!.Rect.Middle));
        host.World.Input.Press();
        host.Step();
        host.World.Input.Lift();
        host.Step();
    }

    /// <summary>
    /// Runs once for each side. The log is opened before the loop, so a warning from either duel
    /// fails the test at its end.
    /// </summary>
    [Fact]
    public void A_duel_is_over_when_its_batter_is()
    {
        using var log = new LogLines(LogLevel.Warning);
        foreach (bool bats in new[] { true, false })
        {
            Reach(bats);
            int half = Sequence.Instance!.HalfInningIndex, speed = Context.Displays.Speed!.SpeedIndex;
            string Commentary() => Context.Displays.Announcer!.Object.Find("text")!.Get<Text>()!.Value;
            string before = Commentary();
            // Keeps the next batter from getting a duel too. Her duel would hold the view open,
            // and two batters would be counted.
            MatchFocusSetting.FocusEnable = false;
            // The match may stop more than once for the same batter. A set counts her once, so
            // Assert.Single below means one batter and not one stop.
            HashSet<ulong> batters = [];
            PlayOn(() =>
            {
                if (IsOpen && Speed.IsStop)
                {
                    batters.Add(AtBatFromSimulator.I.Batter.memberId);
                    host.Tap("tactic1000");
                }
                return !IsOpen;
            }, frame: 0.05f);
            Assert.Single(batters);
            Assert.False(Context.Displays.Figures!.HasBatter); // as if she were still to bat
            // The view has closed within the same half, and the speed chosen before the duel is
            // back.
            Assert.Equal((half, speed), (Sequence.Instance.HalfInningIndex, Context.Displays.Speed.SpeedIndex));
            Assert.True(Context.Displays.Speed.IsInteractable);
            Assert.NotEqual(before, Commentary());
            // The field needs a moment to return to its full size, where its scale is 1.
            host.Seconds(0.5f);
            Assert.Equal(1, host.World.Scenes.Find<GroundController>()!.Rect.Scale.X); // the whole field again
        }
        Assert.Equal([], log.Lines);
    }

    /// <summary>
    /// A scripted match in which the last swing wins. Once the celebration has ended, neither the
    /// duel's last picture nor the hint may cover the field until the match is finished.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)] // the rivals bat last
    public void After_the_joy_about_a_walk_off_the_field_is_seen(int seed)
    {
        const int @double = 2, homeRun = 4, strikeout = 7, outsBefore = 53;
        // The home run makes it 1-0. Then 53 strikeouts fill 17 halves (51 outs) and two outs of
        // the 18th, which has the index 17. The double and the home run turn 0-1 into 2-1 with two
        // outs.
        Plays = [homeRun, .. Enumerable.Repeat(strikeout, outsBefore), @double, homeRun];
        Open(seed, hasDuels: true);
        bool isDuel = false, isJoyOver = false;
        PlayOn(() =>
        {
            MatchFocusSetting.FocusEnable = Sequence.Instance is { HalfInningIndex: 17, AtBatIndex: > 1 };      // only the last batter has a duel
            if (IsOpen && Speed.IsStop) host.Tap("tactic1000");
            bool isJoy = host.World.Scenes.Find<WalkOffAnimationController>() is { Object.ActiveInTree: true };
            // Both flags stay set once they are true. The joy has to be seen while the duel is
            // open and then be gone, otherwise the last assertion fails because the checks in
            // between have never run.
            isDuel |= isJoy && IsOpen;
            isJoyOver |= isDuel && !isJoy;
            if (isJoyOver)
            {
                Assert.Null(host.World.Scenes.Find<BallisticAnimation>());     // the last picture of the duel
                Assert.False(Context.Displays.SpeedHints!.ShowsWayToEnd);
            }
            return Scene.IsFinished;
        }, frame: 0.05f);
        Assert.True(isJoyOver);
    }

    [Fact]
    public void A_sign_is_followed_by_a_duel_with_the_next_batter()
    {
        // Goes through matches until three of them have shown a sign and then a duel. PlayOn ends
        // in the step that counts a sign, so a match adds one at most.
        for (int seed = 1, signs = 0; signs < 3; seed++)
        {
            Open(seed, hasDuels: true);
            (int, int)? announced = null;
            PlayOn(() =>
            {
                var now = (Sequence.Instance!.HalfInningIndex, Sequence.Instance.AtBatIndex);
                if (host.World.Scenes.Find<AtBatDramaSign>() != null) announced = now;
                // Before a sign this compares the moment with itself. After it, half and at-bat
                // have to stay the same until the duel opens, so a sign that came one batter too
                // early fails here.
                Assert.Equal(announced ?? now, now);
                if (announced != null && IsOpen) signs++;
                return IsOpen || Scene.IsFinished;
            });
        }
    }

    /// <summary>
    /// Collects the batters for whom the match stopped and those for whom a reason was shown, both
    /// in the half of the first duel, and expects the same batters in both.
    /// </summary>
    [Fact]
    public void Each_stop_says_why_and_a_duel_after_it_says_no_more()
    {
        HashSet<ulong> batters = [], told = [];     // whoever steals meanwhile, one reason is enough for each
        for (int seed = 16; batters.Count == 0; seed++) // until a match has stopped in the half of its first duel
        {
            Open(seed, SimpleStopTiming.AtPinchOrChance, hasDuels: true);
            int half = -1;
            PlayOn(() =>
            {
                // A new half empties both sets, so that stops of earlier halves have no influence
                // on the comparison.
                if (half != Sequence.Instance!.HalfInningIndex)
                {
                    half = Sequence.Instance.HalfInningIndex;
                    told.Clear();
                    batters.Clear();
                }
                // A reason is either the stop animation or, while the match stands still, the
                // words below. It is noted before the duel is looked for, so words that come with
                // the duel itself would be noted too.
                if ((host.World.Scenes.Find<StopAnimationController>()?.Object
                    ?? (Speed.IsStop ? Sequence.Instance.CutInParent.Find("belowWords") : null)) != null) told.Add(Context.AtBat.Batter.memberId);
                if (IsOpen || !Speed.IsStop) return IsOpen || Scene.IsFinished;
                // A stop about relief has to do with the pitcher and isn't counted for the batter.
                if (!MatchStopSetting.IsAboutRelief) batters.Add(Context.AtBat.Batter.memberId);
                Speed.Play();
                return false;
            });
            // The match ended without a duel, so what its last half has collected proves nothing
            // and the next seed is tried.
            if (!IsOpen) batters.Clear();
        }
        Assert.Equal(batters, told);
    }

    [Fact]
    public void What_came_of_a_duel_stands_as_long_as_one_reads_it()
    {
        // Measures from the first frame with the result to the frame in which the duel closes.
        // Frames of 0.02 seconds keep the measured time close to the real one.
        double StandsAt(int speed)
        {
            Reach(bats: true);      // a play that turns the match stays longer
            Context.Displays.Speed!.Set(speed);
            Speed.StopDelay();
            host.Tap("tactic1000");
            double? seenAt = null;
            PlayOn(() =>
            {
                if (host.World.Scenes.Find<BallisticResultController>() is { Object.ActiveInTree: true }) seenAt ??= host.World.Time;
                return !IsOpen;
            }, frame: 0.02f);
            if (seenAt is { } start) return host.World.Time - start;
            // Reach would return to this very duel, so the remembered seed is moved on before the
            // next try. MostSeeds also limits this recursion.
            Seeds[KeyOf(bats: true)] = seed + 1;       // the ball wasn't hit
            return StandsAt(speed);
        }
        // At the lowest speed the result stays for 1.4 to 3 seconds, at the highest for 0.6 to
        // 1.7: shorter, but still long enough to read.
        Assert.InRange(StandsAt(0), 1.4, 3);
        Assert.InRange(StandsAt(Speed.MaxIndex), 0.6, 1.7);
    }

    /// <summary>
    /// The same gadget is watched through each change of view, so one that was merely replaced by
    /// another wouldn't pass.
    /// </summary>
    [Fact]
    public void The_momentum_makes_way_for_the_line_ups()
    {
        Reach(bats: true);
        var momentum = Assert.Single(NeoMatchGadgetController.Get<NeoTideMeterDisplay>()).Object;
        Press("wildViewButton");
        Assert.False(momentum.Active);
        Press("focusViewButton");
        Assert.True(momentum.Active);
        Press("wildViewButton");
        // The duel disappears while the line-ups are shown, and nobody presses the button that
        // leads back. The momentum has to return all the same.
        host.World.Scenes.Find<AtBatView>()!.Object.Destroy();
        PlayOn(() => !IsOpen);
        Assert.True(momentum.Active);
    }

    [Fact]
    public void One_press_gives_an_order_and_more_of_them_no_other()
    {
        Reach(bats: true, SwingForContact);
        var card = CardOf(SwingForContact)!;
        // What is left if the card is paid once. With an energy of 10 and a cost of 3 that is 7,
        // and a second payment would leave 4, below the limit checked twice below.
        int left = Core.RemainCost - card.Model.Cost;
        PressCard(SwingForContact);
        // Select and OnNext follow the press without any time between them, like impatient presses
        // that arrive before the footer has reacted.
        card.Select();
        Footer.OnNext!();
        PlayOn(() => !Speed.IsStop, frame: 0.02f);      // the at-bat is being played
        Assert.True(Core.RemainCost >= left);
        PlayOn(() => !IsOpen || Speed.IsStop);
        Assert.True(Core.RemainCost >= left);       // a walk and the next inning return some energy
    }

    [Fact]
    public void A_press_that_comes_with_the_cards_was_meant_for_the_scene_before_them()
    {
        Reach(bats: true, SwingForContact);
        // Deals the cards anew, so that the next two presses come at the same time as they do.
        // Reach has already waited and would hide the case.
        Footer.Refresh();
        PressCard(SwingForContact);
        host.Tap("tactic1000");
        // Gives a press that was merely delayed the time to show itself before the checks. The
        // same press works after this second, so its moment was the reason and not the card.
        host.Seconds(1);
        Assert.True(Speed.IsStop);
        Assert.Empty(Core.CurrentTacticDic);
        PressCard(SwingForContact);
        PlayOn(() => !Speed.IsStop, frame: 0.02f);
    }

    [Fact]
    public void A_tactic_is_new_until_its_card_was_seen()
    {
        Reach(bats: true, SwingForContact);
        int tactic = CardOf(SwingForContact)!.Model.Id;
        // The mark belongs to the tactic's id, and the cards read it when they are dealt, hence
        // the Refresh after it.
        NewTactics.Set(tactic, isNew: true);
        Footer.Refresh();
        Assert.True(CardOf(SwingForContact)!.Object.Find("newMark")!.Active);
        host.Seconds(1);
        // Another card is chosen on purpose: having been on the screen is enough to make the
        // tactic old.
        PressCard(TrustPlayers);
        Assert.False(NewTactics.Has(tactic));
    }

    /// The question stays the same from the card to the pitch.
    [Theory]
    [InlineData(true, SwingForContact)]
    [InlineData(false, TrustPlayers)]
    [InlineData(false, Huddle)]      // it also changes the momentum
    public void Only_the_card_that_was_chosen_stays_until_the_ball_is_there(bool bats, int order)
    {
        Reach(bats, order);
        // Both are taken before the press, because the test later asks what has become of these
        // same objects.
        var (goal, card) = (host.Find("goalPlate"), CardOf(order)!);
        Assert.True(goal.Active);
        PressCard(order);
        var animator = host.World.Scenes.Find<AtBatView>()!.Get<Animator>()!;
        host.Until(() => animator.Is("Throw"));
        Assert.False(goal.Active);
        // Only active cards are listed here, so the other ones have to be hidden by the time of
        // the throw.
        Assert.Equal([card], Footer.Object.AllInChildren<TacticsItem>(inactive: false));
        host.Until(() => !animator.Is("Throw"));
        Assert.False(card.Object.ActiveInTree);
    }

    /// So is her plate, and the text on her stays readable.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Her_own_girl_is_on_the_left_in_each_duel(bool bats)
    {
        Reach(bats);
        // Each entry says whether this girl is the player's own: the hitter when her side bats,
        // otherwise the pitcher. Her figure and plate must lie left of the middle, the rival's
        // must not.
        foreach (var (girl, pose, isOwn) in new[] { ("hitter", "stance", bats), ("pitcher", "glove", !bats) })
        {
            var figure = host.Find($"{girl}Character").Find(pose)!.Rect;
            Assert.All([figure, host.Find($"{girl}Status").Rect], part => Assert.Equal(isOwn, part.Middle.X < Screen.Size.X / 2));
            // In a mirrored figure a step to its own right would lead to the left on the screen,
            // and the text on her would be reversed.
            Assert.True(figure.ToScreen(Vector2.UnitX).X > figure.ToScreen(Vector2.Zero).X);
        }
    }

    /// <summary>
    /// The button appears for a tired pitcher, and the change leaves the duel open and waiting,
    /// with cards, while the button is gone for the fresh one.
    /// </summary>
    [Fact]
    public void A_tired_pitcher_can_leave_the_duel_to_another_one()
    {
        Reach(bats: false);
        var pitcher = Core.CurrentInning().defenceTeam.order.Pitcher()!;
        var button = Footer.Object.Find("relieveButton")!;
        Assert.False(button.Active);
        // A little more than half of what she can throw, for example 51 of 100, is enough for the
        // button after the Refresh.
        pitcher.Table["pitched"] = pitcher.Table["capacity"].Number * 0.51;
        Context.GameData!.stopSetting.Pitchers.Keep();      // no card recommends it any more
        Footer.Refresh();
        Press("relieveButton");
        Press("submit");
        Assert.NotEqual(pitcher.id, Core.CurrentInning().defenceTeam.order.Pitcher()!.id);
        Assert.True(IsOpen && Speed.IsStop && Footer.HasItems);
        Assert.False(button.Active);
    }

    /// The scripts have already played it.
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_press_during_the_pitch_brings_its_end_but_no_other(bool bats, bool isKey)
    {
        // Both calls reach the same duel, because Reach has remembered its seed. The results can
        // therefore be compared, and the press is the one difference.
        var (own, pressed) = (Pitch(presses: false), Pitch(presses: true));
        Assert.InRange(pressed.Seconds, 0, own.Seconds / 2);
        Assert.Equal(own.Result, pressed.Result);

        (double Seconds, int Result) Pitch(bool presses)
        {
            Reach(bats);
            Context.Displays.Speed!.Set(0);
            var animator = host.World.Scenes.Find<AtBatView>()!.Get<Animator>()!;
            host.Tap("tactic1000");
            // The time counts from the windup, so that what happens between the card and the pitch
            // doesn't blur the comparison.
            host.Until(() => animator.Is("Windup"));
            double start = host.World.Time;
            if (presses && isKey) host.Key(Key.Space);
            else if (presses) host.Tap("raycastBlocker");
            host.Until(() => !animator.Is("Windup") && !animator.Is("Throw"));
            return (host.World.Time - start, Context.AtBat.Result);
        }
    }

    /// <summary>
    /// Opens the skills three times for each plate and closes them in a different way each time.
    /// </summary>
    [Fact]
    public void Skills_are_whole_and_close_by_their_button_Escape_and_a_press_elsewhere()
    {
        Reach(bats: true);
        foreach (var plate in host.World.Scenes.Find<AtBatView>()!.Object.AllInChildren<StatusDisplay>())
        {
            var (skills, button) = (plate.Object.Find("skillDetailView")!, plate.Object.Find("skillButton")!.Rect);
            foreach (var close in new Action[] { PressSkills, () => host.Key(Key.Escape), () => Press(host.Find("goalPlate").Rect) })
            {
                PressSkills();
                Assert.True(skills.Active);
                // Shares run from 0 at the lower edge to 1 at the upper one. A negative one means
                // that the button lies below the list, so the list doesn't cover it and it can be
                // pressed again.
                Assert.True(skills.Rect.ShareAt(button.ScreenPosition).Y < 0);
                close();
                Assert.False(skills.Active);
            }

            void PressSkills() => Press(button);

            void Press(Rect place)
            {
                host.World.Input.Move(place.ScreenPosition);
                host.World.Input.Press();
                host.Step();
                host.World.Input.Lift();
                host.Seconds(0.5f);
            }
        }
    }

    /// <summary>
    /// First calls off a pinch hitter, which must change nothing, then sends one in and reopens the
    /// match. Batter and energy have to be those from after the change.
    /// </summary>
    [Fact]
    public void Whoever_has_come_in_is_still_there_when_the_match_is_taken_up_again()
    {
        Reach(bats: true, PinchHitter);
        ulong before = AtBatFromSimulator.I.Batter.memberId;
        PressCard(PinchHitter);
        host.Seconds(1);
        Press("cancel");
        Assert.Equal(before, AtBatFromSimulator.I.Batter.memberId);
        PressCard(PinchHitter);
        host.Seconds(1);
        Press("coming2");
        Press("submit");
        ulong batter = AtBatFromSimulator.I.Batter.memberId;
        Assert.NotEqual(before, batter);
        // Sending her in isn't yet the order for the at-bat, so the duel still waits.
        Assert.True(Speed.IsStop);
        int energy = Core.RemainCost;

        Enter(goesOn: true);
        Assert.Equal((batter, energy), (AtBatFromSimulator.I.Batter.memberId, Core.RemainCost));
    }

    /// <summary>
    /// The match is left right after the press, before the pitch. When it is taken up again the
    /// order is still there, and the match runs on without another press.
    /// </summary>
    [Fact]
    public void A_duel_with_an_order_that_waits_for_its_pitch_goes_on_by_itself()
    {
        Reach(bats: true, SwingForContact);
        PressCard(SwingForContact);

        Enter(goesOn: true);
        Assert.Equal(SwingForContact, Assert.Single(Core.CurrentTacticDic.Values).MasterTactic!.groupId);
        PlayOn(() => !Speed.IsStop, frame: 0.02f);      // she has made her choice
    }

    [Fact]
    public void Nobody_is_called_to_a_duel_who_has_no_order_to_give()
    {
        // Finds a match that does have a duel with the full playbook. Otherwise its absence
        // without orders would prove nothing.
        Reach(bats: true);
        playbook = [];
        Open(seed, hasDuels: true);
        PlayOn(() =>
        {
            if (AtBatFromSimulator.I.InningNumber >= MatchCommon.InningMax) return true;      // a swing that may decide the match is always shown
            Assert.False(IsOpen);
            return Scene.IsFinished;
        });
    }

    [Fact]
    public void A_match_goes_on_without_its_duel()
    {
        Reach(bats: true);
        PlayOn(() =>
        {
            if (!Speed.IsStop) return Scene.IsFinished;
            // The view may already be gone at a stop, hence the question mark. The match is
            // started again in either case and has to come to its end.
            if (IsOpen) host.World.Scenes.Find<AtBatView>()?.Object.Destroy();     // including the duel of a later half
            Speed.Play();
            return Scene.IsFinished;
        });
    }

    /// <summary>
    /// Plays each ball layout of the folder twice, once with a safe batter and once with an out,
    /// without a look at whether the match could bring such a play.
    /// </summary>
    [Fact]
    public void Every_scene_about_a_ball_comes_to_its_result()
    {
        Reach(bats: true);
        // Opened after Reach, so that warnings on the way to the duel don't count.
        using var log = new LogLines(LogLevel.Warning);
        var fielders = AtBatFromSimulator.Simulator.DefenceTeam().order;
        PlayerBase At(Position.Index place) => new(fielders.PositionAt((int)place)!, isOpponent: true);
        const string folder = "layouts/Match/Duel/Balls";
        int played = 0;
        foreach (string file in ContentFiles.List(folder).Where(file => file.EndsWith(".xml")))
        {
            // Turns a path like layouts/Match/Duel/Balls/Name.xml into Match/Duel/Balls/Name, the
            // form in which layouts are asked for.
            var layout = Layouts.Get(file["layouts/".Length..^".xml".Length]);
            if (layout.Get<BallisticAnimation>() == null || Path.GetFileName(file) is "Frame.xml" or "Face.xml") continue;
            foreach (bool isSafe in new[] { true, false })
            {
                var scene = layout.Copy<BallisticAnimation>(Sequence.Instance!.CutInParent);
                scene.Set(new(isSafe, true, AtBatFromSimulator.I.Batter, At(Position.Index.First), At(Position.Index.Center), At(Position.Index.Pitcher))
                {
                    Catcher = At(Position.Index.Catcher), Homecomers = [AtBatFromSimulator.I.Batter],
                });
                var end = Sequence.Instance.Run(scene.PlayAsync(showResult: true));
                host.Until(() => end.Done);
                Assert.True(scene.OnResultTiming, file);
                scene.Object.Destroy();
                played++;
            }
        }
        // If the folder were empty or had moved, the loop would do nothing and the test would pass
        // without this.
        Assert.NotEqual(0, played);
        Assert.Equal([], log.Lines);
    }

    [Theory]
    [InlineData(Position.Index.First, Position.Index.ShortStop, true)]
    [InlineData(Position.Index.First, Position.Index.Pitcher, false)]
    [InlineData(Position.Index.Pitcher, Position.Index.First, false)]
    public void The_pitcher_stands_on_the_mound_unless_the_play_has_taken_her_away(Position.Index first, Position.Index fielder, bool isThere)
    {
        Reach(bats: true);
        var fielders = AtBatFromSimulator.Simulator.DefenceTeam().order;
        PlayerBase At(Position.Index place) => new(fielders.PositionAt((int)place)!, isOpponent: true);
        BallisticAnimation.Argument people = new(IsSafe: true, IsPlayerTurn: true, AtBatFromSimulator.I.Batter, At(first), At(fielder),
            At(Position.Index.Pitcher));
        // Nobody is on the mound when the pitcher is the first or the second fielder of the play.
        // With the first base and the shortstop she is still there.
        Assert.Equal(isThere, people.OnMound != null);
    }

    /// However long workers need to draw them.
    [Fact]
    public void Both_girls_are_there_in_every_picture_of_a_duel()
    {
        Open(seed: 4, SimpleStopTiming.NoStop, hasDuels: true);
        host.World.Patience = TimeSpan.Zero;
        // At most 5000 steps of 0.2 seconds, which is 1000 seconds of play, until the duel of this
        // fixed seed has to open.
        for (int i = 0; !IsOpen; i++)
        {
            Assert.True(i < 5000);
            host.World.Step(0.2f, draw: () => { });
        }
        List<string> missing = [];
        int pictures = 0;
        // The world is holding its picture. Such frames get tiny steps and aren't counted below.
        bool IsStill() => host.World.StillUntil > host.World.RealTime;
        while (IsOpen)
        {
            host.World.Step(IsStill() ? 0.001f : 0.02f, draw: () => { });
            Thread.Sleep(10);       // otherwise a minute of drawing would happen in one second of frames, which would only test the time limit
            if (Speed.IsStop) Footer.OnNext?.Invoke();
            if (IsStill() || host.World.Scenes.Find<AtBatView>() is not { } view) continue;
            pictures++;
            foreach (var girl in view.Object.AllInChildren<StageCharacter>())
                if (!girl.Object.AllInChildren<LiveFigure>().Exists(pose => pose.IsSeen)) missing.Add($"{pictures}: {girl.Object.Name}");
        }
        // Without enough counted pictures an empty list of missing girls would say little.
        Assert.True(pictures > 50);
        Assert.Equal([], missing);
    }

    /// Before the pitch, during it, and when the result is visible.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Both_faces_change_with_the_pitch(bool bats)
    {
        Reach(bats);
        var girls = host.World.Scenes.Find<AtBatView>()!.Object.AllInChildren<StageCharacter>();
        // One set for each girl, of her different pairs of expression and eyes. At least two pairs
        // mean that her face has changed.
        HashSet<(string, string?)>[] faces = [[], []];
        int atBat = Sequence.Instance!.AtBatIndex;
        host.Tap("tactic1000");
        host.Until(() =>
        {
            foreach (var (i, girl) in girls.Where(girl => girl.Alive()).Index())
                faces[i].UnionWith(girl.Object.AllInChildren<LiveFigure>().Select(pose => (pose.Expression, pose.Shot.Eyes)));
            return !IsOpen || Sequence.Instance!.AtBatIndex != atBat;
        });
        Assert.All(faces, seen => Assert.InRange(seen.Count, 2, 6));     // a confident girl may end with the same expression
    }

    /// <summary>
    /// The nine batters of the order share exactly three styles, so none of the three is missing
    /// and there is no fourth.
    /// </summary>
    [Fact]
    public void A_nine_shows_every_way_to_wait_for_a_pitch()
    {
        Reach(bats: true);
        var styles = Enumerable.Range(1, 9)
            .Select(place => new PlayerBase(AtBatFromSimulator.Simulator.OffenceTeam().order.BattingOrderAt(place)!, isOpponent: false))
            .Select(batter => BattingStyles.Of(batter.PlayerCharacter!.SkinCharacter!));
        Assert.Equal(3, styles.Distinct().Count());
    }

    [Theory]
    [InlineData("c03")]
    [InlineData("c05")] // left-handed
    [InlineData("o04")] // in her school uniform, until she plays
    public async Task Everybody_can_take_every_pose_of_a_duel(string person)
    {
        foreach (string side in new[] { "Pitcher", "Hitter" })
            foreach (bool bunts in new[] { false, true })
            {
                // Two sides, with and without a bunt, make four figures for each person. Each has
                // a host of its own, so no pose is left over from the one before.
                var figure = new TestHost().Show($"""<StageCharacter use="Match/Duel/{side}" />""");
                figure.Get<StageCharacter>()!.Bunt(bunts);
                foreach (var pose in figure.AllInChildren<LiveFigure>(inactive: true))
                {
                    Assert.Equal(1, (await CharacterStudio.Game.CutOut(pose.Shot with { Person = person, Mirrored = false }))!.Place.Bottom, 0.1f);
                    // The pivot times the size, negated, is the lower left corner as seen from the
                    // pivot: with a pivot of 0.5, 0.5 and a size of 100 by 200 it is -50, -100.
                    // Its share of the figure's height must lie more than 5 % below the lower
                    // edge.
                    float end = figure.Rect.ShareAt(pose.Rect.ToScreen(-pose.Rect.Pivot * pose.Rect.Size)).Y;
                    Assert.True(end < -0.05f, $"{pose.Object.Name} ends above the lower edge of a high window");
                }
            }
    }
}
