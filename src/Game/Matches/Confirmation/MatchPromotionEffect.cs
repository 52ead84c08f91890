/*
 * Shows a character's pictures over lowered music until a click or automatic play closes them.
 * InitEffect starts a two-second lock, after which FinishEffectClick can hide the object and, if
 * they are still unread, open the tips. OnDisabled brings the music back.
 */
using Quorvin.Match;
using Quorvin.Tutorial;
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene;

/// The captain of the school against which a higher rank is at stake. The first time it is explained.
public sealed class MatchPromotionEffect : Component
{
    const float BgmVolumeDucking = 0.1f, noFinishSecond = 2;
    const string TipsKey = "TutorialTipsC11";
    const int notYetRead = 0, alreadyRead = 1;

    [Layout] readonly Button finishEffect = null!;
    [Layout] readonly Image characterImageBg = null!, characterImage = null!;

    bool isFinishOk, isDucking;
    float bgmVolumeNormal;

    /// The explanation is open.
    public bool IsDualingTips { get; private set; }

    protected override void OnCreated() => finishEffect.OnOneClick(FinishEffectClick);

    public void InitEffect(Character? character)
    {
        Object.Active = true;
        isFinishOk = false;
        After(noFinishSecond, () =>
        {
            isFinishOk = true;
            if (MatchPreference.IsAutomaticLapsPlayingMatch) FinishEffectClick();
        });
        // The timer already runs, so the effect can be closed even without a character.
        if (character == null) return;
        (characterImageBg.Picture, characterImage.Picture) = (character.GetBackgroundSprite(), character.GetCharacterSprite());
        bgmVolumeNormal = AudioManager.I.BgmVolume;
        // Only louder music is lowered: 0.8 drops to 0.1, but 0.05 stays and needs no restoring.
        isDucking = bgmVolumeNormal > BgmVolumeDucking;
        if (isDucking) AudioManager.I.BgmVolume = BgmVolumeDucking;
    }

    public void FinishEffectClick()
    {
        if (!isFinishOk) return;
        Object.Active = false;
        // Automatic play skips the tips without marking them as read, so they can still come
        // later.
        if (MatchPreference.IsAutomaticLapsPlayingMatch || PrefUtil.GetInt(TipsKey, notYetRead) == alreadyRead) return;
        IsDualingTips = true;
        List<CommentaryData> pages =
        [
            CommentaryData.Picture(7), .. Enumerable.Range(1, 3).Select(page => CommentaryData.Words($"match_11c_{page}")),
        ];
        TutorialCommentaryDialog.Ask(pages, read =>
        {
            // Otherwise the tips come again next time.
            if (read) PrefUtil.SetInt(TipsKey, alreadyRead);
            IsDualingTips = false;
        });
    }

    protected override void OnDisabled()
    {
        if (isDucking) AudioManager.I.BgmVolume = bgmVolumeNormal;
        // Keeps a later disabling from setting an outdated volume.
        isDucking = false;
    }
}
