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
    protected override void OnCreated()
    {
        Own(Player.CharacterProfiles.OnUpdateAsObservable().Where(_ => profileId != 0).Subscribe(_ => Refresh()));
        characterDetailView.OnSupporterWanted = characterTrustPanelView.FindSupporter;
    }

    protected override void SceneStart(Argument? argument)
    {
        profileId = argument?.ProfileId ?? Model.Character.DefaultCharacterProfileId;
        Refresh();
        if (!TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterTrust)) Explain();
    }

    public void Refresh()
    {
        characterDetailView.Refresh(profileId);
        characterTrustPanelView.Refresh(profileId);
    }

    void Explain() => TutorialCommentaryDialog.OpenAsObservable(
    [
        CommentaryData.Parts(characterTrustPanelView.NextStep), CommentaryData.Words("characterTrust1", position: CommentaryPosition.Right),
        CommentaryData.Parts(characterTrustPanelView.NearestSupporter), CommentaryData.Words("characterTrust2", position: CommentaryPosition.Right),
        CommentaryData.Parts(characterDetailView.Object), CommentaryData.Words("characterTrust3", position: CommentaryPosition.Right),
    ]).Subscribe(_ => TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterTrust, true));
}
