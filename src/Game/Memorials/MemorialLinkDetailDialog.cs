/*
 * Fills the texts from one link and shows the effect panel that fits its type, if there is one.
 * Show hands each panel to ShowEffect together with a callback that fills it. The answer is false
 * whether the player uses the button or the back key.
 */
using Quorvin.Model.Master;
using MemorialLink = Quorvin.Model.MemorialLink;

namespace Quorvin.Scene;

/// The girl who is linked to a card, and the effect.
public sealed class MemorialLinkDetailDialog : DialogBase<MemorialLinkDetailDialog, MemorialLink, bool>
{
    [Layout] readonly CharacterDetailMemorialLinkThumbnail thumbnailComponent = null!;
    [Layout] readonly Text titleText = null!, nameText = null!, levelText = null!, effectText = null!;
    [Layout] readonly LinkEffectStatusComponent statuses = null!;
    [Layout] readonly LinkEffectSkillComponent skills = null!;
    [Layout] readonly LinkEffectPositionComponent positions = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(() => Close(false));

    protected override void OnBackEvent() => Close(false);

    public override void Show(MemorialLink link)
    {
        thumbnailComponent.SetCharacterOnly(link);
        titleText.Value = link.IsPhotoLink ? Localize.I.Get("MemorialLinkTypePhoto") : link.LinkType.TypeText();
        // The name comes from the linked character if there is one, else from the profile id in
        // the link. If both lead nowhere, it stays empty.
        nameText.Value = (link.LinkCharacter?.CharacterMaster?.GetCharacterProfile()
            ?? Manager.Master.CharacterProfile.Get(link.CharacterProfileId))?.FullName ?? "";
        levelText.Value = link.IsPhotoLink ? "" : Localize.I.Format("MemorialLinkLevel", link.levelAffectedLinkCharaExcessCount);
        effectText.Value = link.IsPhotoLink ? Localize.I.Get("MemorialLinkPhotoKept") : link.LinkType.TypeDescription(link.levelAffectedLinkCharaExcessCount);
        // The full name is needed because MemorialLink alone means the alias above, not the master
        // type.
        ShowEffect(statuses, link.LinkType == Model.Master.MemorialLink.Type.Status, () => statuses.Set(link));
        ShowEffect(skills, link.LinkType == Model.Master.MemorialLink.Type.Skill, () => skills.Set(link));
        ShowEffect(positions, link.LinkType == Model.Master.MemorialLink.Type.Suitability, () => positions.Set(link));
    }

    /// <summary>
    /// The callback doesn't run for a hidden panel, which keeps its old content.
    /// </summary>
    static void ShowEffect(Component effect, bool shown, Action fill)
    {
        effect.Object.Active = shown;
        if (shown) fill();
    }
}
