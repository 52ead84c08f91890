/*
 * Shows the candidates in a grid and answers with the one that is framed when the submit button is
 * pressed. Show stores the argument and the bonuses, and from then on the list changes through
 * SetList, which takes a predicate, or null for all. The girl and card dialogs only supply such
 * predicates, and the header tools run SetList again with the last one. SetList ends the selection
 * through Select, which keeps the frame, the submit button and the card summaries in step with
 * chosen.
 */
using Quorvin.Scene.CharacterList;

namespace Quorvin.Dialog;

/// Chooses a girl for a training run: by name, by the practice cards that she brings, or from all.
public sealed class SuccessMemberSelectDialog : DialogBase<SuccessMemberSelectDialog, SuccessMemberSelectDialog.Argument, Character>
{
    /// <param name="StoryId">Marks girls with a bonus in this story.</param>
    /// <param name="Learns">The girl is to learn a skill, so the list has the usual sorting and filters.</param>
    public sealed record Argument(List<Character> Candidates, int? StoryId, bool Learns = false);

    [Layout] readonly GridViewControllerForCharaListSquareFull gridViewController = null!;
    [Layout] readonly CharacterFilterSetting filter = null!;
    [Layout] readonly CommonHeader tools = null!;
    [Layout] readonly SceneObject noCharacterObject = null!, cardRow = null!, hint = null!;
    [Layout] readonly PlanningCardSummary[] cards = [];
    [Layout] readonly Text titleText = null!;
    [Layout] readonly Button submitButton = null!, closeButton = null!, girlButton = null!, cardButton = null!, everybodyButton = null!;

    Argument argument = null!;
    /// <summary>
    /// Kept so that sorting or filtering in the header refills the list without losing the choice
    /// of a girl or card.
    /// </summary>
    Predicate<Character>? wanted;    // limits the list
    CharacterListElement? chosen;
    /// <summary>
    /// Empty when the argument has no StoryId, so HasBonus is then false for each girl.
    /// </summary>
    IReadOnlyList<Model.Master.SuccessBonus> bonuses = [];

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        // Neither can be null here: Select opens this button only for an element, and the grid's
        // click handler passes on only elements with a Chara.
        submitButton.OnOneClick(() => Close(chosen!.Chara!));
        everybodyButton.OnOneClick(() => SetList(null));
        girlButton.OnOneClick(() => SuccessGirlSelectDialog.Ask(new(argument.Candidates, HasBonus), profile =>
        {
            // 0 means that no girl was picked, so the list stays as it is.
            if (profile != 0) SetList(girl => girl.CharacterProfileId == profile);
        }));
        cardButton.OnOneClick(() => SuccessCardSelectDialog.Ask(argument.Candidates, card =>
        {
            if (card != null) SetList(girl => girl.GetSuccessCardIds().Contains(card.id));
        }));
        filter.SetCommonHeader(tools, Conditions.ConditionType.MYPAGE);
        filter.OnHeaderOperated += () => SetList(wanted);
        gridViewController.OnNodeButtonClicked = cell =>
        {
            if (cell.CharacterListStatus is { Chara: not null } element) Select(element);
        };
        gridViewController.SetCharacterInfo = cell =>
        {
            cell.SetActiveSelectIcon(false);
            cell.SetActiveStamenMask(false);
            cell.SetMaskReasonText("");
            cell.SetBonusLabel(cell.CharacterListStatus?.Chara is { } girl && HasBonus(girl));
        };
    }

    public override void Show(Argument shown)
    {
        argument = shown;
        bonuses = shown.StoryId is { } story ? Master.SuccessBonus.GetBonusListByStoryId(story) : [];
        titleText.Value = Localize.I.Get(shown.Learns ? "StoryTrainingWhoLearns" : "StoryTrainingChooseMember");
        tools.Object.Active = shown.Learns;
        SetList(null);
    }

    bool HasBonus(Character girl) => bonuses.Any(bonus => bonus.IsFor(girl));

    void SetList(Predicate<Character>? only)
    {
        wanted = only;
        everybodyButton.Object.Active = only != null;
        // Picking by girl or card starts only from the full list; from a limited one the player
        // first goes back through everybodyButton.
        girlButton.Object.Active = cardButton.Object.Active = only == null && argument.Candidates.Count > 0;
        var listed = only == null ? argument.Candidates : argument.Candidates.FindAll(only);
        // Filters don't apply when the player has chosen a certain girl.
        listed = argument.Learns && only == null ? filter.FilterByCurrentConditions(listed, Position.Index.None)
            : [.. listed.OrderByDescending(girl => girl.Rarity).ThenByDescending(girl => girl.level)];
        // The girl chosen before may be missing from the new list, so she must not stay ready to
        // submit.
        Select(null);
        noCharacterObject.Active = listed.Count == 0;
        gridViewController.Refresh();
        gridViewController.SetCharacterList([.. listed]);
        gridViewController.SetInitNodes();
    }

    void Select(CharacterListElement? element)
    {
        chosen?.IsFrameTarget = false;
        element?.IsFrameTarget = true;
        chosen = element;
        gridViewController.ClearAllTargetObject();
        submitButton.OpenUnless(element != null ? null : "NobodyChosenYet");
        (cardRow.Active, hint.Active) = (element != null, element == null);
        if (element?.Chara is { } girl) PlanningCardSummary.ShowAll(cards, girl, PlanningCardSummary.OwnerType.Player);
    }
}
