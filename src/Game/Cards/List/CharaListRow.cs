using System.Numerics;

namespace Quorvin.GUI;

/// One row of cards of a <see cref="CharaListGrid{TCell}"/>, which moves and fills it again while the player scrolls.
public abstract class CharaListRow<TCell> : Component where TCell : CharacterListCell
{
    /// The layout of one card.
    [Layout] readonly SceneObject itemSource = null!;

    public event Action<TCell>? OnNodeButtonClicked, OnNodeButtonLongTapped, OnInitActionInNodeSet, SetCharacterInfo;

    /// A card looks different, so all blinking marks have to restart together.
    public event Action? OnSyncRequest;

    public TCell[] Thumbnails { get; private set; } = [];

    Grid Grid => Get<Grid>()!;

    protected override void OnCreated()
    {
        Center();
        Thumbnails = [.. Enumerable.Range(0, GetItemCount()).Select(CreateCell)];
    }

    void Center()
    {
        float unit = Grid.Cell.X + Grid.Gap.X;
        Grid.Padding = Grid.Padding with { Left = Grid.Padding.Left + (int)(Rect.Width % unit) / 2 };
    }

    /// The number of cards in a row.
    public int GetItemCount()
    {
        var (cell, gap) = (Grid.Cell.X, Grid.Gap.X);
        float room = Math.Abs(Rect.Width) - Grid.Padding.Both(Axis.X);
        int whole = (int)MathF.Floor(room / (cell + gap));
        return room - whole * (cell + gap) > cell ? whole + 1 : whole;
    }

    TCell CreateCell(int index)
    {
        var cell = itemSource.Copy<TCell>(Object);
        cell.Object.Name = $"{index}";
        cell.GetButton().OnOneClick(() => OnNodeButtonClicked?.Invoke(cell));
        cell.GetButton().OnLongPress(() => OnNodeButtonLongTapped?.Invoke(cell));
        cell.OnChangeAppearance = () => OnSyncRequest?.Invoke();
        cell.Object.Active = false;
        return cell;
    }

    public void HideAll()
    {
        foreach (var cell in Thumbnails) cell.Object.Active = false;
    }

    /// Fills the row when the list opens.
    public void Show(List<CharacterListElement> statuses)
    {
        for (int i = 0; i < Thumbnails.Length; i++)
            if (Fill(i, statuses)) OnInitActionInNodeSet?.Invoke(Thumbnails[i]);
    }

    /// Fills the row while the player scrolls.
    public void Refill(List<CharacterListElement> statuses)
    {
        for (int i = 0; i < Thumbnails.Length; i++)
            if (Fill(i, statuses)) Settle(Thumbnails[i]);
        SyncNodeAnimations();
    }

    // Only cards that are visible when the list opens pop up. Cards that appear by scrolling don't.
    static void Settle(TCell cell)
    {
        cell.Object.KillTweens();
        cell.Rect.Scale = Vector2.One;
    }

    // Hides the card if the row has none for it.
    bool Fill(int index, List<CharacterListElement> statuses)
    {
        var cell = Thumbnails[index];
        cell.Object.Active = index < statuses.Count;
        if (index >= statuses.Count) return false;
        cell.SetCharacter(statuses[index]);
        SetCharacterInfo?.Invoke(cell);
        return true;
    }

    public void ClearTargetObjects()
    {
        foreach (var cell in Thumbnails)
        {
            cell.SetSelectedDeleteTarget();
            cell.SetSelectedReplaceOrderTarget();
        }
    }

    public void SetLocalTransForm(float offsetY) => Rect.Position += new Vector2(0, offsetY);

    /// Cells that don't blink ignore this.
    public void SyncNodeAnimations()
    {
        foreach (var cell in Thumbnails) cell.SyncAnimation();
    }
}
