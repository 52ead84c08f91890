using Quorvin.Scene.CharacterTrustDetail;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// A girl's trust board: what trust has brought her, and the road ahead.
[TipsTag("common")]
[SceneManifest("CharacterTrustDetail", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterTrustDetailScene : SceneBase<CharacterTrustDetailScene, CharacterTrustDetailScene.Argument>
{
    public sealed record Argument(int ProfileId);

    [Layout] readonly CharacterDetailView characterDetailView = null!;
    [Layout] readonly CharacterTrustPanelView characterTrustPanelView = null!;

    int profileId;

    // Whatever changes a girl says so: growth, supporters, skills.
    protected override void OnCreated() => Own(Player.CharacterProfiles.OnUpdateAsObservable().Where(_ => profileId != 0).Subscribe(_ => Refresh()));

    protected override void SceneStart(Argument? argument)
    {
        profileId = argument?.ProfileId ?? Model.Character.DEFAULT_CHARACTER_PROFILE_ID;
        Refresh();
        if (!TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterTrust)) Explain();
    }

    public void Refresh()
    {
        characterDetailView.Refresh(profileId);
        characterTrustPanelView.Refresh(profileId);
    }

    // The words stand above, for the road and the skills lie below.
    void Explain() => TutorialCommentaryDialog.OpenAsObservable(
    [
        Say("characterTrust1"), CommentaryData.Parts(characterTrustPanelView.NextStep), Say("characterTrust3"),
        CommentaryData.Parts(characterDetailView.Object), Say("characterTrust4"),
        CommentaryData.Parts(characterTrustPanelView.NearestSupporter), Say("characterTrust6"), CommentaryData.Parts(characterDetailView.Object), Say("characterTrust8"),
    ]).Subscribe(_ => TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterTrust, true));

    static CommentaryData Say(string key) => CommentaryData.Words(key, position: CommentaryPosition.Upside);
}
