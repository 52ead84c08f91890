/*
 * Fills one card with a player's name, status, position and skills, and switches between the
 * skills and her fitness for positions. SetEmpty swaps the whole card for a message, and
 * ShowCharacter swaps it back. SubstitutionList keeps one card for the player coming in and one
 * for the player leaving, and fills them again with each new selection, so nothing of the previous
 * player's skills may remain.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene;
using R3;

/// The card of a player who comes in or leaves. It shows her skills, or her fitness for every position.
public sealed class SubstitutionCharacterDisplay : Component
{
    const string EmptyKey = "GameUiAllyMemberChangeEmptyMessage", NoTargetKey = "GameUiAllyMemberChangeNoTargetMessage";

    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly Text name = null!, asKnownAs = null!, emptyText = null!;
    [Layout] readonly ScrollView skills = null!;
    [Layout] readonly Rect skillList = null!;
    [Layout] readonly SceneObject skill = null!, below = null!;
    [Layout] readonly StatusRealTimeDisplay statusDisplay = null!;
    [Layout] readonly PositionMark positionIcon = null!;
    [Layout] readonly ConditionMark conditionIcon = null!;
    [Layout] readonly DefenseSuitabilityDetail defenseSuitabilityDetail = null!;
    [Layout] readonly SceneObject characterInfoBase = null!;

    float fullHeight;

    protected override void OnCreated()
    {
        // Kept from the layout, because LeaveRoom subtracts from it each time. Subtracting from
        // the current height would shrink the list with every selection.
        fullHeight = skillList.Height;
        // The hint that more follows below needs a list longer than its viewport that isn't yet at
        // its end, where Y reaches 0. The small margin absorbs rounding.
        Own(skills.Moves.Subscribe(place => below.Active = place.Y > 0.01f && skills.Content!.Height > skills.Viewport!.Height));
    }

    public void ShowCharacter(PlayerBase player)
    {
        SetEmpty(false);
        var card = player.PlayerCharacter;
        name.Value = card?.ProfileMaster?.FullName ?? "";
        asKnownAs.Value = card?.OwnCard()?.asKnownAs ?? "";
        characterListItem.SetCharacter(card, skinOn: true);
        statusDisplay.ShowStatus(player);
        ShowSkills(player.SkillsInPlay.FindAll(skill => !skill.inActive));
        positionIcon.Position = player.Place;
        if (card != null)
        {
            conditionIcon.Condition = (Model.Enum.Condition)card.Condition;
            defenseSuitabilityDetail.Set(card);
        }
        // Every player starts with her skills in view. ShowSkills has just activated the list, so
        // exactly one of the two views is visible, as SwitchView expects.
        defenseSuitabilityDetail.Object.Active = false;
    }

    void ShowSkills(List<Skill> working)
    {
        skillList.Object.Active = true;
        // The card is reused, so the previous player's skills have to go first.
        skills.Content!.Object.DestroyChildren();
        // The highest grade comes first. A skill without master data has no grade and lands at the
        // end.
        foreach (var one in working.OrderByDescending(one => one.SkillMaster?.gradePoint)) skill.Copy<SkillDetailItem>(skills.Content.Object).Show(one);
        skills.NormalizedPosition = System.Numerics.Vector2.One;
    }

    /// Leaves room for text below her skills.
    public void LeaveRoom(float height) => skillList.Height = fullHeight - height;

    public void SetEmpty(bool empty) => (characterInfoBase.Active, emptyText.Object.Active) = (!empty, empty);

    /// <summary>
    /// True if there are candidates to select, false if the list is empty. The text only appears
    /// while SetEmpty(true) holds.
    /// </summary>
    public void SetEmptyMessage(bool targetExit) => emptyText.Value = Localize.I.Get(targetExit ? EmptyKey : NoTargetKey);

    public void SwitchView()
    {
        defenseSuitabilityDetail.Object.Active = !defenseSuitabilityDetail.Object.Active;
        skillList.Object.Active = !defenseSuitabilityDetail.Object.Active;
    }
}
