namespace Quorvin.Scene;

// Awakens her.
public sealed partial class AwakeningView
{
    const string CallVoice = "voice_052";

    /// After these the player reads why, and nothing has changed.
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
        // The page says all that an awakening takes, but not what is lost with it.
        else if (IsUR || awakeningMaterials!.CharacterIds().Count > 0)
            AwakeningConfirmDialog.Ask(new(character, awakeningMaterials!, Player.Item.Data), yes =>
            {
                if (yes) Execute();
            });
        else Execute();
    }

    /// The player has agreed, and been to the line-up for it.
    public void Resume()
    {
        if (character != null && !IsNeeded && CanExecuteAwakening(character, awakeningMaterials!)) Execute();
    }

    void Execute()
    {
        IsAnimationPlaying = true;      // nothing may get lost, so there is no way back until the server has refused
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

    // However often the player taps, there is one result.
    void GotoResultScene()
    {
        if (!IsAnimationPlaying) return;
        IsAnimationPlaying = false;
        awakeningAnimation.Object.Active = urAwakeningAnimation.Object.Active = false;
        contents.Active = false;    // she isn't the one any more whom it shows
        StoryListReward.Dirarorev.Play(resultCharacter!.CharacterMaster?.awakeningEpisodeId ?? 0, ShowResult);
    }

    void ShowResult()
    {
        AwakeningResultDialog.Open(new(character!, resultCharacter!));
        onEndCallback?.Invoke();
    }
}
