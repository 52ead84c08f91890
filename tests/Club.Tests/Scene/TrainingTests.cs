using Quorvin.Model;

namespace Quorvin.Scene;

public sealed class TrainingTests
{
    [Fact]
    public void Look()
    {
        using var game = TestGame.Ready();
        var girl = Player.Character.Characters.First(card => card.characterId == 1020010);
        CharacterTrainingScene.ChangeScene(girl.id);
        game.Until(() => game.Shows<CharacterTrainingScene>());
        game.Host.Seconds(1);
        game.Host.SavePicture("/tmp/tr/t1.png");
    }
}
