namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The picture of a crest. If there is room, also its shape or rank.
public sealed class EmblemThumbnail : Component
{
    [Layout] readonly Image iconSetter = null!;
    [Layout] readonly EmblemShapeIcon? shapeSetter;
    [Layout] readonly Marks? rankSetter;

    public SceneObject Icon => iconSetter.Object;

    public void Set(Model.Master.Emblem emblem)
    {
        iconSetter.Picture = Crests.OfEmblem(emblem.groupId);
        shapeSetter?.Shape = emblem.ShapeBinary;
        rankSetter?.Value = rankSetter.Count = emblem.rank;
    }
}
