namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;

/// An ability during the match: its value and its rank.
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

    /// <param name="card">The value on her card. An arrow marks a different value, or a different rank if no value is
    /// shown.</param>
    public void SetStatus(int status, int card)
    {
        if (Sequence.Sequence.IsTutorial) status = card;
        SetStatus(status);
        if (this.status?.Object.Active == true) Compare(status, card);
        else SetRank(status, card);
    }

    /// <param name="card">The value on her card. An arrow marks a different rank.</param>
    /// <param name="isSame">The same player as before, so that the change is animated.</param>
    public void SetRank(int status, int card, bool isSame = false)
    {
        if (Sequence.Sequence.IsTutorial) status = card;        // nothing there explains a difference
        if (isSame && rankImage.Rank != $"{StatusRanks.Of(status)}") rankImage.Rect.PunchScale(new(0, Leap), LeapTime, swings: 2);
        SetRankImage(status);
        Compare((int)StatusRanks.Of(status), (int)StatusRanks.Of(card));
    }

    void Compare(int now, int usual)
    {
        raised?.Active = now > usual;
        lowered?.Active = now < usual;
    }

    public void SetRankImage(int status) => rankImage.Rank = $"{StatusRanks.Of(status)}";
}
