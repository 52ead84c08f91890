using SkiaSharp;

namespace Quorvin.Scene.MatchResult;

/// A member of the line-up, and how her level rises.
public sealed class DeckCharacter : Component
{
    const float ColourTime = 0.75f, ScaleTime = 1, Enlarged = 1.5f;
    const string LevelUpSe = "se_036";

    [Layout] readonly CharacterListItem thumbnail = null!;
    [Layout] readonly SceneObject animationLevelUpLogo = null!, levelMaxText = null!, levelView = null!;
    [Layout] readonly Text level = null!;
    [Layout] readonly SKColor levelUpTextColor;
    [Layout] readonly TrustPointUp trustPoint = null!;

    Character? characterData;
    Action? completeLevelUpCallback;
    int before, nextLevel;

    public bool IsSomebody => characterData != null;

    public void Set(Character? character, int experience, Action? onCompleteLevelUp = null)
    {
        (characterData, completeLevelUpCallback) = (character, onCompleteLevelUp);
        thumbnail.Object.Active = levelView.Active = character != null;
        if (character == null) return;
        thumbnail.SetCharacter(character, skinOn: true);
        // The card may be a new one by the time that her level rises.
        (before, nextLevel) = (character.level, character.GetLevelFromTotalExp(character.exp + experience));
        level.Value = $"{before}";
        levelMaxText.Active = character.IsMaxLevel();
        level.Object.Active = !levelMaxText.Active;
    }

    public void PlayAnimation()
    {
        if (characterData == null) return;
        if (levelMaxText.Active || before >= nextLevel)
        {
            completeLevelUpCallback?.Invoke();
            return;
        }
        animationLevelUpLogo.Active = true;
        level.ColourTo(levelUpTextColor, ColourTime);
        level.Rect.ScaleTo(Enlarged, ScaleTime).From();
        Tweens.Number(before, nextLevel, nextLevel * 0.1f + 1.4f, value => level.Value = $"{(int)value}", level).Then(() => completeLevelUpCallback?.Invoke());
        AudioManager.I.PlaySe(LevelUpSe);
    }

    public void ShowTrust(int point, Action onComplete)
    {
        animationLevelUpLogo.Active = false;
        trustPoint.SetData(point, onComplete);
    }

    public void Complete()
    {
        level.Object.CompleteTweens();
        trustPoint.Complete();
    }
}
