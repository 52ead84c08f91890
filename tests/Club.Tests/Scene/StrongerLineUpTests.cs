namespace Quorvin.Scene;

/// Whoever joins plays nowhere until the line-up is made anew, and the team's menu says so.
public sealed class StrongerLineUpTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_menu_says_how_much_stronger_the_team_could_be_as_long_as_that_is_so()
    {
        var newcomer = Manager.Master.Character.ObjectList.First(card => card is { Rarity: Model.RarityEnum.SSR, groupId: 11501 }).CreateCharacter(40);
        newcomer.id = 999;
        Player.Character.Characters.Add(newcomer);
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>() && Tag != null);
        Assert.Matches(@"\+\d{3,}", Tag!.Find("gain")!.Get<Text>()!.Value);

        Player.Character.Characters.Remove(newcomer);
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(1);
        Assert.Null(Tag);
    }

    SceneObject? Tag => game.Roots.Select(root => root.Find("strongerLineUp")).FirstOrDefault(tag => tag is { ActiveInTree: true });
}
