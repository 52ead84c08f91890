/*
 * Searches for the best promise over several frames after creation, then shows a button that leads
 * to that girl's training. The button stays hidden for newcomers and when nothing is found.
 */
using System.Collections;

namespace Quorvin.Scene.OrderFormation.UI;

/// Names the girl whose training would help the line-up most, and leads to it.
public sealed class NextToRaise : Component
{
    [Layout] readonly Button raiseButton = null!;

    protected override void OnCreated()
    {
        raiseButton.Object.Active = false;
        if (!Player.Mypage.IsNewcomer) Run(Find());
    }

    IEnumerator Find()
    {
        RaisingPromise? best = null;
        foreach (var promise in RaisingPromise.Find())
        {
            // Ties keep the promise found first.
            if (promise != null && (best == null || promise.Gain > best.Gain)) best = promise;
            yield return null;
        }
        if (best == null) yield break;
        raiseButton.Object.Find<Text>("label").Value = Localize.I.Format("LineUpRaise", Player.Team.NameOf(best.Girl, best.Girl.ProfileMaster?.CardName));
        raiseButton.Get<Hint>()!.Words = best.Words;
        // Leaving through the scene lets it ask about unsaved changes first.
        raiseButton.OnOneClick(() => SceneManager.I.CurrentScene!.Leave(() => CharacterTrainingScene.ChangeScene(best.Girl.id)));
        raiseButton.Object.Active = true;
    }
}
