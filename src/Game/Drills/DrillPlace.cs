namespace Quorvin;

static class DrillPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("drill", _ => DrillScene.ChangeScene())
    {
        Rank = () => SharedConstants.I.drill.youthRankLimit,
        AskedAtHome = () => Player.User.CanPlayBuddy ? [new DrillsTask()] : [],
    });
}
