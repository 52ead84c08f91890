namespace Quorvin;

static class DrillPlace
{
    /// "drill/improve" opens the choice of a field to improve, "drill/7" assigns that girl to one.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("drill", path => DrillScene.ChangeScene(new(path.Word(1) == "improve", (ulong?)path.Int(1) ?? 0)))
    {
        Rank = () => SharedConstants.I.drill.youthRankLimit,
        AskedAtHome = () => Player.User.CanPlayBuddy ? [new DrillsTask()] : [],
    });
}
