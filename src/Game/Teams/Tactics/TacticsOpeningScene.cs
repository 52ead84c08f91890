/*
 * Loads the player's tactics, shows the board and carries out the unlocking that the board asks
 * for. SceneStart connects the board to RequestUnlockTactic and then runs RequestTactics, which
 * fetches the data before the tree is built. An unlock runs as one coroutine: request, mark as
 * new, animation, note, and then the callback. While the animation object exists, the back key
 * does nothing.
 */
using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.TacticsTree;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The board on which the player unlocks tactics.
[TipsTag("common")]
[SceneManifest("TacticsOpening", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TacticsOpeningScene : SceneBase<TacticsOpeningScene, TacticsOpeningScene.Argument>
{
    public sealed class Argument;

    const string UnlockAnimationPrefabPath = "Prefabs/TacticsTree/Pre_TacticsOpening_Senjutu", ProperTactic = "Tactic", Explanation = "tacticsTree1";
    /// <summary>
    /// In seconds. The wait for the animation ends after this even if its finish event never comes.
    /// </summary>
    const float LongestAnimation = 5;

    /// <summary>
    /// Set only while the unlock animation is on the screen; SceneBackKeyDelegate reads it.
    /// </summary>
    SceneObject? unlockAnimationInstance;

    [Layout] readonly SceneObject objectUnlockAnimationBase = null!;
    [Layout] readonly TacticsTreeView treeView = null!;

    protected override void SceneStart(Argument? argument)
    {
        // Connected before the coroutine that builds the tree, so the board has its handler when
        // it appears.
        treeView.RequestUnlockTactic = RequestUnlockTactic;
        Run(RequestTactics());
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToTacticsUnlock);
    }

    IEnumerator RequestTactics()
    {
        // The loading screen stays until the tree is built, and leaving the block after a failed
        // request closes it as well.
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.OpaqueWithTips))
        {
            var request = new TaskListInfo(new TacticsTask());
            yield return NetworkManager.I.RequestSerialAsync(request);
            if (!request.Success) yield break;
            yield return treeView.Init();
        }
        yield return Wait.Seconds(TacticsTreeView.ScrollTime);      // the announcer leaves room for the suggested tactic
        ExplainOnce();
    }

    /// The player has used some tactics before. A press beside the text also triggers what it hits, such as the back button.
    static void ExplainOnce()
    {
        // The explanation opens once: after it has opened, it is marked as told, and later visits
        // return here.
        if (TutorialData.IsTold(Explanation)) return;
        TutorialCommentaryDialog.Open([CommentaryData.Words(Explanation, position: CommentaryPosition.Corner)]);
        TutorialData.SetTold(Explanation);
    }

    public void RequestUnlockTactic(int nodeId, Action onComplete) => Run(RequestUnlockTacticCoroutine(nodeId, onComplete));

    IEnumerator RequestUnlockTacticCoroutine(int nodeId, Action onComplete)
    {
        var request = new TaskListInfo(new TacticsUnlockTask(nodeId)) { OnError = NetworkManager.TellRefusal };
        yield return NetworkManager.I.RequestSerialAsync(request);
        // After a failed request nothing below happens, so onComplete runs only for a successful
        // unlock.
        if (!request.Success) yield break;
        if (Master.TacticNode.GetByNodeId(nodeId) is { } node) NewTactics.Set(node.tacticId, isNew: true);
        yield return PlayUnlockAnimation(nodeId);
        TellOf(nodeId);
        onComplete();
    }

    IEnumerator PlayUnlockAnimation(int nodeId)
    {
        // Without the prefab only the animation is skipped; the caller still shows the note and
        // calls onComplete.
        if (ResourceManager.I.LoadObject<SceneObject>(UnlockAnimationPrefabPath) is not { } template) yield break;
        bool playing = true;
        unlockAnimationInstance = template.Copy(objectUnlockAnimationBase);
        if (TacticsCommon.GetTacticsDataBase() is { } database && Master.TacticNode.GetByNodeId(nodeId) is { } node)
            unlockAnimationInstance.Get<UnlockedTactic>()?.Show(database, node);
        // Without a finish event nothing could end the wait early, so playing is cleared at once
        // and the object is destroyed without waiting a frame.
        if (unlockAnimationInstance.InChildren<TacticUnlockAnimationFinishEvent>() is { } end) end.OnFinish += () => playing = false;
        else playing = false;
        for (double latest = World.Time + LongestAnimation; playing && World.Time < latest;) yield return null;
        unlockAnimationInstance.Destroy();
        unlockAnimationInstance = null;
    }

    // The note needs no confirmation, because players often unlock several tactics in a row.
    static void TellOf(int nodeId)
    {
        var node = Master.TacticNode.GetByNodeId(nodeId);
        var tactic = node == null ? null : Master.Tactic.Get(node.tacticId);
        if (tactic == null)
        {
            Log.Error(node == null ? "No table knows this node of the orders" : "No table knows this order");
            return;
        }
        // The star needs both a level other than 0 and a node of the type Tactic; otherwise the
        // title stands alone.
        string label = tactic.level != 0 && node!.type == ProperTactic ? $"{tactic.title} ★{tactic.level}" : tactic.title;
        string words = Localize.I.Format("TacticsUnlockResultDescription", label);
        // When several nodes carry the same tactic, the note gets a second sentence.
        if (Master.TacticNode.GetByTacticId(tactic.id).Count > 1) words += $" {Localize.I.Get("TacticsUnlockResultDescriptionLink")}";
        PassingNote.Show(words);
    }

    /// The player may have received pages from the present box.
    public override void Unmask()
    {
        base.Unmask();
        treeView.Refresh();
    }

    public override void SceneBackKeyDelegate()
    {
        // Ignored during the animation, so the scene isn't left by this key before the note and
        // onComplete have had their turn.
        if (unlockAnimationInstance == null) base.SceneBackKeyDelegate();
    }
}
