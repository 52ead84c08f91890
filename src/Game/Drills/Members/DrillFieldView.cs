using System.Collections;

namespace Quorvin.Scene.Drill;

/// Assigns girls to a free field and starts the drill. Answers whether it was started.
public sealed class DrillFieldView : DrillPanel<bool>
{
    /// The girls who practiced on a field last, and which two of them were a pair.
    public sealed record DrillCharactersCache(List<ulong> CharacterIds, List<int> BuddyProfileIds)
    {
        /// Since then, another card of a girl may have joined the team that is at least as rare.
        public List<Character> Characters => [.. Player.Character.GetCharacterByIdKeepOrder(CharacterIds).OfType<Character>()
            .Select(card => Player.Team.GetCharactersInOrder()
                .Find(other => other.CharacterProfileId == card.CharacterProfileId && other.Rarity >= card.Rarity) ?? card)];
    }

    [Layout] readonly DrillMenuRarityView drillMenuRarityView = null!;
    [Layout] readonly DrillMemberItemList constancyItemList = null!, notConstancyItemList = null!;
    [Layout] readonly ScrollView drillMemberScrollRect = null!;
    [Layout] readonly Button closeButton = null!, nextButton = null!, drillStartButton = null!, recommendButton = null!, clearButton = null!;
    [Layout] readonly Text drillTime = null!, pairCount = null!;
    [Layout] readonly SceneObject emptyMessage = null!, pairs = null!, rareMenuAnimation = null!;

    List<Character> waitingConstancyCharacters = [], waitingNotConstancyCharacters = [];
    Sequence? filling;

    public Dictionary<int, DrillCharactersCache> DrillCharactersCacheDic { get; } = [];

    /// The last members on each field.
    public Dictionary<int, List<Character>> LastMembers => DrillCharactersCacheDic.ToDictionary(entry => entry.Key, entry => entry.Value.Characters);

    /// The drill of this field.
    public Model.Master.Drill? Drill => Model.drill?.DrillMaster;

    DrillField Model { get; set; } = null!;

    /// The second page lists only visitors.
    bool IsJointMemberSelectView => !constancyItemList.Object.Active;
    bool CanJointDrill => waitingNotConstancyCharacters.Count > 0 && Model.JointDrillSlotNum() > 0;
    List<ICharacter> CurrentAllCharacters => [.. constancyItemList.CurrentCharacterList, .. notConstancyItemList.CurrentCharacterList];

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Back);
        constancyItemList.OnSetCharacter = () => ShowNextPlace(constancyItemList, notConstancyItemList);
        notConstancyItemList.OnSetCharacter = () => ShowNextPlace(notConstancyItemList, constancyItemList);
        nextButton.OnOneClick(() => Unless(ShowVisitorsOnly));
        drillStartButton.OnOneClick(() => Unless(StartDrill));
        recommendButton.OnOneClick(() => Unless(RecommendDrillMember));
        clearButton.OnOneClick(() => Unless(EmptyLists));

        void Unless(Action act)
        {
            if (filling is not { Done: false }) act();
        }
    }

    public static OkCancelDialog.Argument Question(string key) =>
        OkCancelDialog.Argument.Question(Localize.I.Get($"{key}Title"), Localize.I.Get($"{key}Message"));

    /// <param name="characters">The girls who are to practice. Null takes the last members, or else the game's suggestion.</param>
    public void Show(int drillFieldId, List<ICharacter>? characters, Action<bool> then)
    {
        Open(then);
        Model = Player.Drill.Get(drillFieldId)!;
        (waitingConstancyCharacters, waitingNotConstancyCharacters) =
            (Player.Drill.WaitingCharacters(isConstancy: true), Player.Drill.WaitingCharacters(isConstancy: false));
        drillMenuRarityView.SetDrill(Model);
        rareMenuAnimation.Active = Model.NeedsToPlayRareMenuAnim();
        if (rareMenuAnimation.Active) Model.OnRareMenuAnimPlayed();
        var period = SharedConstants.I.drill.period;
        drillTime.Value = Model.firstDrill > 0 ? Localize.I.Format("DrillTimeFirst", Model.firstDrill / TimeSpan.SecondsPerMinute)
            : Localize.I.Format("DrillTimeRange", period.drill / (double)TimeSpan.SecondsPerHour, period.complete / (double)TimeSpan.SecondsPerHour);

        constancyItemList.Initialize(Model.NormalDrillSlotNum(), waitingConstancyCharacters, RefreshSelectMenuUI);
        notConstancyItemList.Initialize(Model.JointDrillSlotNum(), waitingNotConstancyCharacters, RefreshSelectMenuUI);
        constancyItemList.Object.Active = true;
        notConstancyItemList.Object.Active = CanJointDrill;
        emptyMessage.Active = waitingConstancyCharacters.Count == 0 && !CanJointDrill;
        drillMemberScrollRect.NormalizedPosition = new(0, 1);
        EmptyLists();

        var last = characters == null ? DrillCharactersCacheDic.GetValueOrDefault(drillFieldId) : null;
        if ((characters ?? last?.Characters.ConvertAll<ICharacter>(character => character)) is { Count: > 0 } members)
            FillMembers(members, last?.BuddyProfileIds);
        else RecommendDrillMember();
    }

    public override void Back() => Close(false);

    /// Saves the members of a drill that is about to end, for the next drill on that field.
    public void SetDrillCharactersCache(int drillFieldId, Model.Drill drill) =>
        DrillCharactersCacheDic[drillFieldId] = new([.. drill.userCharacterIds], drill.BuddyProfileIds);

    void EmptyLists()
    {
        constancyItemList.ClearCacheList();
        notConstancyItemList.ClearCacheList();
        if (waitingConstancyCharacters.Count > 0 || CanJointDrill) constancyItemList.CreateEmptyItem();
        if (CanJointDrill) notConstancyItemList.CreateEmptyItem();
        constancyItemList.Refresh();
        notConstancyItemList.Refresh();
    }

    void ShowVisitorsOnly()
    {
        constancyItemList.Object.Active = false;
        drillMemberScrollRect.NormalizedPosition = new(0, 1);
        RefreshSelectMenuUI();
    }

    void RefreshSelectMenuUI()
    {
        int own = constancyItemList.CurrentCharacterList.Count, visitors = notConstancyItemList.CurrentCharacterList.Count;
        bool asksForVisitors = CanJointDrill && visitors == 0 && !IsJointMemberSelectView;
        (nextButton.Object.Active, drillStartButton.Object.Active) = (asksForVisitors, !asksForVisitors);
        foreach (var button in (Button[])[nextButton, drillStartButton, clearButton]) button.OpenUnless(own + visitors > 0 ? null : "NobodyChosenYet");
        recommendButton.OpenUnless(CanJointDrill && notConstancyItemList.CanAddMember || !IsJointMemberSelectView && constancyItemList.CanAddMember
            ? null : "DrillNobodyToAdd");
        pairs.Active = Player.User.CanPlayBuddy && own > 1;
        pairCount.Value = $"{constancyItemList.PairDrillProfiles(recommend: false).Count}<color=#47608C>/2</color>";
    }

    /// Shows where the next girl can be added: beside the last one, or else in the other list.
    void ShowNextPlace(params DrillMemberItemList[] lists)
    {
        if (lists.FirstOrDefault(list => list.Object.Active && list.HasRemainProfile && list.EmptyItem != null) is not { } open) return;
        World.Arranger.Rebuild(drillMemberScrollRect.Content!.Object);
        drillMemberScrollRect.BringIntoSight(open.EmptyItem!.Rect);
    }

    // Two girls who practice as a pair gain more, so one is formed even if the player has marked none.
    void StartDrill()
    {
        var members = CurrentAllCharacters;
        var pair = Player.User.CanPlayBuddy ? constancyItemList.PairDrillProfiles(recommend: true) : null;
        List<ApiTask> tasks = [new DrillStartTask(Model.drillFieldId, members.ConvertAll(member => member.Id), pair), .. Favour(members)];
        NetworkManager.I.Connect(new(tasks) { OnSuccess = () => Close(true) });
    }

    /// Girls who practice become favorites, so that they can't be removed by mistake.
    public static IEnumerable<ApiTask> Favour(IEnumerable<ICharacter> members)
    {
        List<ulong> others = [.. members.Where(member => !member.Favorite).Select(member => member.Id)];
        return others.Count == 0 ? [] : [new CharactersFavoriteTask(others, [], inWarehouses: false)];
    }

    void RecommendDrillMember()
    {
        List<Character> candidates = IsJointMemberSelectView ? waitingNotConstancyCharacters
            : [.. waitingConstancyCharacters, .. waitingNotConstancyCharacters];
        FillMembers([.. Model.RecommendCharacters(candidates, [.. CurrentAllCharacters.OfType<Character>()])], null);
    }

    /// <param name="pair">The two girls to mark as a pair, if both are present. Otherwise the game chooses two.</param>
    void FillMembers(List<ICharacter> characters, List<int>? pair)
    {
        filling?.Stop();
        HashSet<ulong> waiting = [.. waitingConstancyCharacters.Concat(waitingNotConstancyCharacters).Select(character => character.id)];
        filling = Run(FillMembersWithDelay(characters.FindAll(character => waiting.Contains(character.Id)), pair));
    }

    // Creates at most one new place per frame.
    IEnumerator FillMembersWithDelay(List<ICharacter> characters, List<int>? pair)
    {
        foreach (var character in characters)
        {
            var list = character.ProfileMaster?.constancy == true ? constancyItemList : notConstancyItemList;
            if (list.EmptyItem is not { } item) continue;
            if (!list.HasPooledItem) yield return null;
            list.SetCharacter(character, item);
        }
        constancyItemList.Mark(pair is { Count: > 0 } && pair.TrueForAll(constancyItemList.CurrentProfileIdList.Contains) ? pair
            : constancyItemList.PairDrillProfiles(recommend: true));
    }
}
