/*
 * Keeps both halves of a trust board on the same girl. SceneStart sets the profile id, and Refresh
 * hands it to the two views, at the start and after each update of the profiles. Explain comes
 * last, because it points at panels that the refresh creates and whose states it sets.
 */
using Quorvin.Scene.CharacterTrustDetail;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// A girl's trust board: what she has gained so far, and the next steps.
[TipsTag("common")]
[SceneManifest("CharacterTrustDetail", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterTrustDetailScene : SceneBase<CharacterTrustDetailScene, CharacterTrustDetailScene.Argument>
{
    public sealed record Argument(int ProfileId);

    [Layout] readonly CharacterDetailView characterDetailView = null!;
    [Layout] readonly CharacterTrustPanelView characterTrustPanelView = null!;

    int profileId;

    // Updates the view whenever the girl, her supporters or her skills change.
    protected override void OnCreated()
    {
        // The id is 0 until SceneStart has chosen a girl; updates before that are ignored.
        Own(Player.CharacterProfiles.OnUpdateAsObservable().Where(_ => profileId != 0).Subscribe(_ => Refresh()));
        characterDetailView.OnSupporterWanted = characterTrustPanelView.FindSupporter;
    }

    protected override void SceneStart(Argument? argument)
    {
        profileId = argument?.ProfileId ?? Model.Character.DefaultCharacterProfileId;
        Refresh();
    }

    public void Refresh()
    {
        characterDetailView.Refresh(profileId);
        characterTrustPanelView.Refresh(profileId);
        Explain();
    }

    /// Explains each part when it becomes useful.
    void Explain()
    {
        // Each refresh passes here, so a tip held back by an open dialog gets another chance at
        // the next one.
        if (DialogManager.FrontDialog != null) return;
        if (!TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterTrust))
            Explain(TutorialTipsType.CharacterTrust, characterTrustPanelView.NextStep, "characterTrust1");
        else if (characterTrustPanelView.FreePlace is { } place && !TutorialData.GetTipsDisplayed(TutorialTipsType.TrustSupporter))
            Explain(TutorialTipsType.TrustSupporter, place, "characterTrust2");
    }

    /// <summary>
    /// The tip is only marked as displayed once the commentary reports back; until then it stays
    /// due.
    /// </summary>
    static void Explain(TutorialTipsType tip, SceneObject part, string words) =>
        TutorialCommentaryDialog.OpenAsObservable([CommentaryData.Parts(part), CommentaryData.Words(words, position: CommentaryPosition.Right)])
            .Subscribe(_ => TutorialData.SetTipsDisplayed(tip, true));
}
