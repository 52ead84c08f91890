namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;

/// A status in a match: its number, and the rank that it comes to.
public sealed class StatusSpriteSelector : Component
{
    public enum StatusRank { G, F, E, D, C, B, A, S, S1, S2, Ss, Ss1, Ss2, Sss, Sss1, Sss2 }

    /// Where each rank begins, from F.
    static readonly int[] Borders = [945, 1986, 3012, 4006, 4944, 5980, 6933, 7986, 9164, 9944, 10499, 11088, 11553, 12041, 12380];

    [Layout] readonly Text? status;
    [Layout] readonly RankMark rankImage = null!;
    [Layout] readonly SceneObject? raised, lowered;

    public void SetStatus(int status)
    {
        this.status?.Value = $"{status:N0}";
        SetRankImage(status);
    }

    /// <param name="own">What she is worth without skills and orders.</param>
    public void SetStatus(int status, int own)
    {
        SetStatus(status);
        raised?.Active = status > own;
        lowered?.Active = status < own;
    }

    public void SetRankImage(int status) => rankImage.Rank = $"{StatusToRank(status)}";

    public static StatusRank StatusToRank(int status) => (StatusRank)Borders.Count(border => status >= border);
}
