/*
 * Passes the number of crests to the base class, which settles the button, the lock and the empty
 * text, then fills the thumbnails by crest group; TeamRank has to be set before Show.
 */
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
        thumbnails.Fill(emblems, (thumbnail, emblem) => thumbnail.Picture = Crests.OfEmblem(emblem.groupId));
    }
}
