namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;

/// A status in a match: its number, and the rank that it comes to.
public sealed class StatusSpriteSelector : Component
{
    const float Leap = 0.5f, LeapTime = 0.5f;

    [Layout] readonly Text? status;
    [Layout] readonly RankMark rankImage = null!;
    [Layout] readonly SceneObject? raised, lowered;

    public void SetStatus(int status)
    {
        this.status?.Value = $"{status:N0}";
        SetRankImage(status);
    }

    /// <param name="card">What her card says. An arrow tells where that is another number, or another rank if there is no number.</param>
    public void SetStatus(int status, int card)
    {
        SetStatus(status);
        if (this.status?.Object.Active == true) Compare(status, card);
        else SetRank(status, card);
    }

    /// <param name="card">What her card says. An arrow tells where that is another rank.</param>
    /// <param name="isSame">She was there before: one sees it change.</param>
    public void SetRank(int status, int card, bool isSame = false)
    {
        if (isSame && rankImage.Rank != $"{StatusRanks.Of(status)}") rankImage.Rect.PunchScale(new(0, Leap), LeapTime, swings: 2);
        SetRankImage(status);
        Compare((int)StatusRanks.Of(status), (int)StatusRanks.Of(card));
    }

    // The first match has enough to look at without arrows.
    void Compare(int now, int usual)
    {
        raised?.Active = now > usual && !Sequence.Sequence.IsTutorial;
        lowered?.Active = now < usual && !Sequence.Sequence.IsTutorial;
    }

    public void SetRankImage(int status) => rankImage.Rank = $"{StatusRanks.Of(status)}";
}
