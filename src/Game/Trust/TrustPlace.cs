namespace Quorvin;

static class TrustPlace
{
    /// "trust/5" opens a girl's board, "trust/all" the dialog that raises the trust of all girls.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("trust", path =>
    {
        if (path.Girl() is { } id) CharacterTrustDetailScene.ChangeScene(new(id));
        else CharacterTrustScene.ChangeScene(new() { deepens = path.Word(1) == "all" });
    }));
}
