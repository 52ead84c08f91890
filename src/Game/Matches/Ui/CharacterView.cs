/*
 * Shows one player in a substitution comparison, or a message in her place. Set fills the card,
 * names, position, status, suitability and skills from the player, while Clear forgets her. Both
 * go through ShowEmpty, which shows the status only when the message is empty.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// One of the two who are compared for a substitution.
public sealed class CharacterView : Component
{
    [Layout] readonly CharacterListItem characterThumnail = null!;
    [Layout] readonly Text fullName = null!, asKnownAs = null!, emptyMessage = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly StatusRealTimeDisplay statusDetail = null!;
    [Layout] readonly SceneObject statusRoot = null!, skillRoot = null!, skillTitleOrigin = null!;
    [Layout] readonly SuitabilityList defenseSuitability = null!;

    public PlayerBase? Character { get; private set; }

    public void Set(PlayerBase player)
    {
        // The same member isn't drawn again, even if her data has changed. Clear resets Character
        // to null, so the next Set fills everything anew.
        if (Character?.memberId == player.memberId) return;
        Character = player;
        ShowEmpty("");
        var card = player.PlayerCharacter;
        characterThumnail.SetCharacter(card, skinOn: true);
        fullName.Value = card?.ProfileMaster?.FullName ?? "";
        asKnownAs.Value = card?.OwnCard()?.asKnownAs ?? "";
        position.Position = player.Position;
        statusDetail.ShowStatus(player);
        defenseSuitability.Set(card);
        // Titles of the previous player have to go first, because the loop only adds copies.
        skillRoot.DestroyChildren();
        // Highest grade first; skills without a master come last.
        foreach (var skill in player.CurrentTriggeredSkills.OrderByDescending(skill => skill.SkillMaster?.gradePoint))
            skillTitleOrigin.Copy<SkillTitle>(skillRoot).SetSkill(skill);
    }

    public void Clear(string message)
    {
        Character = null;
        ShowEmpty(message);
    }

    /// Where she can play, instead of what she can do.
    public void ShowSuitability(bool on) => (defenseSuitability.Object.Active, skillRoot.Active) = (on, !on);

    void ShowEmpty(string message)
    {
        emptyMessage.Value = message;
        statusRoot.Active = message == "";
    }
}
