/*
 * Feeds a pooled scroll list from an array of lines and shows the player's own rank and score
 * apart from it. SetData stores the array before it sets the count, since the OnShow handler
 * registered in OnCreated reads it by index to fill a line.
 */
using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

/// The lines of a board, with the player's own place above them.
public sealed class RankingBoardView : Component
{
    [Layout] readonly Text rankNumber = null!, rankingScoreText = null!;
    [Layout] readonly ScrollListPool scrollList = null!;
    [Layout] readonly SceneObject noRankingIndicationObject = null!;

    RankingBoardItem.Data[] itemDatas = [];

    protected override void OnCreated()
    {
        noRankingIndicationObject.Active = false;
        scrollList.OnShow += (index, item) => item.Get<RankingBoardItem>()!.SetData(itemDatas[index]);
    }

    /// Scrolls to the player's own line, if there is one.
    public void SetData(RankingBoardItem.Data[] lines)
    {
        itemDatas = lines;
        noRankingIndicationObject.Active = lines.Length == 0;
        scrollList.SetItemCount(lines.Length);
        // Index 0 is the first line and -1 means no own line, so in both cases the position stays
        // as it is.
        if (Array.FindIndex(lines, line => line.IsOwn) is > 0 and var own) scrollList.Get<ScrollView>()!.Content!.Position = scrollList.GetItemPosition(own);
    }

    public void SetSelfData(int selfRank, int selfScore)
    {
        rankNumber.Value = RankingCommon.GetStringOfValueOrConvertHyphen(selfRank, selfRank);
        rankingScoreText.Value = RankingCommon.GetStringOfValueOrConvertHyphen(selfScore, selfScore);
    }
}
