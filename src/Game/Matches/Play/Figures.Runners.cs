namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

// Those on the bases and on their way.
public sealed partial class Figures
{
    /// On the bag, beside the fielder who has tried to touch her.
    static readonly Vector2 BesideTouch = new(44, -8);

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
                Runner.First or Runner.Second => "RunnerLeadLeft",
                Runner.Third => "RunnerLeadBack",
                _ => "RunnerReturn0",
            };
            if (memberDic.TryGetValue(runner, out var member)) Show(all[(int)runner], member, motion, isPlayerTurn);
            else Hide(all[(int)runner]);
        }
    }

    /// Everybody runs to where <see cref="ShowRunner"/> will have her.
    public void ShowRun(Dictionary<Runner, Member> memberDic, bool isPlayerTurn, IUsableAtBat atBat)
    {
        bool isClose = atBat.IsBat() && !atBat.IsHomeRun();
        foreach (var (runner, member) in memberDic)
            if (WaitingPlaceOf(member.id) is { } start)
                Run(start,
                    [.. Bases.Take((int)runner + 1), .. runner < Runner.Home0 ? [] : new[] { HomeFor(isPlayerTurn)[runner - Runner.Home0] }],
                    outAt: null, isClose, atBat.IsHit(), Math.Max(0, runner - Runner.Home0));
    }

    /// She is out before she reaches the next base.
    public void ShowRunInVain(ulong memberId, float outAt)
    {
        if (WaitingPlaceOf(memberId) is { } start) Run(start, [.. Bases.Append("HomeRunnerReturn0").Take(start.Base + 1)], outAt);
    }

    public void ShowStruckOut(ulong memberId) => WaitingPlaceOf(memberId)?.WalkOff();

    FigurePlace? WaitingPlaceOf(ulong memberId) =>
        Batters.Concat(Leads).Select(name => places[name]).FirstOrDefault(place => place.Object.Active && place.Member?.id == memberId);

    /// Who goes for more than one base has to slide, and so has whoever is out at another one than first.
    void Run(FigurePlace start, string[] wayFromHome, float? outAt, bool isClose = true, bool isHit = false, int followers = 0)
    {
        var way = wayFromHome.Skip(start.Base).Select(name => places[name]).ToList();
        if (way.Count == 0) return;
        bool slides = isClose && (way.Count > 1 || outAt != null && start.Base > 0), isGlad = way[^1].Base > Bases.Length || start.Base == 0 && isHit;
        start.RunAlong(way, outAt, slides, isGlad ? "RunnerReturn0" : way[^1].Base == Bases.Length ? "RunnerLeadRight" : "RunnerLeadLeft", followers);
    }

    /// Those who wait for their turn come to the plate and stand round it, across from whoever has scored.
    public void WelcomeHome(IEnumerable<Member> mates, bool isPlayerTurn)
    {
        foreach (var (place, mate) in (isPlayerTurn ? MatesRight : MatesLeft).Zip(mates))
        {
            Show(place, mate, "MateClaps", isPlayerTurn);
            places[place].Welcome();
        }
    }

    /// Whoever will tag the runner goes to the base with her.
    public void ShowTagger(IUsableAtBat steal) => PlaceOf(TaggerOf(steal)).MeetBall(TagPlaceFor(steal).Spot, 1, "DefensePosture", () => { });

    /// The others come to their bases, or behind her in case the throw goes wide.
    public void SupportTagger(IUsableAtBat steal)
    {
        bool isThird = steal.IsStealBaseThird();
        var tag = TagPlaceFor(steal).Spot;
        foreach (var position in Fielders.Keys.Where(position => position > Position.Index.Catcher && position != TaggerOf(steal)))
        {
            var place = PlaceOf(position);
            Vector2? toCover = position switch
            {
                Position.Index.First => places[Bases[0]].Spot,
                Position.Index.Third => places[Bases[2]].Spot,
                Position.Index.Second when isThird => Second.Spot,
                _ => null,
            };
            var goal = Vector2.Lerp(place.Spot, toCover ?? tag, toCover == null ? BacksUp : Covers);
            if (toCover == null) goal.Y = MathF.Max(goal.Y, place.Spot.Y - ComesIn);
            place.MeetBall(goal, 1, "DefenseReady", () => { });
        }
    }

    static Position.Index TaggerOf(IUsableAtBat steal) => steal.IsStealBaseThird() ? Position.Index.Third : Position.Index.ShortStop;

    /// <param name="from">As a share of the way to the next base, like the end.</param>
    public void ShowSteal(bool isSecondBase, float from, float to)
    {
        var (start, next) = isSecondBase ? (Leads[0], Bases[1]) : (Leads[1], Bases[2]);
        if (places[start].Object.Active) places[start].Steal(places[next], from, to);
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

    /// Somebody has called it.
    public void EndSlide(bool isSafe)
    {
        foreach (var (i, slide) in Slides.Index())
        {
            if (places[slide] is not { Object.Active: true } runner) continue;
            runner.GetUp(isSafe ? "RunnerReturn0" : "RunnerOut", Second.Rect.Height);
            if (isSafe) runner.Rect.Position = places[Bases[i + 1]].Spot + BesideTouch;
        }
    }

    public void ShowShortstopTouch(Member? member, bool isPlayerTurn) => ShowTouch("ShortstopTouch", Position.Index.ShortStop, member, isPlayerTurn);
    public void ShowThirdbasemanTouch(Member? member, bool isPlayerTurn) => ShowTouch("ThirdbasemanTouch", Position.Index.Third, member, isPlayerTurn);

    /// The runner comes from the left of the one base and from the right of the other.
    public static string TouchMotionOf(Position.Index position, Member? member) =>
        ThrowsLeft(member) == (position == Position.Index.ShortStop) ? "DefenseTouchGloveRight" : "DefenseTouchGloveLeft";

    void ShowTouch(string place, Position.Index position, Member? member, bool isPlayerTurn)
    {
        Show(place, member, TouchMotionOf(position, member), !isPlayerTurn);
        places[place].ReturnTo(PlaceOf(position));
        SeCatch();
    }
}
