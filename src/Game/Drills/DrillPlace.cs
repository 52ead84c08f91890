namespace Quorvin;

static class DrillPlace
{
    /// "drill/improve" opens the choice of a field to improve.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("drill", path => DrillScene.ChangeScene(new(path.Word(1) == "improve")))
    {
        Rank = () => SharedConstants.I.drill.youthRankLimit,
        AskedAtHome = () => Player.User.CanPlayBuddy ? [new DrillsTask()] : [],
    });
}
