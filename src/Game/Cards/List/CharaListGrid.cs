using System.Collections;

namespace Quorvin.GUI;

/// A list of any number of cards, in rows. A few row objects do: the one that leaves at one end comes in at the other.
public abstract class CharaListGrid<TCell> : Component where TCell : CharacterListCell
{
    readonly LinkedList<CharaListRow<TCell>> nodeList = [];        // from the top down
    readonly Dictionary<int, List<CharacterListElement>> rowCharacters = [];
    readonly List<CharacterListElement> alreadyCreatedElements = [];
    float[] nodeInitPositionY = [];
    int currentDisplayKey;          // the row that the first of them shows
    float prevMoveValue;            // where the content was when a row last changed its end; downwards is negative
    float scrollHeight;
    ulong scrollToCharacterId;
    bool hasToSync;
    Sequence? loading;

    [Layout] readonly List<CharaListRow<TCell>> rowViews = [];
    [Layout] readonly float scrollOffset, offset;

    /// Cards in a row; 0 for as many as fit.
    [Layout] int rowContentsCount;

    public Action<TCell>? OnNodeButtonClicked { get; set; }
    public Action<TCell>? OnNodeButtonLongTapped { get; set; }

    /// For each card that the list begins with, not for those that scrolling brings.
    public Action<TCell>? OnInitActionInNodeSet { get; set; }

    /// Once for each list, when its elements are there and before a card is shown.
    public Action? OnInitActionJustAfterCharaSet { get; set; }

    /// Whenever a card object shows somebody else.
    public Action<TCell>? SetCharacterInfo { get; set; }

    /// The card that the next list scrolls to; 0 for none.
    public ulong ScrollToCharacterId { set => scrollToCharacterId = value; }

    public bool IsReady { get; private set; }

    /// How far down the list has been scrolled.
    public float Place
    {
        get => Content.Position.Y;
        set => Content.Position = Content.Position with { Y = value };
    }

    ScrollView ScrollView => field ??= Get<ScrollView>()!;
    Rect Content => ScrollView.Content!;
    float RowHeight => rowViews[0].Rect.Height;

    protected override void OnCreated()
    {
        nodeInitPositionY = [.. rowViews.Select(row => row.Rect.Position.Y)];
        foreach (var row in rowViews)
        {
            row.OnNodeButtonClicked += cell => OnNodeButtonClicked?.Invoke(cell);
            row.OnNodeButtonLongTapped += cell => OnNodeButtonLongTapped?.Invoke(cell);
            row.OnInitActionInNodeSet += cell => OnInitActionInNodeSet?.Invoke(cell);
            row.SetCharacterInfo += cell => SetCharacterInfo?.Invoke(cell);
            row.OnSyncRequest += SyncNodeAnimations;
        }
        // Drags that begin between the cards scroll, too.
        if (Content.Object.Get<Visual>() == null) Content.Object.Add<RaycastBlocker>();
    }

    /// Call <see cref="Clear"/> before. A null in the list becomes the button that removes the present girl.
    protected void Show(List<Character?> charas) => loading = Run(Load(charas));

    IEnumerator Load(List<Character?> charas)
    {
        IsReady = false;
        using var cover = ModalScreenManager.I.GetLoadingHandler();
        cover.Show(LoadingScreen.ScreenType.Transparent);
        if (rowContentsCount == 0) rowContentsCount = rowViews[0].GetItemCount();
        InitCharacterListState(charas);
        SetScrollRange();
        yield return null;

        foreach (var (row, y) in rowViews.Zip(nodeInitPositionY))
        {
            row.HideAll();
            row.Rect.Position = row.Rect.Position with { Y = y };
            nodeList.AddLast(row);
        }
        int first = BringIntoSight();
        int key = first;
        foreach (var row in nodeList)
            if (rowCharacters.TryGetValue(key, out var statuses))
            {
                row.Show(statuses);
                key++;
            }
        if (first > 0) ScrollToUp();
        SyncNodeAnimations();
        IsReady = true;
    }

    void InitCharacterListState(List<Character?> charas)
    {
        rowCharacters.Clear();
        foreach (var row in charas.Select(ElementOf).Chunk(rowContentsCount)) rowCharacters[rowCharacters.Count] = [.. row];
        OnInitActionJustAfterCharaSet?.Invoke();
    }

    // The same card keeps its marks from one list to the next.
    CharacterListElement ElementOf(Character? chara)
    {
        if (alreadyCreatedElements.Find(known => ReferenceEquals(known.Chara, chara)) is { } element) return element;
        alreadyCreatedElements.Add(element = new() { Chara = chara, IsBenchSetOffFlag = chara == null });
        return element;
    }

    void SetScrollRange()
    {
        scrollHeight = scrollOffset + RowHeight * rowCharacters.Count;
        Content.Height = scrollHeight + offset;
    }

    /// Returns the first row to show.
    int BringIntoSight()
    {
        if (scrollToCharacterId == 0) return 0;
        int target = rowCharacters.FirstOrDefault(row => row.Value.Exists(element => element.Chara?.id == scrollToCharacterId)).Key;
        for (int i = 0; i < target; i++) MoveFirstToEnd();
        if (target == 0) return 0;
        Content.Position = Content.Position with { Y = target * RowHeight };
        prevMoveValue = -target * RowHeight;
        return target;
    }

    // After the scroll view beside it, which moves the content in the same hook.
    protected override void OnLateFrame()
    {
        Follow();
        if (!hasToSync) return;
        hasToSync = false;
        foreach (var row in nodeList) row.SyncNodeAnimations();
    }

    void Follow()
    {
        if (nodeList.Count == 0) return;
        float way = RowHeight * rowViews.Count;
        while (-Content.Position.Y - prevMoveValue <= -2 * RowHeight && nodeList.First!.Value.Rect.Position.Y - way > RowHeight - scrollHeight) ScrollToDown();
        // Half a row early, so that nobody sees how the row above is filled.
        while (-Content.Position.Y - prevMoveValue >= -RowHeight / 2 && nodeList.Last!.Value.Rect.Position.Y + way < 1) ScrollToUp();
    }

    void ScrollToDown()
    {
        prevMoveValue -= RowHeight;
        Refill(MoveFirstToEnd(), currentDisplayKey + rowViews.Count - 1);
    }

    CharaListRow<TCell> MoveFirstToEnd()
    {
        var row = nodeList.First!.Value;
        nodeList.RemoveFirst();
        nodeList.AddLast(row);
        row.SetLocalTransForm(-RowHeight * rowViews.Count);
        currentDisplayKey++;
        return row;
    }

    void ScrollToUp()
    {
        prevMoveValue += RowHeight;
        var row = nodeList.Last!.Value;
        nodeList.RemoveLast();
        nodeList.AddFirst(row);
        row.SetLocalTransForm(RowHeight * rowViews.Count);
        Refill(row, --currentDisplayKey);
    }

    void Refill(CharaListRow<TCell> row, int key)
    {
        if (rowCharacters.TryGetValue(key, out var statuses)) row.Refill(statuses);
    }

    /// Empties the view. The marks that the cards bear are kept.
    public void Clear()
    {
        loading?.Stop();
        ScrollView.StopMovement();
        ScrollView.NormalizedPosition = ScrollView.NormalizedPosition with { Y = 1 };
        (currentDisplayKey, prevMoveValue) = (0, 0);
        nodeList.Clear();
        rowCharacters.Clear();
        foreach (var row in rowViews) row.HideAll();
        Picture.Tidy();
    }

    /// Shows the marks of all cards as their elements bear them.
    public void ClearAllTargetObject()
    {
        foreach (var row in rowViews) row.ClearTargetObjects();
        if (Object.ActiveInTree) SyncNodeAnimations();
    }

    /// At the end of the frame, so that all that blinks does it together.
    public void SyncNodeAnimations() => hasToSync = true;

    public List<CharacterListElement> GetCharacterElements() => [.. rowCharacters.Values.SelectMany(row => row)];
    public List<Character?> GetCharacters() => GetCharacterElements().ConvertAll(element => element.Chara);
    public CharacterListElement? FindCharacterListStatus(ulong charaId) => GetCharacterElements().Find(element => element.Chara?.id == charaId);
    public List<TCell> GetAllCharacterListItems() => [.. rowViews.SelectMany(row => row.Thumbnails)];
    public int GetCharacterCount() => rowCharacters.Values.Sum(row => row.Count);
}
