namespace Quorvin.Scene.OrderFormation.UI;

/// The crests on the team's board.
public sealed class EmblemSkillPreview : ReleasedSkillPreview
{
    [Layout] readonly List<Image> thumbnails = [];

    protected override bool IsReleasedNow => Player.User.IsEmblemReleased;
    protected override int RankLimit => SharedConstants.I.emblem.teamSkillRankLimit;

    public void Show(List<Model.Emblem> emblems)
    {
        Show(emblems.Count);
        foreach (var (i, thumbnail) in thumbnails.Index())
        {
            thumbnail.Object.Active = i < emblems.Count;
            if (i < emblems.Count) thumbnail.Picture = Crests.OfEmblem(emblems[i].groupId);
        }
    }
}
