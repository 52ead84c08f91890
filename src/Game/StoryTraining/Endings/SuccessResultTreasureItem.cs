/*
 * Shows a closed treasure box and opens it on demand. Init derives the pictures, sound, bonus text
 * and amount from the reward, and must run before Open, which uses the stored sound and count.
 * Open is a coroutine that ends when the lid is up and the amount is written.
 */
using System.Collections;
using Quorvin.Model.Enum;
using Quorvin.Model.Master;

namespace Quorvin.Success;

/// A treasure box from a run, with its contents.
public sealed class SuccessResultTreasureItem : Component
{
    const float LidRise = 34, OpeningTime = 0.25f;

    [Layout] readonly GiftableObjectIcon giftableIcon = null!;
    [Layout] readonly Image treasureBoxUpper = null!, treasureBoxBottom = null!;
    [Layout] readonly Text amount = null!, bonusText = null!;
    [Layout] readonly SceneObject bonus = null!;
    [Layout] readonly Group light = null!;

    Sound sound;
    int count;

    /// <summary>
    /// Turns true only after the lid has stopped, not when Open starts.
    /// </summary>
    public bool IsOpen { get; private set; }

    /// <param name="percentage">The bonus on club budget for a good grade.</param>
    public void Init(EpisodeReward reward, int percentage)
    {
        var rank = TreasureRankExtension.ToTreasureRank(reward.treasureRank);
        // The lower-case name of the rank is part of the picture paths, so Gold leads to gold-top
        // and gold-bottom.
        string name = $"{rank}".ToLowerInvariant();
        (treasureBoxUpper.Picture, treasureBoxBottom.Picture) =
            (Picture.Find($"ui/training/boxes/{name}-top"), Picture.Find($"ui/training/boxes/{name}-bottom"));
        sound = rank switch { TreasureRank.Gold => Sound.Present, TreasureRank.Silver => Sound.Star, _ => Sound.Press };
        bonus.Active = reward.IsBudget && percentage > 100;
        // The percentage includes the base amount: 120 is shown as 20, and at 100 or less the
        // bonus stays hidden.
        bonusText.Value = Localize.I.Format("StoryTrainingBudgetUp", percentage - 100);
        count = reward.AmountAt(percentage);
        giftableIcon.SetGiftItem(reward.GiftableType, reward.rewardId, 0);
    }

    public IEnumerator Open()
    {
        AudioManager.I.PlaySe(sound);
        giftableIcon.Object.Active = true;
        giftableIcon.Object.Rect.Pop();
        // This isn't awaited, so the light fades in while the lid rises.
        light.FadeTo(1, OpeningTime);
        // The target is relative to the lid's present position, so Open must run once per box.
        yield return treasureBoxUpper.Rect.MoveTo(treasureBoxUpper.Rect.Position + new System.Numerics.Vector2(0, LidRise), OpeningTime);
        amount.Value = count > 1 ? $"×{count:N0}" : "";
        IsOpen = true;
    }
}
