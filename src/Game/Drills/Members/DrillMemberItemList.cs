namespace Quorvin.Scene.Drill;

/// The places of a drill, either for the school's girls or for visitors. A girl can take only one. Only the school's girls practice in pairs.
public sealed class DrillMemberItemList : Component
{
    const int Pair = 2;

    readonly List<DrillMemberItem> currentItemList = [];
    readonly Queue<DrillMemberItem> pooledItems = [];
    int characterLimit;
    List<int> waitingCharacterProfileIds = [];
    Action? changed;

    [Layout] readonly bool isConstancy;
    [Layout] readonly SceneObject originItem = null!;
    [Layout] readonly Text count = null!;

    DrillScene Screen => field ??= Object.InParents<DrillScene>()!;

    public List<int> CurrentProfileIdList => [.. currentItemList.Select(item => item.DrillCharacterProfileId).OfType<int>()];
    public List<ICharacter> CurrentCharacterList => [.. currentItemList.Select(item => item.DrillCharacter).OfType<ICharacter>()];
    public DrillMemberItem? EmptyItem => currentItemList.Find(item => item.DrillCharacterProfileId == null);

    /// Whether a place can be reused instead of creating one.
    public bool HasPooledItem => pooledItems.Count > 0;

    /// Whether there is a girl who could still join.
    public bool HasRemainProfile => waitingCharacterProfileIds.Count != CurrentProfileIdList.Count;

    /// Whether there is room, and a girl who could join.
    public bool CanAddMember => HasRemainProfile && CurrentCharacterList.Count < characterLimit;

    List<DrillMemberItem> Marked => currentItemList.FindAll(item => item.DrillCharacterProfileId != null && item.PairDrillCheck.IsOn);

    /// <param name="changed">Runs after every change of the members.</param>
    public void Initialize(int characterLimit, List<Character> waitingCharacters, Action changed)
    {
        ClearCacheList();
        (this.characterLimit, this.changed) = (characterLimit, changed);
        waitingCharacterProfileIds = [.. waitingCharacters.Select(character => character.CharacterProfileId).Distinct()];
    }

    /// Runs when a girl has taken a place.
    public Action? OnSetCharacter { get; set; }

    public void ClearCacheList()
    {
        foreach (var item in currentItemList) Pool(item);
        currentItemList.Clear();
    }

    void Pool(DrillMemberItem item)
    {
        item.Object.Active = false;
        pooledItems.Enqueue(item);
    }

    public void CreateEmptyItem()
    {
        if (currentItemList.Count >= characterLimit) return;
        var item = HasPooledItem ? pooledItems.Dequeue() : Make();
        item.Object.SiblingIndex = int.MaxValue;
        item.Object.Active = true;
        item.Reset();
        currentItemList.Add(item);
    }

    DrillMemberItem Make()
    {
        var item = originItem.Copy<DrillMemberItem>(Object);
        item.OnClickSelectProfileButton = slot => ShowProfileSelector(slot, entry: true);
        item.OnClickSelectCardButton = slot => ShowCardSelector(slot, limitProfile: false);
        item.OnClickDeleteButton = DeleteItem;
        item.OnClickPairToggleButton = Refresh;
        return item;
    }

    public void SetCharacter(ICharacter character, DrillMemberItem item)
    {
        item.SetCharacter(character);
        if (EmptyItem == null) CreateEmptyItem();
        Refresh();
        OnSetCharacter?.Invoke();
    }

    // In a full list, the place stays empty where it is.
    void DeleteItem(DrillMemberItem item)
    {
        if (currentItemList.Exists(other => other != item && other.DrillCharacter == null))
        {
            currentItemList.Remove(item);
            Pool(item);
        }
        else item.Reset();
        Refresh();
    }

    public void Refresh()
    {
        RefreshPairUI();
        count.Value = characterLimit == int.MaxValue ? $"{CurrentCharacterList.Count}"
            : $"{CurrentCharacterList.Count}<color=#47608C>/{characterLimit}</color>";
        changed?.Invoke();
    }

    /// <param name="entry">The selector was opened from the place itself, not by going back from the cards.</param>
    void ShowProfileSelector(DrillMemberItem item, bool entry)
    {
        if (entry && !HasRemainProfile)
        {
            ShowHasNoSelectableCharacterDialog();
            return;
        }
        Screen.ProfileSelector.Show(OthersThan(item), isConstancy, pId =>
        {
            if (pId > 0)
            {
                item.SetProfile(pId);
                ShowCardSelector(item, limitProfile: true);
            }
            else if (item.DrillCharacter == null) DeleteItem(item);
        });
    }

    /// <param name="limitProfile">Shows only the cards of the chosen girl.</param>
    void ShowCardSelector(DrillMemberItem item, bool limitProfile)
    {
        bool hasOtherCard = item.DrillCharacter != null
            && Player.Drill.WaitingCharacters(isConstancy).Count(character => character.CharacterProfileId == item.DrillCharacterProfileId) > 1;
        if (!HasRemainProfile && !limitProfile && !hasOtherCard)
        {
            ShowHasNoSelectableCharacterDialog();
            return;
        }
        Screen.CardSelector.Show(OthersThan(item), isConstancy, limitProfile ? item.DrillCharacterProfileId : null, card =>
        {
            if (card != null) SetCharacter(card, item);
            else if (limitProfile) ShowProfileSelector(item, entry: false);
        });
    }

    List<int> OthersThan(DrillMemberItem item) => CurrentProfileIdList.FindAll(id => id != item.DrillCharacterProfileId);

    static void ShowHasNoSelectableCharacterDialog() =>
        OkCancelDialog.OpenSimpleDialog(Localize.I.Get("DrillHasNoSelectableCharacterTitle"), Localize.I.Get("DrillHasNoSelectableCharacterMessage"));

    /// Marks these two as a pair.
    public void Mark(List<int> pair)
    {
        foreach (var item in currentItemList) item.PairDrillCheck.IsOn = item.DrillCharacterProfileId is { } girl && pair.Contains(girl);
        Refresh();
    }

    /// The two girls who practice as a pair; empty while fewer are marked.
    /// <param name="recommend">Completes the pair with a girl who still has a story with her.</param>
    public List<int> PairDrillProfiles(bool recommend)
    {
        if (!isConstancy || CurrentCharacterList.Count < Pair) return [];
        List<int> marked = Marked.ConvertAll(item => item.DrillCharacterProfileId!.Value);
        if (!recommend || marked.Count >= Pair) return [.. marked.Order()];
        // The recommendation starts from the first girl in the list.
        return DrillField.RecommendPairDrillProfileIds([.. CurrentProfileIdList.OrderByDescending(marked.Contains)]);
    }

    /// Two girls can be marked at most. With one marked, the others show how well they know her.
    public void RefreshPairUI()
    {
        if (!isConstancy) return;
        bool canPair = Player.User.CanPlayBuddy && CurrentCharacterList.Count >= Pair;
        foreach (var item in currentItemList)
        {
            if (!canPair || item.DrillCharacter == null) item.PairDrillCheck.IsOn = false;
            item.SetPairToggleObjActive(canPair && item.DrillCharacter != null && (item.PairDrillCheck.IsOn || Marked.Count < Pair));
        }
        var pair = PairDrillProfiles(recommend: false);
        foreach (var item in currentItemList)
            item.SetBuddyLevel(item.DrillCharacterProfileId is not { } girl ? null
                : pair is [var one] && one != girl ? Player.Buddies.GetByProfileId(one, girl).level
                : pair is [var first, var second] && pair.Contains(girl) ? Player.Buddies.GetByProfileId(first, second).level
                : null);
    }
}
