namespace Quorvin;

static class ScoutingPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("gacha", path => ScoutTopScene.ChangeScene(new(path.Int(1)))));
        Places.Add(new("assortment", _ => AssortmentTopScene.ChangeScene()) { IsOpen = () => AssortmentOrderPart.InSchedule });
    }
}
