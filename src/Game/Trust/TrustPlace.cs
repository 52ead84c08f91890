namespace Quorvin;

static class TrustPlace
{
    /// "trust/5" leads to a girl's board.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("trust", path =>
    {
        if (path.Girl() is { } id) CharacterTrustDetailScene.ChangeScene(new(id));
        else CharacterTrustScene.ChangeScene();
    }));
}
