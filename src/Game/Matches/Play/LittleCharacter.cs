/*
 * Shows, hides and looks up the small figures on the field and plays the sounds of the play.
 * OnCreated must run first: it fills the table of places by name, which the showing, hiding and
 * lookup methods share. The public Show methods choose a place and a motion name, then hand over
 * to the private Show, which switches the place on and gives it the member. A figure then stays
 * until a Hide method, or a runner update without her, switches it off. Fielders pass the reverse
 * of isPlayerTurn as their side, because they belong to the team that isn't batting.
 */
namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Constant = Quorvin.Match.Game.Constant;
using Position = Quorvin.Model.Position;

/// The small figures on the field. Each has its place in the layout, known by its name.
public sealed class LittleCharacter : Component
{
    /// <summary>
    /// ShowDefense builds motion names from these member names, so renaming one here also changes
    /// the motion that is asked for.
    /// </summary>
    public enum DefenseMotion
    {
        Posture, CatchGrounder, CatchLiner, CatchFly, CatchLeftside, CatchRightside,
        CantCatchPosture, CantCatchGrounder, CantCatchLiner, CantCatchFly, CantCatchLeftside, CantCatchRightside,
    }

    /// Who is on base, and who has scored in the play; the last of them comes first.
    public enum Runner { First, Second, Third, Home0, Home1, Home2, Home3 }

    const int AllyColor = 1, EnemyColor = 2;

    /// <summary>
    /// Pitcher has to stay the first entry, because DefenseLittleCharacter skips one entry to leave
    /// her out.
    /// </summary>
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

    /// <summary>
    /// Bases and Leads are in the order first, second, third, since OnBase and ShowRunners pick
    /// from them by number. Returns holds the left and the right variants, so hiding it clears the
    /// figures of either team.
    /// </summary>
    static readonly string[]
        Batters = ["LeftBatter", "RightBatter"],
        Bases = ["FirstRunner", "SecondRunner", "ThirdRunner"],
        Leads = ["FirstRunnerLead", "SecondRunnerLead", "ThirdRunnerLead"],
        Touches = ["ThirdbasemanTouch", "ShortstopTouch"],
        Slides = ["FirstRunnerSliding", "SecondRunnerSliding"],
        Returns = ["HomeRunnerReturn0", "HomeRunnerReturn1Left", "HomeRunnerReturn2Left", "HomeRunnerReturn3Left", "HomeRunnerReturn1Right", "HomeRunnerReturn2Right", "HomeRunnerReturn3Right"];

    /// <summary>
    /// Keyed by object name. Hide and GetLittleCharacter pass over a name that isn't in it, while
    /// Show and IsActiveBatterPosture throw.
    /// </summary>
    readonly Dictionary<string, LittleCharacterBase> places = [];

    [Layout] readonly string seSwing = "", sePitch = "", seBatOut = "", seBatHit = "", seBatHomerun = "", seBatBunt = "",
        seCatch = "", seCatchStrikeout = "", seError = "", seRun = "", seSliding = "", seThrow = "";

    /// How far the catcher moves aside for those who bat left.
    [Layout] readonly float catcherStep;

    /// <summary>
    /// The catcher's position in the layout. ShowBatter measures from here and not from where she
    /// is now, so repeated steps aside don't add up.
    /// </summary>
    Vector2 catcherPlace;

    /// Off while a scene is on.
    public bool IsPlaySe { get; set; } = true;

    /// <summary>
    /// Like the lists below, built anew on each call and limited to figures that are visible at
    /// that moment.
    /// </summary>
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
            // If two places share a name, the later one replaces the earlier in the table; both
            // are switched off.
            places[place.Object.Name] = place;
            place.Object.Active = false;
        }
        // Has to be read before the first batter is shown, because ShowBatter moves the catcher. A
        // layout without a place called Catcher fails here.
        catcherPlace = places["Catcher"].Rect.Position;
        Context.GameSequence.LittleCharacter = this;
    }

    /// Where somebody stands who bats from there. Who can do both bats left.
    public static Constant.RL BoxOf(Member? batter) => batter?.PlayerCharacter?.SkinCharacter?.battingHand == 0 ? Constant.RL.R : Constant.RL.L;

    /// <summary>
    /// Positions missing from memberDic are skipped and keep what they show; HideDefense removes
    /// them. With no fielder in the dictionary, neither sound plays.
    /// </summary>
    public void ShowDefense(Dictionary<Position.Index, Member> memberDic, DefenseMotion defenseMotion, bool isPlayerTurn, bool isCatch, bool isError)
    {
        foreach (var (position, place) in Fielders)
        {
            if (!memberDic.TryGetValue(position, out var member)) continue;
            // A left-handed thrower gets the motion for the opposite side: a catcher who throws
            // left turns CatchLeftside into "CatcherCatchRightside". The pitcher has a name of her
            // own only for Posture; with CatchGrounder she gets "DefenseCatchGrounder" like the
            // others.
            string motion = position == Position.Index.Pitcher && defenseMotion == DefenseMotion.Posture ? "PitcherPosture"
                : $"{(position == Position.Index.Catcher ? "Catcher" : "Defense")}{(ThrowsLeft(member) ? OtherSide(defenseMotion) : defenseMotion)}";
            Show(place, member, motion, !isPlayerTurn);
            if (isCatch) Se(seCatch);
            if (isError) Se(seError);
        }
    }

    public void ShowPitcherPosture(Member? member, bool isPlayerTurn) => Show("Pitcher", member, "PitcherPosture", !isPlayerTurn);

    public void ShowPitcherPitch(Member? member, bool isPlayerTurn)
    {
        Show("Pitcher", member, "PitcherPitch", !isPlayerTurn);
        Se(sePitch);
    }

    public void ShowBatterPosture(Member? member, bool isPlayerTurn) => ShowBatter(member, "BatterPosture", isPlayerTurn);
    public void ShowBatterBuntPosture(Member? member, bool isPlayerTurn) => ShowBatter(member, "BatterBuntPosture", isPlayerTurn);

    /// <summary>
    /// A strikeout plays two sounds, the swing and the catch. A plain miss plays only the swing. On
    /// contact, isMissHitting outranks isHomerun, so the home run sound needs the first to be false
    /// and the second true.
    /// </summary>
    public void ShowBatterSwing(Member? member, bool isPlayerTurn, bool isStrikeout, bool isSwingWithoutStrikeout, bool isMissHitting, bool isHomerun)
    {
        ShowBatter(member, "BatterSwing", isPlayerTurn);
        if (isStrikeout || isSwingWithoutStrikeout) Se(seSwing);
        else Se(isMissHitting ? seBatOut : isHomerun ? seBatHomerun : seBatHit);
        if (isStrikeout) Se(seCatchStrikeout);
    }

    /// <summary>
    /// Unlike a swing, a missed bunt is silent, and a strikeout plays only the catch. If both flags
    /// are set, the strikeout wins.
    /// </summary>
    public void ShowBatterBunt(Member? member, bool isPlayerTurn, bool isStrikeout, bool isSwingWithoutStrikeout)
    {
        ShowBatter(member, "BatterBunt", isPlayerTurn);
        if (isStrikeout) Se(seCatchStrikeout);
        else if (!isSwingWithoutStrikeout) Se(seBatBunt);
    }

    /// Whoever is missing disappears from her base.
    public void ShowRunner(Dictionary<Runner, Member> memberDic, bool isPlayerTurn) => ShowRunners(Bases, memberDic, isPlayerTurn);
    /// <summary>
    /// Uses the same four home places as ShowRunner, so the later of the two calls decides who is
    /// seen there. The figures standing on the bases aren't touched.
    /// </summary>
    public void ShowRunnerLead(Dictionary<Runner, Member> memberDic, bool isPlayerTurn) => ShowRunners(Leads, memberDic, isPlayerTurn);

    void ShowRunners(string[] bases, Dictionary<Runner, Member> memberDic, bool isPlayerTurn)
    {
        string side = isPlayerTurn ? "Left" : "Right";
        // The order must match Runner, whose value is the index: Home2 is 5, which gives
        // "HomeRunnerReturn2Left" on the player's turn. The variants of the other side are left
        // alone here; HideRunnerReturn clears both.
        string[] all = [.. bases, "HomeRunnerReturn0", $"HomeRunnerReturn1{side}", $"HomeRunnerReturn2{side}", $"HomeRunnerReturn3{side}"];
        // Goes through the whole enum and not through the dictionary, because those who are absent
        // must be hidden too.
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

    /// <summary>
    /// Leaves her figures on the base and in the lead as they are; HideFirstRunnerLead and Hide
    /// take those away.
    /// </summary>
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

    public void ShowCatcherThrow(Member? member, bool isPlayerTurn)
    {
        Show("Catcher", member, "CatcherThrow", !isPlayerTurn);
        Se(seThrow);
    }

    /// <summary>
    /// Asks for the figure's own switch, whereas the lists above also need its parents to be
    /// active.
    /// </summary>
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

    /// <summary>
    /// While IsPlaySe is off, a sound is dropped and not made up for later.
    /// </summary>
    public void Se(string se)
    {
        if (IsPlaySe) AudioManager.I.PlaySe(se);
    }

    public void SeCatch() => Se(seCatch);
    public void SeRun() => Se(seRun);

    /// <summary>
    /// Keeps the order of the names and leaves out unknown ones. With isTestActive false, hidden
    /// figures are returned too.
    /// </summary>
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

    /// <summary>
    /// Counts from 0: runner 1 gives "SecondRunner" if she is visible and, with isIncludeLead,
    /// "SecondRunnerLead" even while it is hidden.
    /// </summary>
    SceneObject[] OnBase(int runner, bool isIncludeLead) =>
        [.. GetLittleCharacter([Bases[runner]]), .. isIncludeLead ? GetLittleCharacter([Leads[runner]], isTestActive: false) : []];

    public void SetMark(bool isAllyOffense) { }
    public void SetCurrentTacticEffect(Tactics tactic) { }
    public void SetCurrentTacticTitle(Tactics tactic) { }
    public void SetInActiveCurrentTacticTitle() { }
    public void SetInActiveCurrentTacticEffect() { }

    /// <summary>
    /// Doesn't clear the other box, so when the batting side changes, HideBatter has to come before
    /// this.
    /// </summary>
    void ShowBatter(Member? member, string motion, bool isPlayerTurn)
    {
        bool isRight = BoxOf(member) == Constant.RL.R;
        Show(isRight ? "RightBatter" : "LeftBatter", member, motion, isPlayerTurn);
        // With a layout position of 400 and a step of 30, the catcher is at 370 for a left-handed
        // batter and back at 400 for a right-handed one. This also runs when the member is
        // missing, who counts as left-handed.
        places["Catcher"].Rect.Position = catcherPlace - new Vector2(isRight ? 0 : catcherStep, 0);
    }

    /// <summary>
    /// Without a member the place stays as it was, including a figure that is already there, and
    /// only an error is logged.
    /// </summary>
    void Show(string place, Member? member, string motion, bool isAlly)
    {
        if (member == null)
        {
            Log.Error($"Nobody is there for the figure {place}");
            return;
        }
        places[place].Object.Active = true;
        places[place].Set(member, motion, isAlly ? AllyColor : EnemyColor);
    }

    /// <summary>
    /// A missing member or missing skin data counts as throwing right, so the motion isn't swapped.
    /// </summary>
    static bool ThrowsLeft(Member? member) => member?.PlayerCharacter?.SkinCharacter?.throwingHand == 1;

    /// <summary>
    /// Only the four sideways catches have a counterpart; the rest come back unchanged.
    /// </summary>
    static DefenseMotion OtherSide(DefenseMotion motion) => motion switch
    {
        DefenseMotion.CatchLeftside => DefenseMotion.CatchRightside,
        DefenseMotion.CatchRightside => DefenseMotion.CatchLeftside,
        DefenseMotion.CantCatchLeftside => DefenseMotion.CantCatchRightside,
        DefenseMotion.CantCatchRightside => DefenseMotion.CantCatchLeftside,
        _ => motion,
    };
}
