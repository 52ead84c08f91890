using Quorvin.GUI;

namespace Quorvin.Success;

/// Somebody who could help in a training story.
public sealed class SuccessSupporterSelectItem : Component
{
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly Text nameText = null!, skillText = null!;
    [Layout] readonly SceneObject sisterSchoolLabel = null!;
    [Layout] readonly PlanningCardSummary[] cards = [];

    Supporter supporter = new();

    public event Action<Supporter>? OnSelect;

    protected override void OnCreated()
    {
        Get<Button>()!.OnOneClick(() => OnSelect?.Invoke(supporter));
        thumbnail.GetButton().OnOneClick(() => OnSelect?.Invoke(supporter));
        foreach (var card in cards) card.ProvideButton().OnOneClick(() => OnSelect?.Invoke(supporter));
    }

    public void SetSupporter(Supporter shown, int storyId)
    {
        supporter = shown;
        nameText.Value = shown.fullName;
        sisterSchoolLabel.Active = shown is { isFriend: true, isVisitor: false };
        skillText.Value = !shown.isVisitor ? "" : !shown.isFriend ? Localize.I.Get("StoryTrainingNotSister")
            : Localize.I.Format("StoryTrainingVisitorSkills", shown.supportCharacter?.GetLearnableSkills(storyId, visitor: true).Count ?? 0);
        if (shown.supportCharacter is not { } girl) return;
        thumbnail.SetCharacter(girl, skinOn: true);
        thumbnail.SetConditionActive(false);
        PlanningCardSummary.ShowAll(cards, girl, PlanningCardSummary.OwnerType.Supporter);
    }
}
