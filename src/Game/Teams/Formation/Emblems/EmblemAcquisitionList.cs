namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The next rank of each crest.
public sealed class EmblemAcquisitionList : PooledList<Model.Master.Emblem>
{
    /// Receives the crest and the girls whose skills have earned it.
    public Action<Model.Master.Emblem, List<int>>? OnClickReceiveButton { get; set; }

    protected override void InitItem(PoolItem<Model.Master.Emblem> item, Model.Master.Emblem data)
    {
        ((EmblemAcquisitionListItem)item).OnClickReceiveButton = OnClickReceiveButton;
        base.InitItem(item, data);
    }
}
