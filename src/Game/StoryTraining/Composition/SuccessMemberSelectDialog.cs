namespace Quorvin.Dialog;

/// Chooses somebody for a training story, by the practice cards that she brings.
public sealed class SuccessMemberSelectDialog : DialogBase<SuccessMemberSelectDialog, SuccessMemberSelectDialog.Argument, Character>
{
    /// <param name="StoryId">Marks those whom this story rewards.</param>
    public sealed record Argument(List<Character> Candidates, int? StoryId);

    [Layout] readonly GridViewControllerForCharaListSquareFull gridViewController = null!;
    [Layout] readonly SceneObject noCharacterObject = null!, cardRow = null!, hint = null!;
    [Layout] readonly PlanningCardSummary[] cards = [];
    [Layout] readonly Button submitButton = null!, closeButton = null!;

    CharacterListElement? chosen;
    IReadOnlyList<Model.Master.SuccessBonus> bonuses = [];

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        submitButton.OnOneClick(() => Close(chosen!.Chara!));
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
        Select(null);
        bonuses = argument.StoryId is { } story ? Master.SuccessBonus.GetBonusListByStoryId(story) : [];
        noCharacterObject.Active = argument.Candidates.Count == 0;
        gridViewController.Refresh();
        gridViewController.SetCharacterList([.. argument.Candidates.OrderByDescending(card => card.Rarity).ThenByDescending(card => card.level)]);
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
