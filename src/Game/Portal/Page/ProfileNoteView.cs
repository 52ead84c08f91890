/*
 * Fills in a girl's names and trust, and lets the player make her the partner. Set stores the
 * profile id, and both button callbacks read that field when pressed, so the single registration
 * in OnCreated serves whichever girl was set last. Whether she is the partner is not stored here:
 * IsFavorite compares her id with the player's My Page data at every call.
 */
namespace Quorvin.Scene.CharacterPortalDetail;

/// Her name, her trust in the player, and whether she is the partner.
public sealed class ProfileNoteView : Component
{
    [Layout] readonly Text characterNameText = null!, alphabetCharacterNameText = null!, trustRankText = null!;
    [Layout] readonly Marks trustSteps = null!;
    [Layout] readonly Button helpButton = null!;
    [Layout] readonly ToggleButton myPageFavoriteButton = null!;

    int characterProfileId;

    protected override void OnCreated()
    {
        (characterNameText.Value, alphabetCharacterNameText.Value) = ("", "");
        helpButton.OnOneClick(() => GuideDialog.OpenCharacterProfile(characterProfileId));
        myPageFavoriteButton.Set(_ => ChooseFavorite());
    }

    public void Set(int profileId)
    {
        characterProfileId = profileId;
        var master = Master.CharacterProfile.Get(profileId);
        (characterNameText.Value, alphabetCharacterNameText.Value) = (master?.FullName ?? "", master?.AboveName() ?? "");
        var trust = Player.CharacterProfiles.GetOrCreateByProfileId(profileId);
        trustRankText.Value = $"{trust.trustRank}";
        trustSteps.ShowTrust(profileId, trust.Step);
        SetMypageFavoriteState();
    }

    public void SetMypageFavoriteState() => myPageFavoriteButton.SetState(IsFavorite);

    bool IsFavorite => Player.Mypage.Data?.mypage?.playerTrustedCharacterProfileId == characterProfileId;

    void ChooseFavorite()
    {
        // Missing My Page data counts as already chosen, so the press then makes no partner
        // request.
        bool already = IsFavorite || Player.Mypage.Data?.mypage == null;
        // Redraws the toggle from the stored data at once; MakePartner gets the same method as its
        // callback.
        SetMypageFavoriteState();
        if (!already) HomeGirls.MakePartner(characterProfileId, null, SetMypageFavoriteState);
    }
}
