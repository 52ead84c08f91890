using Quorvin.Scene.CharacterList;

namespace Quorvin;

static class CardPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("team", _ => CharacterMenuScene.ChangeScene())
        {
            AskedAtHome = () => [new WarehousesSpecifyTask(Player.CharacterProfiles.GetWarehouseSupporters())],
        });
        Places.Add(new("members", _ => CharacterListScene.ChangeScene(CharacterListViewMode.Default, 0, SceneOption.None)));
        Places.Add(new("reserve", _ => WarehousesTopScene.ChangeScene()));
        foreach (string training in (string[])["levelup", "awakening", "nurture"])
            Places.Add(new(training, _ => CharacterListScene.ChangeScene(CharacterListViewMode.Default, 0, SceneOption.ForceClearHistory)));
    }
}
