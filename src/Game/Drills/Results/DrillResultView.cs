using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Scene.Drill;

/// Ends drills and shows the results. Answers with the cards that practice again, with an empty
/// list if the player wants to choose girls for all fields, or with null.
public sealed class DrillResultView : DrillPanel<List<ulong>?>
{
    /// A finished drill, with its members as they were before.
    sealed record DrillInfo(DrillField Model, List<Character> DrillCharacters, List<int> Pair)
    {
        public DrillResult DrillResult { get; private set; } = new();

        /// Clears the result, so that it isn't shown twice.
        public void TransferResult() => (DrillResult, Model.DrillResult) = (Model.DrillResult ?? new(), null);
    }

    const int FewCards = 4, FewGrown = 2, ManyGrown = 12;
    const float ListHeight = 408, LongList = 448;

    [Layout] readonly SceneObject originItem = null!, itemBase = null!, largeCards = null!, largeItemBase = null!, buddyResultOrigin = null!,
        pairBase = null!, ground = null!;
    [Layout] readonly List<SmallFigure> cheering = [], cheeringLarge = [], cheeringAlone = [];
    [Layout] readonly Text others = null!, waiting = null!;
    [Layout] readonly Button repeatButton = null!, finishButton = null!, closeButton = null!, chooseButton = null!;
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly DrillResultDetailView detailView = null!;

    readonly List<DrillResultItem> items = [], largeItems = [];
    readonly List<DrillBuddyResult> buddyItems = [];
    List<DrillInfo> drillInfos = [];
    int beforeBuddyLevel;
    bool isClicked;

    DrillInfo First => drillInfos[0];

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => Close(null));
        chooseButton.OnOneClick(() => Close([]));
        finishButton.OnOneClick(() => Leave(null));
        repeatButton.OnOneClick(() =>
            Leave([.. First.DrillCharacters.OrderByDescending(member => First.Pair.Contains(member.CharacterProfileId)).Select(member => member.id)]));
    }

    /// Only the buttons close it.
    public override void Back() { }

    public override void Enter()
    {
        base.Enter();
        Screen.Header.CommonBackButton.Interactable = false;
    }

    public override void Exit(bool turnOff, string trigger = OutTrigger)
    {
        Screen.Header.CommonBackButton.Interactable = true;
        base.Exit(turnOff, trigger);
    }

    /// <param name="isBulk">All fields end at once, so single results are not celebrated.</param>
    /// <param name="goesOn">The girls practice again as soon as the panel closes, and its button says so.</param>
    public void Show(List<int> drillFieldIds, bool isBulk, Action<List<ulong>?> then, bool goesOn = false)
    {
        closeButton.Object.Find<Text>("label").Value = Localize.I.Get(goesOn ? "DrillResultGoOn" : "Ok");
        drillInfos = [.. drillFieldIds.Select(id => Player.Drill.Get(id)!)
            .Select(field => new DrillInfo(field, field.drill!.DrillCharacters, field.drill.BuddyProfileIds))];
        beforeBuddyLevel = First.Pair is [var girl, var other] ? Player.Buddies.GetByProfileId(girl, other).level : 0;
        drillInfos.ForEach(info => Screen.FieldView.SetDrillCharactersCache(info.Model.drillFieldId, info.Model.drill!));
        List<ApiTask> tasks = [.. drillFieldIds.Select(id => new DrillFinishTask(id))];
        if (drillInfos.Exists(info => info.Pair.Count > 0)) tasks.Add(new BuddiesTask());
        NetworkManager.I.Connect(new(tasks)
        {
            OnSuccess = () =>
            {
                drillInfos.ForEach(info => info.TransferResult());
                if (Destroyed) return;      // the player has left the screen
                // Where a girl has reached her highest level, other girls are suggested next.
                foreach (var info in drillInfos.Where(info =>
                    info.DrillCharacters.Exists(member => Player.Character.GetCharacterById(member.id)?.IsMaxLevel() == true)))
                    Screen.FieldView.DrillCharactersCacheDic.Remove(info.Model.drillFieldId);
                Open(then);
                isClicked = false;
                (closeButton.Object.Active, repeatButton.Object.Active, finishButton.Object.Active) = (isBulk, !isBulk, !isBulk);
                ShowWaiting(goesOn ? Player.Drill.KeptWaiting(Screen.FieldView.LastMembers) : []);
                CreateItem();
                if (goesOn) NameNewMembers();
            },
        });
    }

    /// Girls who practice next although they haven't practiced now.
    void NameNewMembers()
    {
        var before = drillInfos.SelectMany(info => info.DrillCharacters).Select(member => member.id).ToHashSet();
        List<string?> names = [.. Player.Drill.RecommendCharacters(Screen.FieldView.LastMembers).Values.SelectMany(members => members)
            .Where(member => !before.Contains(member.Id)).Select(member => member.CharacterMaster?.GetCharacterProfile()?.CardName)];
        if (names.Count == 0) return;
        others.Value = (others.Object.Active ? $"{others.Value}\n" : "") + Localize.I.Format("DrillNewMembers", Localize.I.List(names));
        others.Object.Active = true;
    }

    /// It would take hours until they could have a place.
    void ShowWaiting(List<Character> girls)
    {
        waiting.Object.Active = chooseButton.Object.Active = girls.Count > 0;
        if (girls is [var first, ..])
            waiting.Value = Localize.I.Format(girls.Count > 1 ? "DrillWaitingSeveral" : "DrillWaiting", first.ProfileMaster?.CardName,
                first.level, girls.Count - 1);
    }

    void CreateItem()
    {
        List<DrillEffect> results = [.. drillInfos.SelectMany(GainsOf).Where(result => result.UserCharacter != null)];
        List<DrillEffect> grown = [.. results.Where(result => result.Effects.Count > 0).OrderByDescending(result => result.Effects.Count)];
        // One or two results fill the whole sheet.
        bool isLarge = drillInfos.Count == 1 && grown.Count is > 0 and <= FewGrown;
        largeCards.Active = isLarge;
        ShowCards(items, itemBase, isLarge ? [] : grown);
        ShowCards(largeItems, largeItemBase, isLarge ? grown : []);
        // With one field, there is room for the figures beside the second row of cards.
        var figures = drillInfos.Count > 1 || results.Count > FewCards ? cheering : grown.Count > 1 ? cheeringLarge : cheeringAlone;
        foreach (var figure in cheering.Concat(cheeringLarge).Concat(cheeringAlone)) figure.Object.Active = false;
        // Many cards leave no room for the figures, and cover most of the ground.
        bool isLong = grown.Count > ManyGrown;
        ground.Active = !isLong;
        scrollRect.Rect.Height = isLong ? LongList : ListHeight;
        // Beside several buttons there is room for only a few figures.
        int most = isLong ? 0 : chooseButton.Object.Active || repeatButton.Object.Active ? FewCards : figures.Count;
        figures.Fill([.. grown.Take(most)], (figure, result) => figure.Person = PersonIds.Of(result.UserCharacter));
        pairBase.Active = drillInfos.Exists(info => info.Pair.Count > 0);
        buddyItems.Fill(drillInfos.FindAll(info => info.Pair.Count > 0), () => buddyResultOrigin.Copy<DrillBuddyResult>(pairBase),
            (cell, info) => cell.Show(info.Pair, info.DrillResult.buddyPoint));
        List<string> names = [.. results.Except(grown).Select(result => result.UserCharacter!.ProfileMaster?.FullName ?? "")];
        others.Object.Active = names.Count > 0;
        others.Value = Localize.I.Format("DrillKeptInShape", Localize.I.List(names));
        scrollRect.NormalizedPosition = new(0, 1);
    }

    void ShowCards(List<DrillResultItem> cards, SceneObject group, List<DrillEffect> results)
    {
        group.Active = results.Count > 0;       // an empty group would still leave a gap in the list
        cards.Fill(results, () => originItem.Copy<DrillResultItem>(group), (cell, result) => cell.Show(result, () => detailView.Show(result)));
        foreach (var (i, cell) in cards.Take(results.Count).Index()) cell.Arrive(i);
    }

    static IEnumerable<DrillEffect> GainsOf(DrillInfo info) => info.DrillCharacters.Select(member =>
        info.DrillResult.drillEffects.Find(effect => effect.userCharacterId == member.id) ?? DrillEffect.CreateDummy(member.id));

    void Leave(List<ulong>? members)
    {
        if (isClicked) return;
        isClicked = true;
        Run(CheckUpdate(members));
    }

    /// Announces special results in dialogs: a rare skill, too many skills, a friendship.
    IEnumerator CheckUpdate(List<ulong>? members)
    {
        var gains = First.DrillResult.drillEffects;
        var learners = gains.FindAll(gain => gain.OriginalSkillEffects != null);
        if (learners is [{ OriginalSkillEffects: { } taught }, ..] && Master.Skill.Get(taught.SkillId) is { } skill)
            yield return DrillOriginalSkillDialog.Ask(new([.. learners.Select(gain => gain.UserCharacter).OfType<Character>()
                .Select(girl => girl.CharacterProfileId)], skill));
        if (gains.Exists(gain => (gain.SkillEffects != null || gain.OriginalSkillEffects != null) && gain.UserCharacter is { } girl
            && girl.AvailableSkills.Count >= girl.SkillSlots))
            yield return OkCancelDialog.Ask(new()
            {
                title = Localize.I.Get("DrillFinishConfirmTitle"),
                description = Localize.I.Get("DrillFinishConfirmMessage"),
                okButton = OkCancelDialog.ButtonParameter.Close(),
                cancelButton = null,
            });
        if (First.Pair is [var one, var other] && Player.Buddies.GetByProfileId(one, other) is var pair && pair.level > beforeBuddyLevel)
            yield return DrillResultBuddyLevelUpDialog.Ask(pair);
        Close(members);
    }
}
