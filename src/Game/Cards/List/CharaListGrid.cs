using System.Collections;

namespace Quorvin.GUI;

/// A list of any number of cards, in rows. It reuses a few row objects: a row that scrolls out at one end reappears at the other.
public abstract class CharaListGrid<TCell> : Component where TCell : CharacterListCell
{
    readonly LinkedList<CharaListRow<TCell>> nodeList = [];        // from the top down
    readonly Dictionary<int, List<CharacterListElement>> rowCharacters = [];
    readonly List<CharacterListElement> alreadyCreatedElements = [];
    float[] nodeInitPositionY = [];
    int currentDisplayKey;          // index of the topmost row
    float prevMoveValue;            // scroll position when a row was last moved to the other end; negative downwards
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

    /// Runs for each card that the list shows at first, not for those that appear by scrolling.
    public Action<TCell>? OnInitActionInNodeSet { get; set; }

    /// Runs once per list, after its elements are created and before a card is shown.
    public Action? OnInitActionJustAfterCharaSet { get; set; }

    /// Runs whenever a cell shows another card.
    public Action<TCell>? SetCharacterInfo { get; set; }

    /// The card to which the next list scrolls; 0 for none.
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
        // Lets the player scroll by dragging between the cards, too.
        if (Content.Object.Get<Visual>() == null) Content.Object.Add<RaycastBlocker>();
    }

    /// Call <see cref="Clear"/> first. A null in the list becomes the button that removes the current girl.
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

    // A card keeps its marks in the next list.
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

    /// Scrolls to the chosen card and returns the first row to show.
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

    // Runs after the scroll view, which moves the content in the same hook.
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
        // Rows move half a row early, so that the player doesn't see them being filled.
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

    /// Empties the view. The marks of the cards are kept.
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

    /// Redraws the marks of all cards.
    public void ClearAllTargetObject()
    {
        foreach (var row in rowViews) row.ClearTargetObjects();
        if (Object.ActiveInTree) SyncNodeAnimations();
    }

    /// Runs at the end of the frame, so that all blinking marks are in step.
    public void SyncNodeAnimations() => hasToSync = true;

    public List<CharacterListElement> GetCharacterElements() => [.. rowCharacters.Values.SelectMany(row => row)];
    public List<Character?> GetCharacters() => GetCharacterElements().ConvertAll(element => element.Chara);
    public CharacterListElement? FindCharacterListStatus(ulong charaId) => GetCharacterElements().Find(element => element.Chara?.id == charaId);
    public List<TCell> GetAllCharacterListItems() => [.. rowViews.SelectMany(row => row.Thumbnails)];
    public int GetCharacterCount() => rowCharacters.Values.Sum(row => row.Count);
}
