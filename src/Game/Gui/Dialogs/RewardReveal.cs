using System.Numerics;

namespace Quorvin.GUI;

/// Lets rewards jump out one after the other, as large as their place allows. A few of them say what they are.
public sealed class RewardReveal : Component
{
    const int MostNamed = 4;
    const float Largest = 1.4f, Gap = 16, GapOfNames = 72, HeightOfNames = 48;

    int shown;

    [Layout] readonly Grid place = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;

    public IEnumerable<SceneObject> Icons => place.Object.Children;

    public bool IsMoving => Icons.Any(icon => icon.HasTweens());

    public void Show(IEnumerable<MatchReward> rewards) => Show(rewards.Select(reward => new GiftableReward(reward)));

    public void Show(IEnumerable<GiftableReward> rewards)
    {
        place.Object.DestroyChildren();
        GiftableReward[] all = [.. rewards];
        shown = all.Length;
        foreach (var (i, reward) in all.Index())
        {
            var icon = rewardIcon.Object.Copy<GiftableObjectIcon>(place.Object);
            icon.SetGiftItem(reward);
            icon.Object.Find("giftName")!.Active = shown <= MostNamed;
            icon.Rect.Pop(i);
        }
        Fit();
    }

    /// After a change of its size, too.
    public void Fit()
    {
        if (shown == 0) return;
        float names = shown <= MostNamed ? HeightOfNames : 0;
        place.Gap = new(names > 0 ? GapOfNames : Gap, Gap);
        place.Padding = place.Padding with { Bottom = names };
        place.Columns = Enumerable.Range(1, shown).MaxBy(Scale);
        place.Rect.Scale = new(Scale(place.Columns));

        float Scale(int columns)
        {
            var cells = new Vector2(columns, (shown + columns - 1) / columns);
            var room = Rect.Size / (cells * (place.Cell + place.Gap) + new Vector2(0, names - Gap));
            return Math.Min(Largest, Math.Min(room.X, room.Y));
        }
    }

    public void Complete()
    {
        foreach (var icon in Icons) icon.CompleteTweens();
    }
}
