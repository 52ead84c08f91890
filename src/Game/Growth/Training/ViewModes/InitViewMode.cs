namespace Quorvin.Scene.CharacterTraining;

/// Loads the data that the screen needs. No other view opens before.
public sealed class InitViewMode : BaseViewMode
{
    static readonly Dictionary<string, CharacterTrainingScene.ViewModeTab> viewModeTable = new()
    {
        [ViewModeName.Levelup] = CharacterTrainingScene.ViewModeTab.Levelup,
        [ViewModeName.Awakening] = CharacterTrainingScene.ViewModeTab.Awakening,
        [ViewModeName.Skill] = CharacterTrainingScene.ViewModeTab.Skill,
        [ViewModeName.SkillAcquisition] = CharacterTrainingScene.ViewModeTab.SkillAcquisition,
    };

    // The campaign may have begun or ended in the meantime.
    public override void OnEnter() => NetworkManager.I.Connect(new(new StoriesTask(), new CharactersLevelupCampaignTask()) { OnSuccess = UpdateView });

    void UpdateView()
    {
        Context.levelupSetupView.SetLevelupCampaignMagnification();
        Context.trainingScene.ChangeViewModeTab(viewModeTable[Context.firstViewModeName]);
    }
}
