namespace Quorvin;

static class ScoutingPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("gacha", path => ScoutTopScene.ChangeScene(new(path.Int(1), path.Word(1) == "ticket" ? path.Int(2) : null)))
        {
            // The home screen of a new club suggests the first ten-card scouting.
            AskedAtHome = () => FromSecondDay.HasCome || Player.Gacha.IsValid() ? [] : [new GachasTask()],
        });
        Places.Add(new("assortment", _ => AssortmentTopScene.ChangeScene()) { IsOpen = () => AssortmentOrderPart.InSchedule });
    }
}
