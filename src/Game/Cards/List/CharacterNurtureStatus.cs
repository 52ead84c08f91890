/*
 * Fills a panel with one member's card, level, excesses and two alternative pages, values and
 * growth. The panel starts empty through Init, and SetCharacterinfo then fills both pages at once,
 * so the page button only has to swap which one is visible. The chosen page stays as it is when
 * another member is shown, until Init returns to the values.
 */
using Quorvin.Card;

namespace Quorvin.Scene;

/// A summary of how far a member has been raised.
public sealed class CharacterNurtureStatus : Component
{
    [Layout] readonly Image picture = null!;
    [Layout] readonly Text nameText = null!, levelText = null!, excessesText = null!;
    [Layout] readonly SceneObject someone = null!, nobody = null!, excess = null!;
    [Layout] readonly Button pageButton = null!, characterRelationCheckButton = null!;
    [Layout] readonly NurtureGrowthPage growthPage = null!;
    [Layout] readonly MemberValues valuesPage = null!;
    [Layout] readonly MemorialLinkFooter memorialLinkFooter = null!;

    /// <summary>
    /// The member shown last, for the relation dialog. It is null until SetCharacterinfo runs, and
    /// Init leaves it unchanged.
    /// </summary>
    Character? model;

    /// False in lists that must not lead to another screen.
    public bool MemorialLinkAvailable { get; set; }

    protected override void OnCreated()
    {
        characterRelationCheckButton.OnOneClick(() => CharacterRelationCheckerDialog.Open(model!));
        pageButton.OnClick(() => ShowPage(growth: !growthPage.Object.Active));
        Init();
    }

    /// <summary>
    /// Exactly one of the two pages is visible after this call.
    /// </summary>
    void ShowPage(bool growth) => (growthPage.Object.Active, valuesPage.Object.Active) = (growth, !growth);

    /// Shows an empty panel.
    public void Init()
    {
        ShowPage(growth: false);
        ShowSomeone(false);
        Get<MemberCard>()!.Rarity = RarityEnum.N;
        nameText.Value = Localize.I.Get("MemberChoose");
        valuesPage.Clear();
    }

    void ShowSomeone(bool there)
    {
        someone.Active = picture.Object.Active = there;
        nobody.Active = !there;
    }

    public void SetCharacterinfo(Character character)
    {
        model = character;
        ShowSomeone(true);
        var card = Get<MemberCard>()!;
        (card.Rarity, card.Position) = (character.Rarity, character.CharacterMaster?.MarkedPosition ?? Position.Index.None);
        picture.Picture = character.SkinCharacter is { } shown ? CardPictures.Of(shown, view: CardView.Wide) : null;
        (nameText.Value, levelText.Value) = (character.ProfileMaster?.FullName ?? "", $"{character.Level}");
        int breaks = character.Excesses.Count();
        // With no excess the whole block is hidden, so the text set below for a count of 0 is not
        // seen.
        excess.Active = breaks > 0;
        excessesText.Value = Localize.I.Format("LevelUpCurrentExceedCount", breaks);
        valuesPage.Show(character);
        growthPage.Show(character);
        // MemorialLinkAvailable is read only here, so set it before calling SetCharacterinfo.
        // Members below or above UR never get the footer.
        memorialLinkFooter.Object.Active = MemorialLinkAvailable && character.Rarity == RarityEnum.UR;
        if (memorialLinkFooter.Object.Active) memorialLinkFooter.Set(character);
    }
}
