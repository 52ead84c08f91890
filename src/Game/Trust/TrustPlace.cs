namespace Quorvin;

static class TrustPlace
{
    /// "trust/5" leads to a girl's board, "trust/all" to what can be done for everybody at once.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("trust", path =>
    {
        if (path.Girl() is { } id) CharacterTrustDetailScene.ChangeScene(new(id));
        else CharacterTrustScene.ChangeScene(new() { deepens = path.Word(1) == "all" });
    }));
}
