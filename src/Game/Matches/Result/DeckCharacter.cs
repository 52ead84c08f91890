using SkiaSharp;

namespace Quorvin.Scene.MatchResult;

/// A member of the line-up with her rising level.
public sealed class DeckCharacter : Component
{
    const float ColorTime = 0.75f, ScaleTime = 1, Enlarged = 1.5f;

    [Layout] readonly CharacterListItem thumbnail = null!;
    [Layout] readonly SceneObject animationLevelUpLogo = null!, levelView = null!, risingLevel = null!;
    [Layout] readonly Text level = null!;
    [Layout] readonly Gauge headway = null!;

    /// Shown instead of her highest level if she can awaken.
    [Layout] readonly SceneObject goal = null!;

    [Layout] readonly SKColor levelUpTextColor;

    int before, nextLevel;
    float share;

    /// False if she has reached her highest level.
    public bool Learns { get; private set; }

    public bool RisesInLevel => Learns && before < nextLevel;

    /// <param name="place">Her position, if she isn't on the bench.</param>
    public void Set(Character? character, Position.Index place, int experience)
    {
        thumbnail.Object.Active = levelView.Active = character != null;
        Learns = experience > 0 && character?.IsMaxLevel() == false;
        if (character == null) return;
        thumbnail.SetCharacter(character, skinOn: true);
        if (place is >= Position.Index.Pitcher and <= Position.Index.Right) thumbnail.Object.InChildren<MemberCard>()?.Position = place;
        // Stored now, because the card may have been reloaded when her level rises.
        (before, nextLevel) = (character.level, character.GetLevelFromTotalExp(character.exp + experience));
        share = new LevelProgress(character, experience).Share;
        (level.Value, headway.Value) = ($"{before}", new LevelProgress(character, 0).Share);
        goal.Active = character.IsAbleToAwake();
        risingLevel.Active = !goal.Active;
        headway.Object.Active = !character.IsMaxLevel();
    }

    /// Fills the bar towards her next level.
    public void Learn() => Tweens.Number(headway.Value, share, ScaleTime, value => headway.Value = value, level);

    public void PlayAnimation(Action onComplete)
    {
        (animationLevelUpLogo.Active, headway.Object.Active) = (true, false);
        level.ColorTo(levelUpTextColor, ColorTime);
        level.Rect.ScaleTo(Enlarged, ScaleTime).From();
        Tweens.Number(before, nextLevel, nextLevel * 0.1f + 1.4f, value => level.Value = $"{(int)value}", level).Then(onComplete);
        AudioManager.I.PlaySe(Sound.LevelCount);
    }

    public void Complete() => level.Object.CompleteTweens();
}
