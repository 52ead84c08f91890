namespace Quorvin.GUI;

/// A new card, which can be sold at once.
public sealed class ScoutResultCharacterItem : Component
{
    [Layout] readonly CharacterListItemRectangular characterRectangular = null!;
    [Layout] readonly SceneObject soldText = null!, unselectableBgObject = null!, noteTag = null!;
    [Layout] readonly CardGlow light = null!;

    public ICharacter Model => characterRectangular.Model!;
    public bool IsSold { get; private set; }

    public bool IsSellable => Model.CharacterMaster is { } card && !card.IsMaterial() && card.Rarity < RarityEnum.SSR;

    /// False when the card is already needed, in the line-up or as the partner.
    public bool IsSelectable => IsSellable && Model is Character girl && PlayerClubLife.I.MayLeave(girl);

    public void SetCharacter(ICharacter model)
    {
        characterRectangular.SetCharacter(model, skinOn: true);
        characterRectangular.SetConditionActive(false); // irrelevant on the first day
        light.Rarity = model.Rarity;
        light.Object.Active = model.Rarity >= RarityEnum.SSR;
    }

    public void MarkNew(bool on) => characterRectangular.SetNewIcon(on);

    /// Marks a duplicate that can strengthen the girl's other card.
    public void MarkCopy()
    {
        Tag("ScoutCopy");
        characterRectangular.Get<CardLegend>()!.Use = Localize.I.Format("ScoutCopyUse", Model.ProfileMaster?.firstName);
    }

    /// Marks the other card of a girl who has come twice.
    /// <param name="playTogether">Both cards can be in the team at once.</param>
    public void MarkTwin(bool playTogether) => Tag(playTogether ? "ScoutTwin" : "ScoutTwinAlone");

    void Tag(string key)
    {
        noteTag.Active = true;
        noteTag.Find<Text>("label").Key = key;
    }

    // Accepts every tap, even in quick succession.
    public void OnClick(Action callback) => characterRectangular.GetButton().OnClick(callback);
    public void OnLongPress(Action callback) => characterRectangular.GetButton().OnLongPress(callback);

    /// <param name="number">Her number among the selected cards, starting at 1; 0 when she isn't selected.</param>
    public void SetSelection(int number, bool selectable)
    {
        characterRectangular.SetDeleteFlag(number > 0);
        characterRectangular.SetDeleteFlagNumber(number);
        unselectableBgObject.Active = !selectable;
        characterRectangular.SetLockVisible(!selectable, modified: false);
    }

    public void SetSoldFlag(bool sold)
    {
        IsSold = sold;
        soldText.Active = unselectableBgObject.Active = sold;
        characterRectangular.SetDeleteFlag(false);
        characterRectangular.SetNewIcon(false);
        noteTag.Active = false;
    }
}
