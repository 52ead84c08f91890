/*
 * Draws what all kinds of links have in common and leaves the effect to the abstract Show of each
 * kind. SetLink is the entry: it stores the link, draws it as locked or open, and calls Show only
 * for an open one. Raising a level goes through the board, which is found among the parents, and
 * changing the girl opens a dialog and then redraws the board. Both paths stop with a notice while
 * the trust is too low.
 */
using static Quorvin.Model.Master.MemorialLinkExtensions;

namespace Quorvin.Scene;

/// One of a card's links, with the linked girl if there is one. Each kind of link shows its own effect.
public abstract class MemorialBaseItem : Component
{
    const int Smile = 2;

    [Layout] readonly MemorialLinkIcon linkIcon = null!;
    [Layout] readonly MemorialLinkLevelText linkLevel = null!;
    [Layout] readonly Text kindText = null!, waitingText = null!;
    /// Shown while no girl is linked.
    [Layout] readonly Text? invitation;
    [Layout] readonly CharacterThumbnailBasis linkCharacterImage = null!;
    [Layout] readonly RoundSdFace memberIcon = null!;
    [Layout] readonly SceneObject lockBase = null!, unlockBase = null!, emptyMark = null!;
    [Layout] readonly Button unlockButton = null!, informationButton = null!, levelUpButton = null!, changeCharacterButton = null!, characterButton = null!,
        episodeButton = null!;

    protected MemorialLink Model { get; private set; } = null!;

    protected abstract string GuidePath { get; }

    protected virtual string Title => Model.LinkType.TypeText();

    /// <summary>
    /// Looked up at the first use and then kept, so the item must be under its board by then.
    /// </summary>
    protected MemorialLinkListView Board => field ??= Object.InParents<MemorialLinkListView>()!;

    protected override void OnCreated()
    {
        informationButton.OnOneClick(() => GuideDialog.Open(GuidePath));
        levelUpButton.OnOneClick(() => Board.LevelUp(Model));
        // Unlocking takes the same path as raising; the board and its dialog tell them apart by
        // IsLock.
        unlockButton.OnOneClick(() => Board.LevelUp(Model));
        changeCharacterButton.OnOneClick(ChangeCharacter);
        characterButton.OnOneClick(ChangeCharacter);
        episodeButton.OnOneClick(() => MemorialLinkStoryDialog.Open(Model));
    }

    /// <param name="untied">The link before it was created.</param>
    public void SetLink(MemorialLink link, bool untied)
    {
        // Must come first, since Title and Show read the link from Model.
        Model = link;
        // A link just created is still drawn as locked, until its thread is tied on the board.
        bool locked = link.IsLock || untied;
        (lockBase.Active, unlockBase.Active, characterButton.Object.Active) = (locked, !locked, !locked);
        emptyMark.Active = link.LinkCharacter == null;
        kindText.Value = Title;
        if (locked) linkIcon.SetEmptyIcon(link.MemorialLinkMaster!);
        else linkIcon.SetIcon(link);
        linkLevel.Object.Active = !locked;
        linkLevel.SetLevel(link);
        linkCharacterImage.Object.Active = !locked && link.LinkCharacter != null;
        // Stands in for the girl's picture when that is hidden, whether the link is locked or only
        // has no girl yet.
        memberIcon.Object.Active = !linkCharacterImage.Object.Active && link.IsMemberLink;
        if (memberIcon.Object.Active) memberIcon.Load(link.CharacterProfileId, Smile);
        if (locked)
        {
            string? name = Master.CharacterProfile.Get(link.CharacterProfileId)?.FullName;
            waitingText.Value = link.CharacterMemorialLink?.Condition is { TrustConditionValid: false } condition
                ? Localize.I.Format("MemorialLinkWaitingForTrust", name, condition.trustRank) : Localize.I.Format("MemorialLinkWaiting", name);
            // The controls of an open link aren't updated here, and Show isn't called.
            return;
        }
        linkCharacterImage.SetCharacter(link.LinkCharacter, skinOn: true);
        // Not every layout has this text; without it both assignments are skipped.
        invitation?.Object.Active = link.LinkCharacter == null && link.IsMemberLink;
        invitation?.Value = Localize.I.Format("MemorialLinkInvitation", Master.CharacterProfile.Get(link.CharacterProfileId)?.FullName);
        // Without a master record the comparison with null is false, which hides the button.
        episodeButton.Object.Active = link.CharacterMemorialLink?.LinkEpisodes.Count > 0;
        levelUpButton.Object.Active = !link.LevelMax && !link.IsPhotoLink;
        Show();
    }

    /// <summary>
    /// Draws the effect of this kind of link. SetLink calls it last, with Model set and the link
    /// open.
    /// </summary>
    protected abstract void Show();

    void ChangeCharacter()
    {
        // Too little trust is explained at once, instead of opening a list of girls.
        if (Model.CharacterMemorialLink?.Condition is { TrustConditionValid: false } condition) TellTrust(condition, "MemorialLinkTrustLinkBody");
        else MemorialLinkCharacterChangeDialog.Ask(Model, _ => Board.Show());
    }

    /// <param name="what">What more trust would allow.</param>
    public static void TellTrust(Model.Master.CharacterMemorialLinkCondition condition, string key, string? what = null) =>
        OkCancelDialog.OpenSimpleDialog(Localize.I.Get("MemorialLinkTrustTitle"),
            Localize.I.Format(key, Master.CharacterProfile.Get(condition.characterProfileId)?.FullName, condition.trustRank, condition.trustLevel, what));
}
