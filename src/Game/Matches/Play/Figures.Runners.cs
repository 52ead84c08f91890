namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

// The runners on the bases and between them.
public sealed partial class Figures
{
    /// The runners on base and those who have scored in this play; the last one to score comes first.
    public enum Runner { First, Second, Third, Home0, Home1, Home2, Home3 }

    /// On the bag, beside the fielder who has tried to tag her.
    static readonly Vector2 BesideTouch = new(40, -4);

    static readonly Vector2 OffMound = new(-136, -8);

    /// From first to third: the places on the base, and those for the lead before a pitch.
    [Layout] readonly RunnerPlace[] bases = null!, leads = null!;

    /// The largest place for a runner who has scored. The others gather behind her, on the side of their bench.
    [Layout] readonly RunnerPlace home = null!;

    [Layout] readonly RunnerPlace[] scoredLeft = null!, scoredRight = null!;

    /// Places for teammates who celebrate a home run.
    [Layout] readonly MatePlace[] matesLeft = null!, matesRight = null!;

    /// Places at second and third, the bases that can be stolen.
    [Layout] readonly RunnerPlace[] slides = null!;
    [Layout] readonly TaggerPlace[] taggers = null!;

    public bool HasRunner => leads.Concat(bases).Any(place => place.Object.Active);

    bool IsTaken(Runner runner) => leads[(int)runner].Object.Active || bases[(int)runner].Object.Active;

    /// The leftmost and the rightmost of the plate and all bases with a runner.
    public (float Left, float Right) Contested
    {
        get
        {
            float left = leftBatter.Spot.X - leftBatter.Rect.Width, right = rightBatter.Spot.X + rightBatter.Rect.Width;
            for (int i = 0; i < bases.Length; i++)
            {
                if (!IsTaken((Runner)i)) continue;
                (left, right) = (Math.Min(left, bases[i].Spot.X - bases[i].Rect.Width / 2), Math.Max(right, bases[i].Spot.X + bases[i].Rect.Width / 2));
            }
            return (left, right);
        }
    }

    public RunnerPlace SecondBase => bases[1];

    /// The largest of the places for a lead.
    public RunnerPlace ThirdLead => leads[2];

    /// The largest of the places for a slide or a tag.
    public RunnerPlace Slide => slides[0];

    public RunnerPlace Home => home;

    /// Runners who aren't in the list disappear from their bases.
    public void ShowRunner(Dictionary<Runner, Member> memberDic, bool isPlayerTurn) => ShowRunners(bases, memberDic, isPlayerTurn);
    public void ShowRunnerLead(Dictionary<Runner, Member> memberDic, bool isPlayerTurn) => ShowRunners(leads, memberDic, isPlayerTurn);

    RunnerPlace[] ScoredOn(bool isPlayerTurn) => [home, .. isPlayerTurn ? scoredLeft : scoredRight];

    void ShowRunners(RunnerPlace[] onBase, Dictionary<Runner, Member> memberDic, bool isPlayerTurn)
    {
        foreach (var (i, place) in onBase.Concat(ScoredOn(isPlayerTurn)).Index())
        {
            var runner = (Runner)i;
            string motion = runner <= Runner.Third ? RunnerPlace.LeadMotion(place.Base) : "RunnerReturn0";
            if (memberDic.TryGetValue(runner, out var member)) Show(place, member, motion, isPlayerTurn);
            else Hide(place);
        }
    }

    /// Runners who are forced to go start with the pitch.
    public void RunWithPitch()
    {
        for (int i = 0; i + 1 < bases.Length && leads[i].Object.Active; i++) leads[i].GoWithPitch(bases[i + 1]);
    }

    /// All runners run to the places where <see cref="ShowRunner"/> will show them.
    public void ShowRun(Dictionary<Runner, Member> memberDic, bool isPlayerTurn, IUsableAtBat atBat)
    {
        bool isClose = atBat.IsBat() && !atBat.IsHomeRun();
        foreach (var (runner, member) in memberDic)
        {
            if (WaitingPlaceOf(member.id) is not { } start) continue;
            int followers = runner - Runner.Home0;
            RunnerPlace[] wayFromHome = followers < 0 ? bases[..((int)runner + 1)] : [.. bases, ScoredOn(isPlayerTurn)[followers]];
            Run(start, wayFromHome, outAt: null, isClose, atBat.IsHit(), Math.Max(0, followers));
        }
    }

    /// The runner is out before she reaches the next base.
    /// <param name="isClose">False for a runner who was only on her way when another player made the last out.</param>
    public void ShowRunInVain(ulong memberId, float outAt, bool isClose = true)
    {
        if (WaitingPlaceOf(memberId) is { } start) Run(start, [.. bases.Append(home).Take(start.Base + 1)], outAt, isClose);
    }

    public void ShowStruckOut(ulong memberId) => Find(memberId, Batters)?.WalkOff();

    RunnerPlace? WaitingPlaceOf(ulong memberId) => Find(memberId, Batters.Concat(leads));

    static T? Find<T>(ulong memberId, IEnumerable<T> places) where T : FigurePlace =>
        places.FirstOrDefault(place => place.Object.Active && place.Member?.id == memberId);

    /// A runner slides if she takes more than one base, or is out at any base but first.
    void Run(RunnerPlace start, RunnerPlace[] wayFromHome, float? outAt, bool isClose = true, bool isHit = false, int followers = 0)
    {
        RunnerPlace[] way = [.. wayFromHome.Skip(start.Base)];
        if (way.Length == 0)
        {
            start.ComeBack();
            return;
        }
        bool slides = isClose && (way.Length > 1 || outAt != null && start.Base > 0), isGlad = way[^1].Base > bases.Length || start.Base == 0 && isHit;
        start.RunAlong(way, outAt, slides, isGlad ? "RunnerReturn0" : RunnerPlace.LeadMotion(way[^1].Base), followers, isHit);
    }

    /// Teammates gather at the plate, across from the runner who has scored.
    public void WelcomeHome(IEnumerable<Member> mates, bool isPlayerTurn)
    {
        foreach (var (place, mate) in (isPlayerTurn ? matesRight : matesLeft).Zip(mates))
        {
            Show(place, mate, "MateClaps", isPlayerTurn);
            place.Welcome();
        }
    }

    /// After the winning run, the team celebrates at the plate with the girl who brought it in.
    public void RejoiceAtHome(IEnumerable<Member> winners, bool isPlayerTurn)
    {
        Hide(PlaceOf(Position.Index.Catcher));
        home.Aside += Depth.Plate.X - home.Post.X;
        foreach (var (place, girl) in ScoredOn(isPlayerTurn).Concat<FigurePlace>(isPlayerTurn ? matesRight : matesLeft).Zip(winners))
            Show(place, girl, place is MatePlace ? "DefenseCheer" : "RunnerReturn0", isPlayerTurn);
    }

    public void HideRunnerReturn() => Hide([home, .. scoredLeft, .. scoredRight, .. matesLeft, .. matesRight]);
    public void HideRunner() => Hide([.. bases, .. leads, .. slides, home, .. scoredLeft, .. scoredRight]);

    static int StolenBase(IUsableAtBat steal) => steal.IsStealBaseThird() ? 1 : 0;

    /// The fielder who tags a runner on a steal.
    public static Position.Index TaggerOf(IUsableAtBat steal) => steal.IsStealBaseThird() ? Position.Index.Third : Position.Index.ShortStop;

    public TaggerPlace TagPlaceFor(IUsableAtBat steal) => taggers[StolenBase(steal)];

    /// That fielder runs to the base together with the runner.
    public void ShowTagger(IUsableAtBat steal) => PlaceOf(TaggerOf(steal)).MeetBall(new(TagPlaceFor(steal).Spot, 1, "DefensePosture"));

    /// The others go to their bases, or back her up in case the throw is off target.
    public void SupportTagger(IUsableAtBat steal)
    {
        bool isThird = steal.IsStealBaseThird();
        var tag = TagPlaceFor(steal).Spot;
        foreach (var place in fielders.Where(place => place.Role > Position.Index.Catcher && place.Role != TaggerOf(steal)))
        {
            Vector2? toCover = place.Role switch
            {
                Position.Index.First or Position.Index.Third => place.Bag,
                Position.Index.Second when isThird => SecondBase.Bag,
                _ => null,
            };
            var goal = Vector2.Lerp(place.Spot, toCover ?? tag, toCover == null ? BacksUp : Covers);
            if (toCover == null) goal.Y = MathF.Max(goal.Y, place.Spot.Y - ComesIn);
            place.MeetBall(new(goal, 1, "DefenseReady"));
        }
        if (!isThird) LeaveMound(1);
    }

    /// <param name="from">As a share of the way to the next base, like <paramref name="to"/>.</param>
    public void ShowSteal(IUsableAtBat steal, float from, float to)
    {
        int stolen = StolenBase(steal);
        if (leads[stolen] is { Object.Active: true } runner) runner.Steal(bases[stolen + 1], from, to);
    }

    /// The runner slides into the base, where the fielder has the ball.
    public void ShowSlide(IUsableAtBat steal, Member? runner, Member? fielder, bool isPlayerTurn)
    {
        int stolen = StolenBase(steal);
        var post = PlaceOf(TaggerOf(steal));
        Hide(leads[stolen], post);
        Show(slides[stolen], runner, "RunnerSlideLeft", isPlayerTurn);
        Se(seSliding);
        Show(taggers[stolen], fielder, TouchMotionOf(post.Role, fielder), !isPlayerTurn);
        SeCatch();
    }

    /// The pitcher would cover second base, so she leaves the mound until the end of this wait.
    void LeaveMound(float arrives)
    {
        if (PlaceOf(Position.Index.Pitcher) is { Object.Active: true } pitcher) pitcher.MeetBall(new(pitcher.Spot + OffMound, arrives, "DefenseTurns"));
    }

    public void ReturnTagger(IUsableAtBat steal)
    {
        TagPlaceFor(steal).ReturnTo(PlaceOf(TaggerOf(steal)));
        if (!steal.IsStealBaseThird()) LeaveMound(0);
    }

    /// The umpire has made the call.
    public void EndSlide(bool isSafe)
    {
        foreach (var (i, runner) in slides.Index())
        {
            if (!runner.Object.Active) continue;
            runner.GetUp(isSafe ? "RunnerReturn0" : "RunnerOut", SecondBase.Rect.Height);
            if (isSafe) runner.Rect.Position = taggers[i].Spot + BesideTouch;
        }
    }

    public void HideTouch() => Hide(taggers);

    /// The runner comes from the left at one base and from the right at the other.
    public static string TouchMotionOf(Position.Index position, Member? member) =>
        ThrowsLeft(member) == (position == Position.Index.ShortStop) ? "DefenseTouchGloveRight" : "DefenseTouchGloveLeft";
}
