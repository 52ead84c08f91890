namespace Quorvin.Dialog;

/// Chooses somebody for a training story, by the practice cards that she brings.
public sealed class SuccessMemberSelectDialog : DialogBase<SuccessMemberSelectDialog, List<Character>, Character>
{
    [Layout] readonly GridViewControllerForCharaListSquareFull gridViewController = null!;
    [Layout] readonly SceneObject noCharacterObject = null!, cardRow = null!, hint = null!;
    [Layout] readonly PlanningCardSummary[] cards = [];
    [Layout] readonly Button submitButton = null!, closeButton = null!;

    CharacterListElement? chosen;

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
        };
    }

    public override void Show(List<Character> candidates)
    {
        Select(null);
        noCharacterObject.Active = candidates.Count == 0;
        gridViewController.Refresh();
        gridViewController.SetCharacterList([.. candidates.OrderByDescending(card => card.Rarity).ThenByDescending(card => card.level)]);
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
