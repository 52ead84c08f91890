/*
 * Lists the girls who could take the place in Draft.ReplaceBefore and hands the confirmed choice
 * to the screen's Appoint. Reload selects the tab for all girls, and that, like a change of tab or
 * filter, calls CreateCharacterList, which filters and sorts the candidates. The choice itself
 * arrives through the draft, so OnFrame watches it to open the submit button. For keyboard users,
 * the focus moves into the list and later back to where it was.
 */
using Quorvin.Scene.OrderFormation.ReplaceList;

namespace Quorvin.Scene.OrderFormation.UI;

/// The candidates for a place of the line-up. The player selects and confirms one, or drags her there.
public sealed class ReplaceListView : Component, IOrderFormationView, IReloadsAfterDrag
{
    /// <summary>
    /// Set by ReloadAfterDrag and cleared by Reload, which OnFrame calls once nobody is dragged; a
    /// refilled row resets its cards and would break off a drag.
    /// </summary>
    bool needDelayReload;

    /// The object that gets the keyboard focus back.
    Component? opener;

    [Layout] readonly OrderReplaceTabController orderReplaceTabController = null!;
    [Layout] readonly ReplaceListBase replaceListBase = null!;
    [Layout] readonly Button submitButton = null!;
    [Layout] readonly Text emptyText = null!, submitText = null!;

    /// Explains the numbers on the cards during a comparison.
    [Layout] readonly SceneObject gainNote = null!;

    CharacterFilterSetting CharacterFilterSetting => field ??= Get<CharacterFilterSetting>()!;

    protected override void OnCreated()
    {
        orderReplaceTabController.OnTabChange = CreateCharacterList;
        CharacterFilterSetting.OnHeaderOperated += CreateCharacterList;
        submitButton.OnOneClick(() =>
        {
            if (this.Draft.ReplaceBefore is not { } target || this.Draft.ReplaceAfter is not { } newcomer) return;
            LeadKeysBack();
            this.LineUpScreen!.Appoint(newcomer, target);
        });
    }

    protected override void OnFrame()
    {
        if (needDelayReload && DragDropUnit.UnitInDrag == null) Reload();
        submitButton.Object.Active = DragDropUnit.UnitInDrag == null;
        gainNote.Active = this.Draft.ReplaceBefore is { Character: not null }
            && AttentionParameterModeSetting.SharedAttentionParameterMode == CharacterListItemRectangular.AttentionParameterMode.EvaluationScore;
        bool ready = this.Draft.ReplaceBefore != null && this.Draft.ReplaceAfter != null;
        // Going on only when the state changes keeps the focus from being pulled to the button in
        // every frame.
        if (ready == submitButton.Interactable) return;
        submitButton.OpenUnless(ready ? null : "ReplaceChooseTwo");
        if (ready && World.Focus.ByKeyboard) World.Focus.Set(submitButton, byKeyboard: true);
    }

    public void Enter()
    {
        Get<ViewMovingController>()!.Enter();
        CharacterFilterSetting.SetActive(true);
    }

    public void Exit()
    {
        Get<ViewMovingController>()!.Exit();
        CharacterFilterSetting.SetActive(false);
        (this.Draft.ReplaceBefore, this.Draft.ReplaceAfter) = (null, null);
        LeadKeysBack();
    }

    public void Reload()
    {
        // The mode comes first, because ChangeTab builds the list at once and reads the mode for
        // it.
        orderReplaceTabController.ChangeMode();
        orderReplaceTabController.ChangeTab(OrderReplaceTabController.LastTab);
        needDelayReload = false;
        if (this.Draft.ReplaceBefore != null && DragDropUnit.UnitInDrag == null) LeadKeysHere();
    }

    void LeadKeysHere()
    {
        // If the focus is already in this view, opener must keep the object outside it.
        if (!World.Focus.ByKeyboard || World.Focus.Current?.Object.InParents<ReplaceListView>() == this) return;
        if (replaceListBase.Object.InChildren<OrderCharacterIcon>() is not { } first) return;
        opener = World.Focus.Current;
        World.Focus.Set(first.Button, byKeyboard: true);
    }

    /// <summary>
    /// Clearing opener makes a second call do nothing, as when Exit follows a confirmation.
    /// </summary>
    void LeadKeysBack()
    {
        if (opener != null && World.Focus.ByKeyboard) World.Focus.Set(opener, byKeyboard: true);
        opener = null;
    }

    public void ReloadAfterDrag() => needDelayReload = true;

    public void CreateCharacterList()
    {
        replaceListBase.Show(GetCharacterList(orderReplaceTabController.CurrentInfo));
        emptyText.Key = Free.Count == 0 ? "LineUpAllPlaced" : "LineUpNobodyElse";
        submitText.Key = this.Draft.ReplaceBefore is { Character: null } ? "LineUpAdd" : "LineUpSwapIn";
    }

    List<Character> Free => Player.Character.Characters.FindAll(girl => !this.Draft.EditingOrder.Exists(cell => cell.id == girl.id) && !girl.IsInPractice());

    /// All girls who match the tab and the filters and aren't in the line-up. Those who are incompatible with its members come last.
    public List<ReplaceListCharacterInfo> GetCharacterList(ReplaceTabInformation info)
    {
        var draft = this.Draft;
        var (target, position) = (draft.ReplaceBefore, draft.ReplacePosition);
        // The girl in the target place is left out, since she would go and can't rule out a
        // candidate. Empty places have no Character and drop out too.
        var others = draft.EditingOrder.FindAll(cell => cell.id != target?.id).Select(cell => cell.Character).OfType<Character>().ToList();
        // When a position is filled, a girl without a suitability value for it is left out on
        // every tab; otherwise the tab's position group decides, and None lets all through.
        var fitting = Free.FindAll(character => info.TabMode == ActiveTabMode.Suitability
            ? FitOf(character, position) is { } fit && info.Has((PositionSuitabilityEnum)fit)
            : info.PositionGroup == Position.Group.None || character.GetThumbnailPositionGroup() == info.PositionGroup);

        var maskOf = ReasonsAgainst(others);
        // OrderBy is stable, so girls with the same MaskType keep the order of the filter.
        var listed = CharacterFilterSetting.FilterByCurrentConditions(fitting, target == null ? Position.Index.Bench : position)
            .Select(character => new ReplaceListCharacterInfo(new(character) { Wanted = draft.WantedPosition }, maskOf(character)))
            .OrderBy(entry => entry.MaskType).ToList();
        // Added after sorting, because the row looks for the removing entry only at its first
        // index.
        if (target?.Character != null) listed.Insert(0, new(null, MaskType.None));
        return listed;
    }

    // Null for girls who never play there.
    static int? FitOf(Character character, Position.Index position) => Position.IsPositionRelatePitcher(position)
        ? character.PitcherStatus?.suitability.GetSuitabilityByPositionIndex(position)
        : character.IsFielder() ? character.FielderStatus?.suitability[position] : null;

    /// <summary>
    /// Collects the members' groups, profiles and links once, so that the returned function needs
    /// only set lookups for each candidate.
    /// </summary>
    static Func<Character, MaskType> ReasonsAgainst(List<Character> others)
    {
        var highest = others.FindAll(character => character.Rarity == RarityEnum.UR);
        var links = highest.SelectMany(character => character.MemorialLinks).Where(link => link.LinkUserCharacterId != 0).ToList();
        var groups = others.Select(GroupOf).ToHashSet();
        var girls = highest.Select(character => character.CharacterProfileId).ToHashSet();
        var linked = links.Select(link => link.LinkUserCharacterId).ToHashSet();
        var linkedGroups = links.Select(link => link.LinkCharacter).OfType<Character>().Select(GroupOf).ToHashSet();
        // SamePlayer wins if both reasons apply. If a UR member is linked to card 7, card 7 is
        // Linked, and so is another card of its group, unless that one has a memorial link itself.
        return character => groups.Contains(GroupOf(character)) || girls.Contains(character.CharacterProfileId) ? MaskType.SamePlayer
            : linked.Contains(character.id) || !character.IsMemorialLinked && linkedGroups.Contains(GroupOf(character)) ? MaskType.Linked
            : MaskType.None;

        static int? GroupOf(Character character) => character.CharacterMaster?.groupId;
    }
}
