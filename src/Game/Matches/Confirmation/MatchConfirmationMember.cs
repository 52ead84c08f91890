/*
 * Fills one row of a team list with a starter's number, position, condition, bonus, name and card.
 * Init fills the whole row, while SetBattingOrder alone leaves one that shows just a number. The
 * layout of the name depends on the misplacement and debut tags, so Init and SetDebut both call
 * ShowName after changing a tag. ShowName reads the current state of both tags and the profile
 * kept from Init.
 */
using Quorvin.Match;

namespace Quorvin.Scene;

/// A starter in the list of a team.
public sealed class MatchConfirmationMember : Component
{
    const float AboveTag = 34, Alone = 54;

    Model.Master.CharacterProfile? profile;

    [Layout] readonly Text battingOrder = null!, nameText = null!, scoreBonus = null!;
    [Layout] readonly PositionMark positionIcon = null!;
    [Layout] readonly ConditionMark conditionIcon = null!;
    /// Draws the player's attention to a starter in bad form.
    [Layout] readonly Animator conditionDownAnimator = null!;
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly SceneObject somebody = null!, favoriteIconObject = null!, skillConversionTarget = null!, debut = null!, fit = null!;

    /// <param name="bonus">In tenths of a percent.</param>
    public void Init(MatchConfirmationUser.MatchTeamCharacter member, int bonus)
    {
        // This switches somebody off, so it must come before the next line, or the girl would stay
        // hidden.
        SetBattingOrder(member.battingOrder);
        somebody.Active = true;
        positionIcon.Position = (Position.Index)member.position;
        positionIcon.Object.Active = positionIcon.Position is >= Position.Index.Pitcher and <= Position.Index.Right;
        fit.Active = member.lostInPlace > 0;
        fit.Find<Text>("label").Value = Localize.I.Format("MatchConfirmationMisplaced", member.lostInPlace);
        ShowCondition(member.condition);
        scoreBonus.Object.Active = bonus != 0;
        scoreBonus.Value = MatchCommon.GetPercentString(bonus);
        var card = Master.Character.CreateCharacterByCharacterId(member.characterId, 1);
        // Without a card for this id, the row keeps its former profile, name and list item, though
        // number, position, condition and bonus are already new.
        if (card == null) return;
        (card.awakedCount, card.condition) = (member.awakedCount, member.condition);
        // Skin, uniform and hall of fame mark come from the member's own character; without one,
        // the card keeps the values it was created with.
        if (member.Character is { } shown) (card.skinCharacterId, card.uniform, card.isHallOfFame) = (shown.skinCharacterId, shown.uniform, shown.isHallOfFame);
        profile = card.ProfileMaster;
        ShowName();
        characterListItem.SetCharacter(card, skinOn: true);
        characterListItem.HidePosition();
    }

    /// <summary>
    /// If the lowest level were 1, condition 1 would play "Worst", 2 "Bad" and 3 or more "Idle".
    /// The icon is hidden outside the range of levels.
    /// </summary>
    void ShowCondition(int condition)
    {
        var (worst, best) = (SharedConstants.I.condition.levelMin, SharedConstants.I.condition.levelMax);
        conditionIcon.Condition = (Model.Enum.Condition)condition;
        conditionIcon.Object.Active = condition >= worst && condition <= best;
        conditionDownAnimator.Play(condition <= worst ? "Worst" : condition == worst + 1 ? "Bad" : "Idle");
    }

    /// Shows only a number for a girl whom the player doesn't know.
    public void SetBattingOrder(int number)
    {
        battingOrder.Value = $"{number}";
        somebody.Active = false;
    }

    public void SetFavoriteIcon(bool shown) => favoriteIconObject.Active = shown;

    /// Marks a girl who plays her first match.
    public void SetDebut(bool shown)
    {
        debut.Active = shown;
        ShowName();
    }

    /// If there is a tag, it takes the second line.
    void ShowName()
    {
        bool isTagged = fit.Active || debut.Active;
        nameText.Value = (isTagged ? profile?.FullName : profile?.StackedName) ?? "";
        nameText.Rect.Height = isTagged ? AboveTag : Alone;
    }

    public void SetSkillConversion(bool shown) => skillConversionTarget.Active = shown;
}
