/*
 * Shows one position of the nine with the card chosen for it, and reports taps to its scene.
 * SetCharacter is the only place that changes Model, and it refreshes the whole view from it, with
 * null for an empty position. Position has to be set before Renew, which searches for cards that
 * suit it.
 */
using Quorvin.Card;

namespace Quorvin.Scene;

/// One of the dream nine, or an empty position.
public sealed class OrderCharacter : Component
{
    [Layout] readonly Image picture = null!;
    [Layout] readonly SceneObject empty = null!, next = null!, joined = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly PositionMark positionImage = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly SkillIndicatorList skills = null!;

    public Action? OnSelect { get; set; }
    public ICharacter? Model { get; private set; }

    public Position.Index Position
    {
        get;
        set
        {
            field = value;
            positionImage.Position = value;
        }
    }

    /// The first empty position.
    public bool IsNext { set => next.Active = value; }

    protected override void OnCreated()
    {
        Get<Button>().OnOneClick(() => OnSelect?.Invoke());
        // Holding shows the details of the girl, so it does nothing on an empty position.
        Get<Button>().OnLongPress(() =>
        {
            if (Model != null) CharacterDetailDialog.Open(new(Model) { DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter });
        });
    }

    public void SetCharacter(ICharacter? girl)
    {
        Model = girl;
        empty.Active = girl == null;
        rarity.Object.Active = girl != null;
        rarity.Rarity = girl?.CharacterMaster?.Rarity ?? RarityEnum.N;
        picture.Picture = girl?.CharacterMaster is { } card ? CardPictures.Of(card) : null;
        joined.Active = girl != null && Player.AssortmentMyOrder.HasJoined(girl.CharacterProfileId);
        nameText.Value = girl?.ProfileMaster?.CardName ?? "";
        // Inborn skills are left out, and without any others the list is hidden.
        Model.Master.Skill[] learned = [.. (girl?.Skills ?? []).Where(skill => !skill.isInborn).Masters()];
        skills.Object.Active = learned.Length > 0;
        skills.SetSkills([.. learned], learned.Length);
    }

    /// Her card may have changed, or may no longer exist.
    public void Renew()
    {
        // A card with Id 0 stays as it is. Others are looked up by id among the player's current
        // cards for this position; if one is gone, a new card made from the same master takes its
        // place, so the slot doesn't become empty.
        if (Model is { Id: not 0 } girl)
            SetCharacter(AssortmentLineupBuilder.GetFilteredCharacters(Position).Find(card => card.id == girl.Id) ?? girl.CharacterMaster!.CreateCharacter(1));
    }
}
