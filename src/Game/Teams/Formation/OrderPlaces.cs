namespace Quorvin;

static class OrderPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("order", _ => OrderFormationScene.ChangeScene()));
}
