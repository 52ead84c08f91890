using System.Collections;

namespace Quorvin.Scene.OrderFormation.UI;

/// Names the girl whose training would help the line-up most, and leads to it.
public sealed class NextToRaise : Component
{
    [Layout] readonly Button door = null!;

    protected override void OnCreated()
    {
        door.Object.Active = false;
        if (!Player.Mypage.IsNewcomer) Run(Find());
    }

    IEnumerator Find()
    {
        RaisingPromise? best = null;
        foreach (var promise in RaisingPromise.Find())
        {
            if (promise != null && (best == null || promise.IsReady && !best.IsReady)) best = promise;
            yield return null;
        }
        if (best == null) yield break;
        door.Object.Find<Text>("label").Value = Localize.I.Format("LineUpRaise", Player.Team.NameOf(best.Girl, best.Girl.ProfileMaster?.CardName));
        door.Get<Hint>()!.Words = best.Words;
        door.OnOneClick(() => SceneManager.I.CurrentScene!.Leave(() => CharacterTrainingScene.ChangeScene(best.Girl.id)));
        door.Object.Active = true;
    }
}
