namespace Quorvin.Dialog;

/// Chooses somebody for a training story, by the practice cards that she brings.
public sealed class SuccessMemberSelectDialog : DialogBase<SuccessMemberSelectDialog, SuccessMemberSelectDialog.Argument, Character>
{
    /// <param name="StoryId">Marks those whom this story rewards.</param>
    public sealed record Argument(List<Character> Candidates, int? StoryId);

    [Layout] readonly GridViewControllerForCharaListSquareFull gridViewController = null!;
    [Layout] readonly SceneObject noCharacterObject = null!, cardRow = null!, hint = null!;
    [Layout] readonly PlanningCardSummary[] cards = [];
    [Layout] readonly Button submitButton = null!, closeButton = null!, cardButton = null!;

    List<Character> candidates = [];
    SuccessPlanningCard? wanted;    // only those who bring it are listed
    CharacterListElement? chosen;
    IReadOnlyList<Model.Master.SuccessBonus> bonuses = [];

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        submitButton.OnOneClick(() => Close(chosen!.Chara!));
        cardButton.OnOneClick(() =>
        {
            if (wanted != null) SetList(null);
            else SuccessCardSelectDialog.Ask(candidates, card =>
            {
                if (card != null) SetList(card);
            });
        });
        gridViewController.OnNodeButtonClicked = cell =>
        {
            if (cell.CharacterListStatus is { Chara: not null } element) Select(element);
        };
        gridViewController.SetCharacterInfo = cell =>
        {
            cell.SetActiveSelectIcon(false);
            cell.SetActiveStamenMask(false);
            cell.SetMaskReasonText("");
            cell.SetBonusLabel(cell.CharacterListStatus?.Chara is { } girl && bonuses.Any(bonus => bonus.IsFor(girl)));
        };
    }

    public override void Show(Argument argument)
    {
        candidates = argument.Candidates;
        bonuses = argument.StoryId is { } story ? Master.SuccessBonus.GetBonusListByStoryId(story) : [];
        cardButton.Object.Active = candidates.Count > 0;
        SetList(null);
    }

    void SetList(SuccessPlanningCard? card)
    {
        wanted = card;
        cardButton.Object.InChildren<Text>()!.Value = Localize.I.Get(card == null ? "StoryTrainingByCard" : "StoryTrainingEverybody");
        var listed = candidates.Where(girl => card == null || girl.GetSuccessCardIds().Contains(card.id)).ToList();
        Select(null);
        noCharacterObject.Active = listed.Count == 0;
        gridViewController.Refresh();
        gridViewController.SetCharacterList([.. listed.OrderByDescending(girl => girl.Rarity).ThenByDescending(girl => girl.level)]);
        gridViewController.SetInitNodes();
    }

    void Select(CharacterListElement? element)
    {
        chosen?.IsFrameTarget = false;
        element?.IsFrameTarget = true;
        chosen = element;
        gridViewController.ClearAllTargetObject();
        submitButton.Interactable = element != null;
        (cardRow.Active, hint.Active) = (element != null, element == null);
        if (element?.Chara is { } girl) PlanningCardSummary.ShowAll(cards, girl, PlanningCardSummary.OwnerType.Player);
    }
}
