namespace Quorvin.Match.Data;

/// How a batted ball flew.
public sealed class Ballistic
{
    public enum DirectionEnum { Left, LeftCenter, Center, RightCenter, Right }
    public enum AngleEnum { Grounder, HalfLiner, Liner, Fly }
    public enum AreaEnum { Infield, Outfield }

    public Ballistic(NeoLogic.LuaData.Ballistic lua)
    {
        if (!Enum.TryParse(lua.direction, out DirectionEnum direction)) throw new ArgumentException($"No direction of a ball: {lua.direction}");
        (Direction, Angle, Area) = (direction, AngleOf(lua.angle), AreaOf(lua.area));
    }

    public Ballistic(MatchBallistic record) => (Direction, Angle, Area) = (DirectionOf(record.direction), AngleOf(record.angle), AreaOf(record.area));

    public Ballistic(Ballistic origin) => (Direction, Angle, Area) = (origin.Direction, origin.Angle, origin.Area);

    public DirectionEnum Direction { get; set; }
    public AngleEnum Angle { get; set; }
    public AreaEnum Area { get; set; }

    /// An extra-base hit is always shown as having reached the outfield.
    public void SympathizingByResult(IUsableAtBat atBat)
    {
        if (atBat.IsDouble() || atBat.IsTriple() || atBat.IsHomeRun()) Area = AreaEnum.Outfield;
    }

    static DirectionEnum DirectionOf(int code)
    {
        var codes = LuaHelper.Constant.Direction;
        return code == codes.left ? DirectionEnum.Left
            : code == codes.leftCenter ? DirectionEnum.LeftCenter
            : code == codes.center ? DirectionEnum.Center
            : code == codes.rightCenter ? DirectionEnum.RightCenter
            : DirectionEnum.Right;
    }

    static AngleEnum AngleOf(int code)
    {
        var codes = LuaHelper.Constant.Ballistic;
        return code == codes.grounder ? AngleEnum.Grounder
            : code == codes.halfliner ? AngleEnum.HalfLiner
            : code == codes.liner ? AngleEnum.Liner
            : AngleEnum.Fly;
    }

    static AreaEnum AreaOf(int code) => code == LuaHelper.Constant.Ground.infield ? AreaEnum.Infield : AreaEnum.Outfield;
}
