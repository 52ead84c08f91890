using static Quorvin.Match.Data.Ballistic;
using static Quorvin.Match.Data.BallPosition;

namespace Quorvin.Match.Data;

// Where the ball went, and the name of the label for the result.
public static partial class AtBatExtensions
{
    /// For each fielder, the side on which balls pass her, by their direction from left to right.
    static readonly Dictionary<Position.Index, BallPosition[]> BallPositionFromDefensePlayerWhenHitDic = new()
    {
        [Position.Index.Pitcher] = [Right, Right, Left, Left, Left],
        [Position.Index.Catcher] = [Right, Right, LeftOrRight, Left, Right],
        [Position.Index.First] = [Right, Right, Right, Right, LeftOrRight],
        [Position.Index.Second] = [Right, Right, RightOnlyGrounderLeft, Left, Left],
        [Position.Index.Third] = [LeftOrRight, Left, Left, Left, Left],
        [Position.Index.ShortStop] = [Right, Right, LeftOnlyGrounderRight, Left, Left],
        [Position.Index.Left] = [LeftOrRight, Left, Left, Left, Left],
        [Position.Index.Center] = [Right, Right, LeftOrRight, Left, Left],
        [Position.Index.Right] = [Right, Right, Right, Right, LeftOrRight],
    };

    /// The direction of a ball that comes straight at each fielder.
    static readonly Dictionary<Position.Index, DirectionEnum> OwnDirections = new()
    {
        [Position.Index.First] = DirectionEnum.Right, [Position.Index.Second] = DirectionEnum.RightCenter,
        [Position.Index.ShortStop] = DirectionEnum.LeftCenter, [Position.Index.Third] = DirectionEnum.Left,
        [Position.Index.Left] = DirectionEnum.Left, [Position.Index.Center] = DirectionEnum.Center, [Position.Index.Right] = DirectionEnum.Right,
    };

    /// An infielder gets the ball, but too late.
    public static bool IsInfieldHit(this IUsableAtBat self) => self.IsSingle() && self.Ballistic is { Area: AreaEnum.Infield, Angle: AngleEnum.Grounder };

    /// She has to reach for it.
    public static bool IsBesideFielder(this IUsableAtBat self) => self is { Ballistic: { } ball, DefensePlayer: { } fielder }
        && OwnDirections.TryGetValue(fielder, out var own) && own != ball.Direction;

    public static bool IsCaughtInTheAir(this IUsableAtBat self) => self.IsCaughtBattingOut() && self.Ballistic is { Angle: not AngleEnum.Grounder };

    /// Only some outs count: the fielder had to reach for the ball, or a run was about to score.
    public static bool IsFinePlay(this IUsableAtBat self) => self.IsCaughtBattingOut() && self.DefensePlayer is not (null or Position.Index.Pitcher)
        && self.BeforeGameSituation?.baseSituation is { } bases && (self.IsBesideFielder() && bases.NumOfPerson > 0
            || bases.IsScoringArea && self.Ballistic is { Area: AreaEnum.Outfield }
            || self.IsLastHalf() && self.IsEndOffense());

    /// The fielder who dealt with the ball, or the outfielder it flew to.
    public static Position.Index? GetDefensePlayerForDirection(this IUsableAtBat self) => self.DefensePlayer ?? self.Ballistic?.Direction switch
    {
        DirectionEnum.Left or DirectionEnum.LeftCenter => Position.Index.Left,
        DirectionEnum.Center => Position.Index.Center,
        DirectionEnum.RightCenter or DirectionEnum.Right => Position.Index.Right,
        _ => null,
    };

    /// The side of the fielder on which the ball is shown. If both are possible, the first call decides for all later ones.
    public static BallPosition GetBallPositionFromDefensePlayerWhenHit(this IUsableAtBat self)
    {
        if (self.BallPositionFromDefensePlayerWhenHit is { } known) return known;
        if (self.Ballistic is not { } ball) return None;
        var fielder = self.GetDefensePlayerForDirection() ?? Position.Index.None;
        var side = BallPositionFromDefensePlayerWhenHitDic.GetValueOrDefault(fielder)?[(int)ball.Direction] ?? None;
        bool grounder = ball.Angle == AngleEnum.Grounder;
        self.BallPositionFromDefensePlayerWhenHit = side = side switch
        {
            RightOnlyGrounderLeft => grounder ? Left : Right,
            LeftOnlyGrounderRight => grounder ? Right : Left,
            LeftOrRight => World.Current.Random.Next(2) == 0 ? Left : Right,
            _ => side,
        };
        return side;
    }

    /// The name of the picture that labels the result, or empty.
    public static string GetResultAbbreviation(this IUsableAtBat self)
    {
        string? fielder = self.DefensePlayer?.ToString();
        string? name = self switch
        {
            _ when self.IsStrikeOut() => "StrikeOut",
            _ when self.IsError() && fielder != null => $"{fielder}_Error",
            _ when self.IsWalk() => "Walk",
            _ when self.IsHomeRun() => $"{SideOf(self.Ballistic!)}_HomeRun",
            _ when self.IsHit() => $"{(fielder == null || IsOverInfield(self.Ballistic!) ? SideOf(self.Ballistic!) : fielder)}_{Bases(self)}",
            _ when self.IsDoublePlay() => "DoublePlay",
            _ when !self.IsCaughtBattingOut() || fielder == null => null,
            _ when self.IsSacrificefly() => $"{fielder}_SacrificeFly",
            _ when self.IsSacrificeBunt() => $"{fielder}_SacrificeBunt",
            _ => $"{fielder}_{Flight(self.Ballistic!)}",
        };
        return name == null ? "" : $"match_batting_result_{name}".ToLowerInvariant();
    }

    static string Bases(IUsableAtBat hit) => hit.IsSingle() ? "Single" : hit.IsDouble() ? "Double" : "Triple";

    static bool IsOverInfield(Ballistic ball) => ball is { Area: AreaEnum.Infield, Angle: not AngleEnum.Grounder };

    static string SideOf(Ballistic ball) => ball.Direction switch
    {
        DirectionEnum.Left or DirectionEnum.LeftCenter => "Left",
        DirectionEnum.Center => "Center",
        _ => "Right",
    };

    /// A fly to an infielder.
    static bool IsPopUp(this IUsableAtBat self) => self.DefensePlayer < Model.Position.Index.Left && Flight(self.Ballistic!) == "Fly";

    static string Flight(Ballistic ball) => ball.Angle switch
    {
        AngleEnum.Grounder => "Grounder",
        AngleEnum.HalfLiner => "Liner",
        _ => "Fly",
    };
}
