/*
 * Shows one crest of the list in one of its shapes and hands that shape to the drag trigger, so
 * that what is seen is what gets picked up. Init picks the first shape to show, and the two
 * buttons step through the others; both go through Choose, which updates picture, texts, stars and
 * buttons together. Drag events switch the item between its normal and its dragged look.
 */
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using R3;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// A crest to drag onto the ring. If it has had several shapes, the player can choose one.
public sealed class EmblemSettingListItem : PoolItem<List<Model.Master.Emblem>>
{
    [Layout] readonly EmblemThumbnail thumbnail = null!;
    [Layout] readonly Text skillTitleText = null!, skillDetailText = null!;
    [Layout] readonly SceneObject settingStateObj = null!, draggedObj = null!;
    [Layout] readonly Button prevRankButton = null!, postRankButton = null!;
    [Layout] readonly Marks starRankView = null!;
    [Layout] readonly EmblemPieceDragTrigger pieceDragTrigger = null!;

    /// <summary>
    /// Clamped, so stepping past either end stays there. The data must hold at least one shape, as
    /// Math.Clamp throws if the maximum is below 0.
    /// </summary>
    public int CurrentEmblemIdx { get; private set => field = Math.Clamp(value, 0, ItemData.Count - 1); }

    protected override void OnCreated()
    {
        prevRankButton.OnOneClick(() => Choose(CurrentEmblemIdx - 1));
        postRankButton.OnOneClick(() => Choose(CurrentEmblemIdx + 1));
        // A drag of another crest passes null and so resets this item. Drags from the ring leave
        // the list as it is.
        Own(EmblemPieceDragEventHandler.OnStartDrag.Where(arg => !arg.FromOrderView)
            .Subscribe(arg => ShowDragged(arg.Emblem.groupId == ItemData[0].groupId ? arg : null)));
        Own(EmblemPieceDragEventHandler.OnEndDrag.Subscribe(_ => ShowDragged(null)));
    }

    public override void Init(List<Model.Master.Emblem> data)
    {
        base.Init(data);
        // The last entry's rank sets the number of stars, and the chosen entry's rank how many of
        // them count.
        starRankView.Count = data[^1].rank;
        var placed = this.Draft.EmblemOrder.Emblems.Find(emblem => emblem.groupId == data[0].groupId);
        settingStateObj.Active = placed != null;
        // A crest that isn't placed shows its last shape. If the placed shape isn't found,
        // FindIndex gives -1, which is clamped to the first.
        Choose(placed == null ? data.Count - 1 : data.FindIndex(emblem => emblem.shape == placed.EmblemMaster?.shape));
    }

    void Choose(int index)
    {
        CurrentEmblemIdx = index;
        var emblem = pieceDragTrigger.Emblem = ItemData[CurrentEmblemIdx];
        (skillTitleText.Value, skillDetailText.Value) = (emblem.title, emblem.Skill?.description ?? "");
        thumbnail.Set(emblem);
        starRankView.Value = emblem.rank;
        (prevRankButton.Object.Active, postRankButton.Object.Active) = (CurrentEmblemIdx > 0, CurrentEmblemIdx < ItemData.Count - 1);
    }

    /// <summary>
    /// The icon is hidden during a drag, but stays when the crest was picked up with a click,
    /// because a second click here puts it back.
    /// </summary>
    void ShowDragged(EmblemPieceDragEventHandler.DragEventArg? dragged) =>
        (draggedObj.Active, thumbnail.Icon.Active) = (dragged != null, dragged is null or { ByClick: true });
}
