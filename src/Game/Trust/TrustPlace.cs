using Quorvin.Scene;

namespace Quorvin;

static class TrustPlace
{
    /// "trust/5" leads to a girl's board. Nobody is lost behind a wrong number.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("trust", path =>
    {
        if (path.Int(1) is { } id && Master.CharacterProfile.Get(id)?.IsPlayableByCategory() == true) CharacterTrustDetailScene.ChangeScene(new(id));
        else CharacterTrustScene.ChangeScene();
    }));
}
