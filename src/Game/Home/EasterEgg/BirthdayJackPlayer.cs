using System.Collections;
using System.Numerics;

namespace Quorvin.Scene.MyPage.EasterEgg;

/// Celebrates a girl's birthday on the home screen: the main animation once, then small visitors all day.
public sealed class BirthdayJackPlayer : Component
{
    const string UsualLightupKey = "motion00";
    const float LeastMusic = 0.1f;

    static readonly PerWorld<BirthdayJackDay> Today = new(() => new());

    readonly List<Sequence> running = [];

    [Layout] readonly SceneObject frontRect = null!, behindRect = null!;

    bool musicLowered;

    public static bool HasJack { get => Today.Value.HasJack; private set => Today.Value.HasJack = value; }

    /// While the music is turned down, the back key is blocked, so that the player doesn't leave by accident.
    public static bool BlockBackKey { get => Today.Value.BlockBackKey; private set => Today.Value.BlockBackKey = value; }

    /// The main animation has started on this visit. The home screen reads and resets this.
    public static bool PlayedOneShotAnimation { get => Today.Value.PlayedOneShotAnimation; set => Today.Value.PlayedOneShotAnimation = value; }

    public static List<BirthdaySetting> AvailableJackList => Today.Value.Available;

    public static bool EnableJack => SettingManager.BirthdayAnimationOn;

    /// The main animation is due. A girl then appears on the home screen, even if the player has turned that off.
    public static bool EnableMyPageSwitch => EnableJack && HasJack && AvailableJackList.Exists(setting => !GetMarkAsPlayed(setting.eventId));

    public bool IsPlayedLoopAnimation { get; private set; }

    public static bool GetMarkAsPlayed(int eventId) => BirthdayJackHistory.IsPlayed(eventId);
    public static void SetMarkAsPlayed(int eventId) => BirthdayJackHistory.Add(eventId);

    public void SetActive(bool enable) => frontRect.Active = behindRect.Active = enable;

    /// Checks whose birthday it is, and downloads the assets for it.
    public IEnumerator CheckAndDownLoadBirthdayJack()
    {
        HasJack = false;
        Today.Value.PlayList = new(Today.Value.PlayList.Where(element => element.EndTime >= TimeManager.Now));
        // The list of birthdays comes with the other downloads, or is loaded now.
        yield return Fetch([BirthdayJackLibrarian.Path]);
        if (BirthdayJackLibrarian.I is not { } librarian) yield break;
        Today.Value.Available = librarian.GetAvailableJack();
        if (AvailableJackList.Count == 0) yield break;
        HasJack = true;
        yield return Fetch([.. AvailableJackList.SelectMany(setting => setting.GetAssetNames()).Concat(librarian.GetCommonAssetNames()).Distinct()]);
    }

    static Wait Fetch(string[] paths) => Wait.For(done => AssetBundleManager.DownloadAssetBundlesByResourcePaths(paths, done, e =>
    {
        Log.Error($"The birthday's voices didn't come: {e.Message}");
        done();
    }, LoadingScreen.ScreenType.Transparent));

    /// Ends after the main animation; the visitors continue.
    public IEnumerator Play()
    {
        if (AvailableJackList.Count == 0) yield break;
        if (AvailableJackList[0] is var first && GetMarkAsPlayed(first.eventId)) Begin(LoopPlay());
        else yield return first.onceAnimationOnly ? OneShotLogoOnly(first) : OneShotPlay(first);
    }

    IEnumerator OneShotLogoOnly(BirthdaySetting day)
    {
        if (Place(day.onceAnimationPrefabPath, frontRect) is not { } logo) yield break;
        logo.OnCompleteAnimation = RestoreBgmVolume;
        BeginOnce(day);
        yield return logo.PlayWithoutCharacter();
    }

    IEnumerator OneShotPlay(BirthdaySetting day)
    {
        // With two birthdays on one day, neither girl comes first.
        if (AvailableJackList is [var one, var other] && one.eventId != other.eventId) yield break;
        if (Place(day.onceAnimationPrefabPath, frontRect) is not { } once) yield break;
        if (!day.hideCharacterInOnceAnimation) LightUp(day);
        once.OnCompleteAnimation = () =>
        {
            RestoreBgmVolume();
            Begin(LoopPlay());
        };
        BeginOnce(day);
        yield return once.PlayWithInterval(0, isRightPitching: true, isRightBatting: true, 0);
    }

    void BeginOnce(BirthdaySetting day)
    {
        SetMarkAsPlayed(day.eventId);
        FadeBgmVolume();
        PlayedOneShotAnimation = true;
    }

    /// Puts the light on the birthday girl.
    void LightUp(BirthdaySetting day)
    {
        var librarian = BirthdayJackLibrarian.I!;
        string key = day.lightupCommonMotionKey == "" ? UsualLightupKey : day.lightupCommonMotionKey;
        if (librarian.commonAssets.Find(asset => asset.name == key) is not { } clip || Place(clip.path, LayerOf(clip)) is not { } girl) return;
        float[] place = day.requireDoubleCharacter ? librarian.positionDouble : librarian.positionFirst;
        girl.Rect.Position = new Vector2(place[0], place[1]);
        var profile = librarian.profileSettings.Find(setting => setting.profileId == day.profileId) ?? new() { profileId = day.profileId };
        Begin(day.requireDoubleCharacter
            ? girl.PlayDoubleCharactersAnimation()
            : girl.PlayWithInterval(profile.profileId, profile.rightHandedPitching, profile.rightHandedBatting, 0));
    }

    IEnumerator LoopPlay()
    {
        IsPlayedLoopAnimation = true;
        var librarian = BirthdayJackLibrarian.I!;
        yield return Wait.Seconds(librarian.waitTimeToStart);
        while (AvailableJackList.Find(setting => setting.Available) is { } day)
        {
            if (Today.Value.PlayList.Count == 0)
                Today.Value.PlayList = new(new BirthdayJackPlayList(librarian, World.Random).Make(AvailableJackList, Master.CharacterProfile.ObjectList));
            if (!Today.Value.PlayList.TryDequeue(out var next)) yield break;
            float pause = float.Lerp(librarian.randomWaitTimeMin, librarian.randomWaitTimeMax, World.Random.NextSingle());
            if (Place(next.Clip.path, LayerOf(next.Clip)) is not { } clip)
            {
                yield return Wait.Seconds(pause);
                continue;
            }
            clip.MuteProfileVoice(day.muteRandomAnimationVoice);
            yield return clip.PlayWithInterval(next.Profile.profileId, next.Profile.rightHandedPitching, next.Profile.rightHandedBatting, pause);
        }
    }

    void Begin(IEnumerator steps) => running.Add(Run(steps));

    SceneObject LayerOf(CommonAsset clip) => clip.place == PlaceType.Front ? frontRect : behindRect;

    /// Null when there is no such animation.
    static BirthdayJackAnimationController? Place(string path, SceneObject layer) =>
        path == "" ? null : ResourceManager.I.LoadObject<SceneObject>(path)?.Copy<BirthdayJackAnimationController>(layer);

    void FadeBgmVolume()
    {
        float full = SettingManager.BgmValue, low = BirthdayJackLibrarian.I!.fadeBgmVolumeTo;
        if (full < LeastMusic || full < low) return;
        BlockBackKey = musicLowered = true;
        Tweens.Number(full, low, BirthdayJackLibrarian.I.fadeBgmTime, SetMusic, this);
    }

    void RestoreBgmVolume() =>
        Tweens.Number(AudioManager.I.BgmVolume, SettingManager.BgmValue, BirthdayJackLibrarian.I!.fadeBgmTime, SetMusic, this).Then(GiveBack);

    static void SetMusic(float volume) => AudioManager.I.BgmVolume = volume;

    void GiveBack()
    {
        if (musicLowered) SetMusic(SettingManager.BgmValue);
        BlockBackKey = musicLowered = false;
    }

    /// Called when another screen covers the home screen: all visitors leave.
    public void Clear()
    {
        Today.Value.PlayList.Clear();
        IsPlayedLoopAnimation = false;
        running.ForEach(steps => steps.Stop());
        running.Clear();
        frontRect.DestroyChildren();
        behindRect.DestroyChildren();
    }

    // Restores the music and the back key, in case the home screen closes during the main animation.
    protected override void OnDestroyed() => GiveBack();
}
