/*
 * Adds the skip controls to the stage's detail dialog and refreshes the cached chapter before the
 * player leaves. Load connects the controller's callbacks, and Show passes each argument on to it.
 * CloseButtonAction closes at once while nothing was skipped; otherwise it runs Leave, which
 * requests the data first.
 */
using System.Collections;

namespace Quorvin.Scene.Stair;

/// The panel for a game that was won before and can be skipped. After skipping, closing it in any way loads the changed data.
public sealed class StairStageDetailOverlaySkipDialog : StairStageDetailOverlayDialog
{
    bool leaving;

    [Layout] readonly StairStageSkipController skipController = null!;

    public override void Load()
    {
        base.Load();
        skipController.OnExhausted = () => CloseButtonAction(null);
        skipController.OnStartableChanged = startButton.SetButtonInteractable;
    }

    public override void Show(Argument argument)
    {
        base.Show(argument);
        leaving = false;
        skipController.Show(argument);
    }

    protected override void CloseButtonAction(Result? result)
    {
        // While a reload is running, further attempts to close are ignored, so there is one
        // request at a time.
        if (!skipController.Dirty) base.CloseButtonAction(result);
        else if (!leaving) Run(Leave(result));
    }

    IEnumerator Leave(Result? result)
    {
        leaving = true;
        var way = CurrentArgument.StairSceneArgument!;
        var detail = new StairChapterDetailTask(way.ChapterId!.Value);
        var request = new TaskListInfo(new CharactersTask(), new CharacterMaterialsTask(), new CharacterProfilesTask(), new ItemsTask(), detail);
        yield return NetworkManager.I.RequestParallelAsync(request);
        // After a failure the dialog stays open and the flag is cleared, so closing it again
        // repeats the request.
        leaving = request.Success;
        if (!leaving) yield break;
        way.apiCache!.chapterDetailCaches[detail.ChapterId] = detail.ChapterDetail!;
        // No result, as from OnExhausted, leads back to the map.
        if (result != null) base.CloseButtonAction(result);
        else ReturnToMap();
    }
}
