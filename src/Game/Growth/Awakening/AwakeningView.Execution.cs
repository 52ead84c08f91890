namespace Quorvin.Scene;

// Performs the awakening.
public sealed partial class AwakeningView
{
    const string CallVoice = "voice_052";

    /// After these refusals the player reads the reason, and nothing has changed.
    static readonly List<Reason> HandlingErrorCodes =
    [
        Reason.NoBudget, Reason.LevelTooLow, Reason.NoAwakeningMaterials, Reason.NoAwakeningMembers, Reason.InLineUp,
    ];

    [Layout] readonly AwakeningMaterialAnimation materialAnimation = null!;
    [Layout] readonly AwakeningAnimation awakeningAnimation = null!;
    [Layout] readonly URAwakeningAnimation urAwakeningAnimation = null!;

    void Begin()
    {
        if (character == null || IsAnimationPlaying || !CanExecuteAwakening(character, awakeningMaterials!)) return;
        if (IsNeeded) AwakeningCancelledDialog.Open(character.id);
        // The page lists the cost. A question is needed only when something else is lost.
        else if (IsUR || awakeningMaterials!.CharacterIds().Count > 0)
            AwakeningConfirmDialog.Ask(new(character, awakeningMaterials!, Player.Item.Data), yes =>
            {
                if (yes) Execute();
            });
        else Execute();
    }

    /// Continues after the player has confirmed and has changed the line-up.
    public void Resume()
    {
        if (character != null && !IsNeeded && CanExecuteAwakening(character, awakeningMaterials!)) Execute();
    }

    void Execute()
    {
        IsAnimationPlaying = true;      // the back button is disabled until the server refuses, because the result must not be lost
        AudioManager.I.PauseBgm();
        PlayVoice(character!);
        List<ulong> stuffs = [.. awakeningMaterials!.CharacterIds()];
        var task = new CharactersAwakeTask(character!.id, awakening!.id, stuffs);
        NetworkManager.I.Connect(new(TrustDeepening.ReplaceBefore(stuffs, task, new MemorialLinkTask()))
        {
            OnSuccess = () =>
            {
                resultCharacter = task.Character!;
                DownloadAssetBundle(resultCharacter, GiveMaterials);
            },
            OnError = error =>
            {
                IsAnimationPlaying = false;
                AudioManager.I.ResumeBgm();
                NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
            },
        });
    }

    public static void PlayVoice(ICharacter character) => AudioManager.I.PlayVoiceProfile(character.CharacterProfileId, CallVoice, withDucking: false);

    public static void DownloadAssetBundle(ICharacter character, Action callback) =>
        AssetBundleManager.DownloadCharacterAssetsByCharacterIds([character.CharacterId], () =>
        {
            Log.Info($"The pictures of card {character.CharacterId} are fetched");
            callback();
        }, loadingScreenType: LoadingScreen.ScreenType.OpaqueWithTips);

    void GiveMaterials()
    {
        IsAnimationPlaying = true;
        materialAnimation.Play(materialRequirementList.FindAll(slot => slot.Object.Active), character!.CharacterMaster!, IsUR, PlayAnimation);
    }

    void PlayAnimation()
    {
        if (IsUR) urAwakeningAnimation.Play(character!, resultCharacter!);
        else awakeningAnimation.Play(character!, resultCharacter!);
    }

    // Repeated taps must open only one result.
    void GotoResultScene()
    {
        if (!IsAnimationPlaying) return;
        IsAnimationPlaying = false;
        awakeningAnimation.Object.Active = urAwakeningAnimation.Object.Active = false;
        contents.Active = false;    // the view still shows the girl as she was before
        StoryListReward.Dirarorev.Play(resultCharacter!.CharacterMaster?.awakeningEpisodeId ?? 0, ShowResult);
    }

    void ShowResult()
    {
        AwakeningResultDialog.Open(new(character!, resultCharacter!));
        onEndCallback?.Invoke();
    }
}
