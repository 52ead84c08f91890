namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Constant = Quorvin.Match.Game.Constant;
using Position = Quorvin.Model.Position;

/// The small figures on the field. Each has its place in the layout, known by its name.
public sealed partial class Figures : Component
{
    public enum DefenseMotion
    {
        Posture, CatchGrounder, CatchLiner, CatchFly, CatchLeftside, CatchRightside,
        CantCatchPosture, CantCatchGrounder, CantCatchLiner, CantCatchFly, CantCatchLeftside, CantCatchRightside,
    }

    /// Who is on base, and who has scored in the play; the last of them comes first.
    public enum Runner { First, Second, Third, Home0, Home1, Home2, Home3 }

    static readonly Dictionary<Position.Index, string> Fielders = new()
    {
        [Position.Index.Pitcher] = "Pitcher",
        [Position.Index.Catcher] = "Catcher",
        [Position.Index.First] = "Firstbaseman",
        [Position.Index.Second] = "Secondbaseman",
        [Position.Index.Third] = "Thirdbaseman",
        [Position.Index.ShortStop] = "Shortstop",
        [Position.Index.Left] = "Leftfielder",
        [Position.Index.Center] = "Centerfielder",
        [Position.Index.Right] = "Rightfielder",
    };

    static readonly string[]
        Infielders = ["Firstbaseman", "Secondbaseman", "Thirdbaseman", "Shortstop"],
        Outfielders = ["Leftfielder", "Centerfielder", "Rightfielder"],
        Batters = ["LeftBatter", "RightBatter"],
        OnDeck = ["OnDeckLeft", "OnDeckRight"],
        Bases = ["FirstRunner", "SecondRunner", "ThirdRunner"],
        Leads = ["FirstRunnerLead", "SecondRunnerLead", "ThirdRunnerLead"],
        Touches = ["ThirdbasemanTouch", "ShortstopTouch"],
        Slides = ["FirstRunnerSliding", "SecondRunnerSliding"],
        Returns =
        [
            "HomeRunnerReturn0", "HomeRunnerReturn1Left", "HomeRunnerReturn2Left", "HomeRunnerReturn3Left",
            "HomeRunnerReturn1Right", "HomeRunnerReturn2Right", "HomeRunnerReturn3Right",
        ];

    // Of those who welcome a home run.
    static readonly string[] MatesLeft = ["MateLeft1", "MateLeft2", "MateLeft3"], MatesRight = ["MateRight1", "MateRight2", "MateRight3"];

    const float LastReady = 0.3f, BacksUp = 0.25f, Covers = 0.7f, ComesIn = 8, InReach = 24, PastPitcher = 104, Briskly = 3;

    // Nearer, as usual, or back to the wall.
    static readonly float[] ToFence = [-6, 0, 0, 18];

    readonly Dictionary<string, FigurePlace> places = [];
    readonly List<FigurePlace> rows = []; // from the farthest to the nearest

    [Layout] readonly Sound seSwing, sePitch, seBatOut, seBatHit, seBatHomerun, seBatBunt,
        seCatch, seCatchStrikeout, seError, seRun, seSliding, seThrow;

    /// How far the catcher moves aside for those who bat left, and whoever scores then.
    [Layout] readonly float catcherStep, homeStep;

    /// What everybody looks at: the plate, or where the ball flies.
    public Vector2 Watched { get; set; } = Depth.Plate;

    /// Off while a scene is on.
    public bool IsPlaySe { get; set; } = true;

    public bool HasRunner => Leads.Concat(Bases).Any(name => places[name].Object.Active);

    public bool HasRunnerNearHome => places[Leads[1]].Object.Active || places[Leads[2]].Object.Active;

    public bool HasBatter => Seen(Batters).Any();

    /// She is still on her way to the plate.
    public bool IsBatterEntering => Seen(Batters).Any(place => place.IsEntering);

    protected override void OnCreated()
    {
        foreach (var place in Object.AllInChildren<FigurePlace>(inactive: true))
        {
            places[place.Object.Name] = place;
            rows.Add(place);
            place.Object.Active = false;
        }
        Context.Displays.Figures = this;
    }

    protected override void OnStarted() => Rehearse();

    /// Whoever is nearer stands in front, wherever she runs.
    protected override void OnLateFrame()
    {
        for (int i = 1; i < rows.Count; i++)
            for (int at = i; at > 0 && rows[at].Rect.Position.Y > rows[at - 1].Rect.Position.Y; at--)
            {
                (rows[at - 1], rows[at]) = (rows[at], rows[at - 1]);
                rows[at - 1].Object.SiblingIndex = at - 1;
            }
    }

    /// Again and again, or the large pictures of scenes and duels take the place of figures that nobody has needed for a while.
    public void Rehearse()
    {
        if (World.Drawn && Context.GameData is { } match) Run(Rehearsal.Begin(match, this));
    }

    public FigurePlace PlaceOf(Position.Index position) => places[Fielders[position]];

    /// The base in the middle.
    public FigurePlace Second => places["SecondRunner"];

    /// The largest of those for runners who take their lead.
    public FigurePlace ThirdLead => places[Leads[^1]];

    /// The largest of those for whoever slides, or tags her.
    public FigurePlace Slide => places[Slides[0]];

    /// The largest of those for whoever has scored.
    public FigurePlace Home => places[Returns[0]];

    public bool ThrowsLeft(Position.Index position) => ThrowsLeft(PlaceOf(position).Member);

    /// Where somebody stands who bats from there. Who can do both bats left.
    public static Constant.RL BoxOf(Member? batter) => batter?.PlayerCharacter?.SkinCharacter?.battingHand == 0 ? Constant.RL.R : Constant.RL.L;

    public void ShowDefense(Dictionary<Position.Index, Member> memberDic, DefenseMotion defenseMotion, bool isPlayerTurn, bool isCatch, bool isError,
        Vector2? throwsTo = null, Vector2? chasesTo = null)
    {
        if (defenseMotion == DefenseMotion.Posture) Watched = Depth.Plate;
        foreach (var (position, place) in Fielders)
        {
            if (!memberDic.TryGetValue(position, out var member)) continue;
            string motion = position == Position.Index.Pitcher && defenseMotion == DefenseMotion.Posture ? "PitcherPosture"
                : $"{(position == Position.Index.Catcher ? "Catcher" : "Defense")}{(ThrowsLeft(member) ? OtherSide(defenseMotion) : defenseMotion)}";
            if (defenseMotion is DefenseMotion.Posture or DefenseMotion.CantCatchPosture) Show(place, member, motion, !isPlayerTurn);
            else places[place].MeetBall(places[place].CloseSpot, Story.BallArrives, MotionAt(places[place], defenseMotion) ?? motion, () =>
            {
                if (isCatch) Se(seCatch);
                if (isError) Se(seError);
            }, throwsTo, chasesTo);
        }
    }

    /// Some throw themselves at a ball that passes, and at the fence one has to jump.
    static string? MotionAt(FigurePlace place, DefenseMotion motion) => motion switch
    {
        DefenseMotion.CantCatchLeftside when Dives(place) => "DefenseDiveRight",
        DefenseMotion.CantCatchRightside when Dives(place) => "DefenseDiveLeft",
        DefenseMotion.CatchFly when place.Drift.Y > 0 => "DefenseCatchLiner",
        _ => null,
    };

    static bool Dives(FigurePlace place) => MathF.Abs(place.Drift.X) > InReach;

    /// <param name="order">The group of the one that the fielders have, if any.</param>
    /// <returns>Whether somebody has to go.</returns>
    public bool TakePlaces(int? order)
    {
        bool moves = false;
        foreach (var place in Seen([.. Infielders, .. Outfielders])) moves |= place.TakePlace(order);
        return moves;
    }

    /// The last out has won it for them.
    public void Rejoice()
    {
        foreach (var place in Fielders.Values.Select(name => places[name]))
            if (place is { Object.Active: true, Member: { } member }) place.Set(member, "DefenseCheer", isAlly: true);
    }

    /// Balls don't come down twice at the same place.
    public void Scatter(IUsableAtBat atBat)
    {
        if (atBat.GetDefensePlayerForDirection() is not { } position || position <= Position.Index.Catcher) return;
        bool isOutfielder = position >= Position.Index.Left;
        float side = atBat.GetBallPositionFromDefensePlayerWhenHit() == BallPosition.Right ? -1 : 1;
        float far = World.Random.NextSingle() * (position is Position.Index.First or Position.Index.Third ? 10 : isOutfielder ? 70 : 34);
        if (position == Position.Index.Center && side < 0) far += PastPitcher;     // who would hide her
        var place = PlaceOf(position);
        float farthest = ToFence[^1] - (place.Spot - place.Post).Y;
        // Nobody is back at the fence for a ball that drops before her.
        int depths = ToFence.Length - (atBat.IsSingle() ? 1 : 0);
        place.Drift = new(side * far, isOutfielder ? Math.Min(ToFence[World.Random.Next(depths)], farthest) : 0);
        if (isOutfielder && !FieldEye.StaysAway) place.CloseUp = FieldEye.CloseUp;
    }

    /// Those who wait at a base for a throw stretch towards it.
    public void ShowReceivers(IUsableAtBat atBat)
    {
        Relay[] relays = [.. Relay.Of(atBat, this)];
        foreach (var (i, relay) in relays.Index())
        {
            var from = i > 0 ? relays[i - 1].Spot : PlaceOf(atBat.GetDefensePlayerForDirection()!.Value).CloseSpot;
            string motion = relay.Receiver == Position.Index.Catcher ? "CatcherHasPitch"
                : $"{(ThrowsLeft(relay.Receiver) ? "LeftHander" : "Defense")}Stretch{(from.X < relay.Spot.X ? "Left" : "Right")}";
            PlaceOf(relay.Receiver).MeetBall(relay.Spot, relay.Arrives, motion, SeCatch, relays.ElementAtOrDefault(i + 1)?.Spot);
        }
    }

    /// Whoever is nearer to the eye than this fielder and would hide her, or draw looks away from her.
    /// <param name="share">How far they make way.</param>
    public void MakeWayFor(FigurePlace fielder, float share)
    {
        var (spot, width) = (fielder.Rect.Position, fielder.Rect.Width * fielder.Rect.Scale.X);
        foreach (var place in rows)
        {
            if (!place.Object.Active) continue;
            // Of those at the plate the cards would leave only the heads.
            bool isInWay = Fielders.ContainsValue(place.Object.Name) || FieldEye.IsBrief && place.Rect.Position.Y < FreeStrip;
            float beside = isInWay ? 0 : Math.Clamp(MathF.Abs(place.Rect.Position.X - spot.X) / width - 1, 0, 1);
            place.Alpha = place == fielder || place.Rect.Position.Y > spot.Y ? 1 : 1 - Math.Clamp(share * Briskly, 0, 1) * (1 - beside);
        }
    }

    /// Everybody else runs to her base, or behind whoever deals with the ball. Those whom it has passed turn round to it.
    public void ShowSupport(IUsableAtBat atBat)
    {
        if (atBat.GetDefensePlayerForDirection() is not { } first) return;
        var ball = PlaceOf(first).CloseSpot;
        float aside = PlaceOf(first).Rect.Width;
        bool isHigh = atBat.Ballistic?.Angle == Ballistic.AngleEnum.Fly;
        Relay[] relays = [.. Relay.Of(atBat, this)];
        foreach (var position in Fielders.Keys)
        {
            if (position == first || relays.Any(relay => relay.Receiver == position)) continue;
            var place = PlaceOf(position);
            if (position == Position.Index.Catcher)
            {
                place.MeetBall(place.Spot, Story.CatcherGetsUp, "CatcherWatches", () => { });
                continue;
            }
            bool isFar = MathF.Abs(ball.X - place.Spot.X) > Screen.Width / 4;
            Vector2? toCover = position switch
            {
                Position.Index.Pitcher => BackedUpByPitcher(atBat, ball),
                Position.Index.First => places[Bases[0]].Spot,
                Position.Index.Third => places[Bases[2]].Spot,
                Position.Index.Second or Position.Index.ShortStop when isFar => Second.Spot,
                _ => null,
            };
            var goal = Vector2.Lerp(place.Spot, toCover ?? ball, toCover == null || position == Position.Index.Pitcher ? BacksUp : Covers);
            // However near the plate the ball is, it is backed up from behind.
            if (toCover == null) goal.Y = MathF.Max(goal.Y, place.Spot.Y - ComesIn);
            bool isPassed = ball.Y > place.Spot.Y + ComesIn;
            // Nobody runs before whoever has to be seen.
            if (isPassed && MathF.Abs(goal.X - ball.X) < aside) goal.X = ball.X + (place.Spot.X < ball.X ? -aside : aside);
            string watches = isPassed ? "DefenseTurns" : "DefenseReady";
            place.MeetBall(goal, Story.BallIsThrown, watches, () => { }, first: isPassed && isHigh && position == Position.Index.Pitcher ? "DefensePoints" : watches);
        }
    }

    /// Home, if somebody may score; or the base that is nearer to the ball.
    Vector2 BackedUpByPitcher(IUsableAtBat atBat, Vector2 ball) =>
        atBat.IsOffenceScored() ? places[Returns[1]].Spot : ball.X < Depth.Plate.X ? places[Bases[2]].Spot : places[Bases[0]].Spot;

    /// While the pitcher throws, fielders bend their knees one after the other, and runners take a longer lead.
    public void ShowTension()
    {
        foreach (var position in Fielders.Keys.Where(position => position > Position.Index.Catcher))
            if (PlaceOf(position) is { Object.Active: true } fielder) fielder.GetReady(World.Random.NextSingle() * LastReady);
        for (int i = 0; i < Leads.Length; i++)
            if (places[Leads[i]] is { Object.Active: true } runner) runner.TakeLead(i + 1 < Bases.Length ? places[Bases[i + 1]].Spot : Home.Spot);
    }

    /// Where whoever has the ball first throws it.
    public Vector2? ThrownTo(IUsableAtBat atBat) => Relay.Of(atBat, this).FirstOrDefault()?.Spot;

    public void ShowPitcherPosture(Member? member, bool isPlayerTurn) => Show("Pitcher", member, "PitcherPosture", !isPlayerTurn);

    public void ShowPitcherPitch(Member? member, bool isPlayerTurn)
    {
        Show("Pitcher", member, "PitcherPitch", !isPlayerTurn);
        Se(sePitch);
    }

    /// Whoever is new at bat walks up first.
    public void ShowBatterPosture(Member? member, bool isPlayerTurn)
    {
        var place = BoxPlaceOf(member);
        if (place.IsEntering && place.Member?.id == member?.id) return;
        bool isNew = !place.Object.Active;
        ShowBatter(member, "BatterPosture", isPlayerTurn);
        if (!isNew || member == null) return;
        var deck = places[OnDeck[isPlayerTurn ? 0 : 1]];
        bool hasWaited = deck.Object.Active && deck.Member?.id == member.id;
        place.Enter(deck, hasWaited);
        if (hasWaited) deck.Object.Active = false;
    }

    /// Whoever bats next swings a few times beside the field, on the side of her bench.
    public void ShowOnDeck(Member? member, bool isPlayerTurn)
    {
        var (place, other) = isPlayerTurn ? (OnDeck[0], OnDeck[1]) : (OnDeck[1], OnDeck[0]);
        Hide(other);
        if (member == null || places[place].Object.Active && places[place].Member?.id == member.id) return;
        Show(place, member, "BatterOnDeck", isPlayerTurn);
        places[place].Practise();
    }

    public void HideOnDeck() => Hide(OnDeck);

    /// As soon as it is seen what came of the play.
    public void CheerOnDeck(IUsableAtBat atBat)
    {
        foreach (string name in OnDeck)
            if (places[name].Object.Active) places[name].Cheer(Story.EndOf(atBat), "RunnerReturn0");
    }

    /// She has struck somebody out, or ended the half.
    public void CheerPitcher(IUsableAtBat atBat)
    {
        if (PlaceOf(Position.Index.Pitcher) is { Object.Active: true } pitcher) pitcher.Cheer(Math.Max(Story.BatterHasMissed, Story.EndOf(atBat)), "DefenseFist");
    }

    public void ShowBatterBuntPosture(Member? member, bool isPlayerTurn) => ShowBatter(member, "BatterBuntPosture", isPlayerTurn);

    /// In the wait that follows, with the pitch.
    public void BeginSwing(Member? member)
    {
        if (BoxPlaceOf(member) is { Object.Active: true } batter) batter.BeginSwing();
    }

    public void ShowBatterSwing(Member? member, bool isPlayerTurn, bool isStrikeout, bool isSwingWithoutStrikeout, bool isMissHitting, bool isHomerun)
    {
        ShowBatter(member, isStrikeout ? "BatterMiss" : "BatterSwing", isPlayerTurn);
        if (isStrikeout || isSwingWithoutStrikeout) Se(seSwing);
        else Se(isMissHitting ? seBatOut : isHomerun ? seBatHomerun : seBatHit);
        if (isStrikeout) Se(seCatchStrikeout);
    }

    /// She stays at the plate.
    public void ShowBatterSwingInVain(Member? member, bool isPlayerTurn, bool isFoul)
    {
        ShowBatter(member, "BatterSwingInVain", isPlayerTurn);
        Se(isFoul ? seBatOut : seSwing);
    }

    public void ShowBatterBunt(Member? member, bool isPlayerTurn, bool isStrikeout, bool isSwingWithoutStrikeout)
    {
        ShowBatter(member, "BatterBunt", isPlayerTurn);
        if (isStrikeout) Se(seCatchStrikeout);
        else if (!isSwingWithoutStrikeout) Se(seBatBunt);
    }

    /// Nobody has hit it.
    public void ShowCatcherWithPitch(Member? member, bool isPlayerTurn) => Show("Catcher", member, "CatcherHasPitch", !isPlayerTurn);

    public void ShowCatcherThrow(Member? member, bool isPlayerTurn)
    {
        Show("Catcher", member, "CatcherThrow", !isPlayerTurn);
        Se(seThrow);
    }

    public void Hide(params IEnumerable<string> objectNames)
    {
        foreach (string name in objectNames)
            if (places.TryGetValue(name, out var place)) place.Object.Active = false;
    }

    public void HideDefense(Position.Index position) => Hide(Fielders[position]);
    public void HideNine() => Hide(Fielders.Values);
    public void HideTouch() => Hide(Touches);
    public void HideBatter() => Hide(Batters);
    public void HideRunnerReturn() => Hide([.. Returns, .. MatesLeft, .. MatesRight]);
    public void HideRunner() => Hide([.. Bases, .. Leads, .. Slides, .. Returns]);
    public void HideFirstRunnerLead() => Hide("FirstRunnerLead");
    public void HideSecondRunnerLead() => Hide("SecondRunnerLead");
    public void HideStealBaseSecond() => Hide("FirstRunnerSliding", "ShortstopTouch");

    /// Where nothing takes time, the sounds of seventy at-bats would be a rattle.
    public void Se(Sound se)
    {
        if (IsPlaySe && Sequence.Sequence.SpeedXTimeUnit > 0) AudioManager.I.PlaySe(se);
    }

    public void SeCatch() => Se(seCatch);
    public void SeRun() => Se(seRun);

    public FigurePlace BoxPlaceOf(Member? batter) => places[BoxOf(batter) == Constant.RL.R ? "RightBatter" : "LeftBatter"];

    void ShowBatter(Member? member, string motion, bool isPlayerTurn)
    {
        var place = BoxPlaceOf(member);
        Hide(Batters.Where(name => places[name] != place));
        Show(place.Object.Name, member, motion, isPlayerTurn);
        // Whoever scores comes in on the other side of the plate.
        (places["Catcher"].Aside, Home.Aside) = place == places["LeftBatter"] ? (-catcherStep, homeStep) : (0, 0);
    }

    void Show(string place, Member? member, string motion, bool isAlly)
    {
        if (member == null)
        {
            Log.Error($"Nobody is there for the figure {place}");
            return;
        }
        places[place].Object.Active = true;
        places[place].Set(member, motion, isAlly);
    }

    static bool ThrowsLeft(Member? member) => member?.PlayerCharacter?.SkinCharacter?.throwingHand == 1;

    static DefenseMotion OtherSide(DefenseMotion motion) => motion switch
    {
        DefenseMotion.CatchLeftside => DefenseMotion.CatchRightside,
        DefenseMotion.CatchRightside => DefenseMotion.CatchLeftside,
        DefenseMotion.CantCatchLeftside => DefenseMotion.CantCatchRightside,
        DefenseMotion.CantCatchRightside => DefenseMotion.CantCatchLeftside,
        _ => motion,
    };
}
