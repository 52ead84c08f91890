/*
 * Copies one thumbnail for each given crest; the close button and the back event both close with
 * true, so the caller gets the same result either way.
 */
using Quorvin.Scene.OrderFormation.UI.Emblem;

namespace Quorvin.Dialog;

/// Shows the crests that the school has just received.
public sealed class EmblemAcquisitionDialog : DialogBase<EmblemAcquisitionDialog, IEnumerable<Model.Master.Emblem>, bool>
{
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly SceneObject emblemThumbnailOrigin = null!, emblemThumbnailRoot = null!;

    public override void Load() => closeButton.OnOneClick(() => Close(true));

    protected override void OnBackEvent() => Close(true);

    public override void Show(IEnumerable<Model.Master.Emblem> emblems)
    {
        foreach (var emblem in emblems) emblemThumbnailOrigin.Copy<EmblemThumbnail>(emblemThumbnailRoot).Set(emblem);
    }
}
