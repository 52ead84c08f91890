namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Constant = Quorvin.Match.Game.Constant;
using Position = Quorvin.Model.Position;

/// The small figures on the field. Each has its place in the layout, known by its name.
public sealed class LittleCharacter : Component
{
    public enum DefenseMotion
    {
        Posture, CatchGrounder, CatchLiner, CatchFly, CatchLeftside, CatchRightside,
        CantCatchPosture, CantCatchGrounder, CantCatchLiner, CantCatchFly, CantCatchLeftside, CantCatchRightside,
    }

    /// Who is on base, and who has scored in the play; the last of them comes first.
    public enum Runner { First, Second, Third, Home0, Home1, Home2, Home3 }

    const int AllyColor = 1, EnemyColor = 2;

    static readonly Vector2 HomeRunLabel = new(640, -196);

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
        Batters = ["LeftBatter", "RightBatter"],
        Bases = ["FirstRunner", "SecondRunner", "ThirdRunner"],
        Leads = ["FirstRunnerLead", "SecondRunnerLead", "ThirdRunnerLead"],
        Touches = ["ThirdbasemanTouch", "ShortstopTouch"],
        Slides = ["FirstRunnerSliding", "SecondRunnerSliding"],
        Returns = ["HomeRunnerReturn0", "HomeRunnerReturn1Left", "HomeRunnerReturn2Left", "HomeRunnerReturn3Left", "HomeRunnerReturn1Right", "HomeRunnerReturn2Right", "HomeRunnerReturn3Right"];

    readonly Dictionary<string, LittleCharacterBase> places = [];

    [Layout] readonly string seSwing = "", sePitch = "", seBatOut = "", seBatHit = "", seBatHomerun = "", seBatBunt = "",
        seCatch = "", seCatchStrikeout = "", seError = "", seRun = "", seSliding = "", seThrow = "";

    /// How far the catcher moves aside for those who bat left.
    [Layout] readonly float catcherStep;

    /// Off while a scene is on.
    public bool IsPlaySe { get; set; } = true;

    public bool HasRunner => Leads.Concat(Bases).Any(name => places[name].Object.Active);

    public List<SceneObject> AllRunnerLittleCharacter => GetLittleCharacter(Bases);
    public List<SceneObject> AllRunnerLeadLittleCharacter => GetLittleCharacter(Leads);
    public List<SceneObject> PitcherLittleCharacter => GetLittleCharacter(["Pitcher"]);
    public List<SceneObject> CatcherLittleCharacter => GetLittleCharacter(["Catcher"]);
    public List<SceneObject> InfielderLittleCharacter => GetLittleCharacter(["Firstbaseman", "Secondbaseman", "Thirdbaseman", "Shortstop"]);
    public List<SceneObject> OutfielderLittleCharacter => GetLittleCharacter(["Leftfielder", "Centerfielder", "Rightfielder"]);
    public List<SceneObject> DefenseLittleCharacter => GetLittleCharacter(Fielders.Values.Skip(1));
    public List<SceneObject> BatterLittleCharacter => GetLittleCharacter(Batters);

    protected override void OnCreated()
    {
        foreach (var place in Object.AllInChildren<LittleCharacterBase>(inactive: true))
        {
            places[place.Object.Name] = place;
            place.Object.Active = false;
        }
        Context.GameSequence.LittleCharacter = this;
    }

    protected override void OnStarted()
    {
        if (World.Drawn && Context.GameData is { } match) Rehearsal.Begin(match, this);
    }

    public LittleCharacterBase PlaceOf(Position.Index position) => places[Fielders[position]];

    /// The base in the middle.
    public LittleCharacterBase Second => places["SecondRunner"];

    public bool ThrowsLeft(Position.Index position) => ThrowsLeft(PlaceOf(position).Member);

    /// Where somebody stands who bats from there. Who can do both bats left.
    public static Constant.RL BoxOf(Member? batter) => batter?.PlayerCharacter?.SkinCharacter?.battingHand == 0 ? Constant.RL.R : Constant.RL.L;

    public void ShowDefense(Dictionary<Position.Index, Member> memberDic, DefenseMotion defenseMotion, bool isPlayerTurn, bool isCatch, bool isError)
    {
        foreach (var (position, place) in Fielders)
        {
            if (!memberDic.TryGetValue(position, out var member)) continue;
            string motion = position == Position.Index.Pitcher && defenseMotion == DefenseMotion.Posture ? "PitcherPosture"
                : $"{(position == Position.Index.Catcher ? "Catcher" : "Defense")}{(ThrowsLeft(member) ? OtherSide(defenseMotion) : defenseMotion)}";
            if (defenseMotion is DefenseMotion.Posture or DefenseMotion.CantCatchPosture) Show(place, member, motion, !isPlayerTurn);
            else places[place].MeetBall(motion, ColorOf(!isPlayerTurn), () =>
            {
                if (isCatch) Se(seCatch);
                if (isError) Se(seError);
            });
        }
    }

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
        if (isNew && member != null) place.Enter(ColorOf(isPlayerTurn));
    }

    public void ShowBatterBuntPosture(Member? member, bool isPlayerTurn) => ShowBatter(member, "BatterBuntPosture", isPlayerTurn);

    public void ShowBatterSwing(Member? member, bool isPlayerTurn, bool isStrikeout, bool isSwingWithoutStrikeout, bool isMissHitting, bool isHomerun)
    {
        ShowBatter(member, "BatterSwing", isPlayerTurn);
        if (isStrikeout || isSwingWithoutStrikeout) Se(seSwing);
        else Se(isMissHitting ? seBatOut : isHomerun ? seBatHomerun : seBatHit);
        if (isStrikeout) Se(seCatchStrikeout);
    }

    public void ShowBatterBunt(Member? member, bool isPlayerTurn, bool isStrikeout, bool isSwingWithoutStrikeout)
    {
        ShowBatter(member, "BatterBunt", isPlayerTurn);
        if (isStrikeout) Se(seCatchStrikeout);
        else if (!isSwingWithoutStrikeout) Se(seBatBunt);
    }

    /// Whoever is missing disappears from her base.
    public void ShowRunner(Dictionary<Runner, Member> memberDic, bool isPlayerTurn) => ShowRunners(Bases, memberDic, isPlayerTurn);
    public void ShowRunnerLead(Dictionary<Runner, Member> memberDic, bool isPlayerTurn) => ShowRunners(Leads, memberDic, isPlayerTurn);

    /// Those who have scored gather on the side of their bench.
    static string[] HomeFor(bool isPlayerTurn)
    {
        string side = isPlayerTurn ? "Left" : "Right";
        return ["HomeRunnerReturn0", $"HomeRunnerReturn1{side}", $"HomeRunnerReturn2{side}", $"HomeRunnerReturn3{side}"];
    }

    void ShowRunners(string[] bases, Dictionary<Runner, Member> memberDic, bool isPlayerTurn)
    {
        string[] all = [.. bases, .. HomeFor(isPlayerTurn)];
        for (var runner = Runner.First; runner <= Runner.Home3; runner++)
        {
            string motion = runner switch
            {
                Runner.First or Runner.Second => "RunnerLeadFront",
                Runner.Third => "RunnerLeadBack",
                Runner.Home0 => "RunnerReturn0",
                _ => "RunnerReturn1",
            };
            if (memberDic.TryGetValue(runner, out var member)) Show(all[(int)runner], member, motion, isPlayerTurn);
            else Hide(all[(int)runner]);
        }
    }

    /// Everybody runs to where <see cref="ShowRunner"/> will have her.
    public void ShowRun(Dictionary<Runner, Member> memberDic, bool isPlayerTurn)
    {
        foreach (var (runner, member) in memberDic)
            if (WaitingPlaceOf(member.id) is { } start)
                Run(start, [.. Bases.Take((int)runner + 1), .. runner < Runner.Home0 ? [] : new[] { HomeFor(isPlayerTurn)[runner - Runner.Home0] }], isPlayerTurn, outAt: null);
    }

    /// She is out before she reaches the next base.
    public void ShowRunInVain(ulong memberId, bool isPlayerTurn, float outAt)
    {
        if (WaitingPlaceOf(memberId) is { } start) Run(start, [.. Bases.Append("HomeRunnerReturn0").Take(start.Base + 1)], isPlayerTurn, outAt);
    }

    LittleCharacterBase? WaitingPlaceOf(ulong memberId) =>
        Batters.Concat(Leads).Select(name => places[name]).FirstOrDefault(place => place.Object.Active && place.Member?.id == memberId);

    void Run(LittleCharacterBase start, string[] wayFromHome, bool isPlayerTurn, float? outAt)
    {
        var way = wayFromHome.Skip(start.Base).Select(name => places[name]).ToList();
        if (way.Count > 0) start.RunAlong(way, ColorOf(isPlayerTurn), outAt);
    }

    /// <param name="from">As a share of the way to the next base, like the end.</param>
    public void ShowSteal(bool isSecondBase, bool isPlayerTurn, float from, float to)
    {
        var (start, next) = isSecondBase ? (Leads[0], Bases[1]) : (Leads[1], Bases[2]);
        if (places[start].Object.Active) places[start].Steal(places[next], ColorOf(isPlayerTurn), from, to);
    }

    public void ShowFirstRunnerSliding(Member? member, bool isPlayerTurn)
    {
        Show("FirstRunnerSliding", member, "FirstRunnerSliding", isPlayerTurn);
        Se(seSliding);
    }

    public void ShowSecondRunnerSliding(Member? member, bool isPlayerTurn)
    {
        Show("SecondRunnerSliding", member, "SecondRunnerSliding", isPlayerTurn);
        Se(seSliding);
    }

    public void ShowShortstopTouch(Member? member, bool isPlayerTurn)
    {
        Show("ShortstopTouch", member, ThrowsLeft(member) ? "DefenseTouchGloveRight" : "DefenseTouchGloveLeft", !isPlayerTurn);
        SeCatch();
    }

    public void ShowThirdbasemanTouch(Member? member, bool isPlayerTurn)
    {
        Show("ThirdbasemanTouch", member, ThrowsLeft(member) ? "DefenseTouchGloveLeft" : "DefenseTouchGloveRight", !isPlayerTurn);
        SeCatch();
    }

    /// Nobody has hit it.
    public void ShowCatcherWithPitch(Member? member, bool isPlayerTurn) => Show("Catcher", member, "CatcherHasPitch", !isPlayerTurn);

    public void ShowCatcherThrow(Member? member, bool isPlayerTurn)
    {
        Show("Catcher", member, "CatcherThrow", !isPlayerTurn);
        Se(seThrow);
    }

    public bool IsActiveBatterPosture(Constant.RL rl) => places[rl == Constant.RL.R ? "RightBatter" : "LeftBatter"].Object.Active;

    public void Hide(params IEnumerable<string> objectNames)
    {
        foreach (string name in objectNames)
            if (places.TryGetValue(name, out var place)) place.Object.Active = false;
    }

    public void HideDefense(Position.Index position) => Hide(Fielders[position]);
    public void HideTouch() => Hide(Touches);
    public void HideBatter() => Hide(Batters);
    public void HideRunnerReturn() => Hide(Returns);
    public void HideRunner() => Hide([.. Bases, .. Leads, .. Slides, .. Returns]);
    public void HideFirstRunnerLead() => Hide("FirstRunnerLead");
    public void HideSecondRunnerLead() => Hide("SecondRunnerLead");
    public void HideStealBaseSecond() => Hide("FirstRunnerSliding", "ShortstopTouch");
    public void HideStealBaseThird() => Hide("SecondRunnerSliding", "ThirdbasemanTouch");

    /// Where nothing takes time, the sounds of seventy at-bats would be a rattle.
    public void Se(string se)
    {
        if (IsPlaySe && Sequence.Sequence.SpeedXTimeUnit > 0) AudioManager.I.PlaySe(se);
    }

    public void SeCatch() => Se(seCatch);
    public void SeRun() => Se(seRun);

    public List<SceneObject> GetLittleCharacter(IEnumerable<string> littleCharacterNames, bool isTestActive = true) =>
        [.. littleCharacterNames.Where(places.ContainsKey).Select(name => places[name].Object).Where(place => !isTestActive || place.ActiveInTree)];

    /// Whom an order is for. The one who is about to lead off counts although nobody sees her yet.
    public SceneObject[] GetTargetCharacter(Tactics tactic, bool isIncludeLead) =>
        tactic.ToHitter() ? [.. BatterLittleCharacter]
        : tactic.ToFirstRunner() ? OnBase(0, isIncludeLead)
        : tactic.ToSecondRunner() ? OnBase(1, isIncludeLead)
        : tactic.ToThirdRunner() ? OnBase(2, isIncludeLead)
        : tactic.ToAllRunner() ? [.. AllRunnerLittleCharacter, .. isIncludeLead ? AllRunnerLeadLittleCharacter : []]
        : tactic.ToPitcher() ? [.. PitcherLittleCharacter]
        : tactic.ToCatcher() ? [.. CatcherLittleCharacter]
        : tactic.ToInfielder() ? [.. InfielderLittleCharacter]
        : tactic.ToOutfielder() ? [.. OutfielderLittleCharacter]
        : tactic.ToDefence() ? [.. DefenseLittleCharacter]
        : [];

    SceneObject[] OnBase(int runner, bool isIncludeLead) =>
        [.. GetLittleCharacter([Bases[runner]]), .. isIncludeLead ? GetLittleCharacter([Leads[runner]], isTestActive: false) : []];

    /// The colours of their sides, on the ground below them.
    public void SetMark(bool isAllyOffense)
    {
        foreach (var (name, place) in places) place.SetMark((Fielders.ContainsValue(name) || Touches.Contains(name)) != isAllyOffense);
    }

    /// Marks whom an order is for, until the play is over.
    public void SetCurrentTacticEffect(Tactics tactic)
    {
        if (tactic.MasterTactic is not { } order)
        {
            Log.Error($"tacticMastr is null. tacticId: {tactic.Id}");
            return;
        }
        foreach (var target in GetTargetCharacter(tactic, isIncludeLead: true)) target.Get<LittleCharacterBase>()!.TacticEffect.Show(order.groupId);
    }

    public void SetInActiveCurrentTacticEffect()
    {
        foreach (var place in places.Values) place.TacticEffect.Object.Active = false;
    }

    /// Who tags a runner that steals.
    public LittleCharacterBase TagPlaceFor(IUsableAtBat steal) => places[steal.IsStealBaseThird() ? "ThirdbasemanTouch" : "ShortstopTouch"];

    /// Over the head of whoever dealt with the ball, or of the batter.
    public Vector2 LabelPlaceFor(IUsableAtBat atBat)
    {
        if (atBat.IsHomeRun()) return HomeRunLabel;
        bool isClose = atBat.IsBat();
        var place = atBat.IsStealBase() ? TagPlaceFor(atBat)
            : isClose && atBat.GetDefensePlayerForDirection() is { } fielder ? PlaceOf(fielder)
            : BoxPlaceOf(atBat.Batter.OrderMember);
        return (isClose ? place.CloseSpot : place.Spot) + new Vector2(0, place.Rect.Height * (isClose ? place.CloseScale : 1) * 0.8f + 22);
    }

    public LittleCharacterBase BoxPlaceOf(Member? batter) => places[BoxOf(batter) == Constant.RL.R ? "RightBatter" : "LeftBatter"];

    void ShowBatter(Member? member, string motion, bool isPlayerTurn)
    {
        var place = BoxPlaceOf(member);
        Show(place.Object.Name, member, motion, isPlayerTurn);
        places["Catcher"].Aside = place == places["LeftBatter"] ? -catcherStep : 0;
    }

    void Show(string place, Member? member, string motion, bool isAlly)
    {
        if (member == null)
        {
            Log.Error($"Nobody is there for the figure {place}");
            return;
        }
        places[place].Object.Active = true;
        places[place].Set(member, motion, ColorOf(isAlly));
    }

    public static int ColorOf(bool isAlly) => isAlly ? AllyColor : EnemyColor;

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
