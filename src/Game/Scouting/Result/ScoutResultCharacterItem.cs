namespace Quorvin.GUI;

/// The card of somebody who has just come. She may be sent away again at once.
public sealed class ScoutResultCharacterItem : Component
{
    [Layout] readonly CharacterListItemRectangular characterRectangular = null!;
    [Layout] readonly SceneObject soldText = null!, unselectableBgObject = null!, copyTag = null!;
    [Layout] readonly CardGlow light = null!;

    public ICharacter Model => characterRectangular.Model!;
    public bool IsSold { get; private set; }

    public bool IsSellable => Model.CharacterMaster is { } card && !card.IsMaterial() && card.Rarity < RarityEnum.SSR;

    /// The school may need her by now: in the line-up, or as the partner.
    public bool IsSelectable => IsSellable && Model is Character girl && PlayerClubLife.I.MayLeave(girl);

    public void SetCharacter(ICharacter model)
    {
        characterRectangular.SetCharacter(model, skinOn: true);
        characterRectangular.SetConditionActive(false); // on the first day nobody minds
        light.Rarity = model.Rarity;
        light.Object.Active = model.Rarity >= RarityEnum.SSR;
    }

    public void MarkNew(bool on) => characterRectangular.SetNewIcon(on);

    /// Merged with another card of hers, this one makes her stronger.
    public void MarkCopy()
    {
        copyTag.Active = true;
        characterRectangular.Get<CardLegend>()!.Use = Localize.I.Format("ScoutCopyUse", Model.ProfileMaster?.firstName);
    }

    // Every tap counts, however quick.
    public void OnClick(Action callback) => characterRectangular.GetButton().OnClick(callback);
    public void OnLongPress(Action callback) => characterRectangular.GetButton().OnLongPress(callback);

    /// <param name="number">Her place among those chosen, from 1; 0 when she isn't.</param>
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
        copyTag.Active = false;
    }
}
