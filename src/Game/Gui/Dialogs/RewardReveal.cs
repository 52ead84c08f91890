using System.Numerics;

namespace Quorvin.GUI;

/// Reveals rewards one after another, as large as the available space allows. Their names are hidden where they would be too small to read.
public sealed class RewardReveal : Component
{
    const int MostAbreast = 5;
    const float Largest = 1.4f, Legible = 0.8f, CellSize = 108, Gap = 16, GapOfNames = 52, HeightOfNames = 48;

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
            icon.Rect.Pop(i);
        }
        Fit();
    }

    /// The space that this many rewards need in their normal size, with names.
    public static Vector2 RoomFor(int amount)
    {
        int rows = Rows(amount, MostAbreast), columns = Rows(amount, rows);
        return new(columns * (CellSize + GapOfNames), rows * (CellSize + HeightOfNames + Gap) - Gap);
    }

    static int Rows(int amount, int columns) => (amount + columns - 1) / Math.Max(1, columns);

    /// Has to be called again after a change of size.
    public void Fit()
    {
        if (shown == 0) return;
        bool named = Arrange(GapOfNames, HeightOfNames) >= Legible;
        if (!named) Arrange(Gap, 0);
        foreach (var icon in Icons) icon.Find("giftName")!.Active = named;
    }

    /// <returns>The scale of the rewards.</returns>
    float Arrange(float gap, float names)
    {
        place.Gap = new(gap, Gap + names);
        place.Padding = place.Padding with { Bottom = names };
        place.Columns = Enumerable.Range(1, shown).MaxBy(Scale);
        place.Rect.Scale = new(Scale(place.Columns));
        return Scale(place.Columns);

        float Scale(int columns)
        {
            var room = Rect.Size / (new Vector2(columns, Rows(shown, columns)) * (place.Cell + place.Gap) - new Vector2(0, Gap));
            return Math.Min(Largest, Math.Min(room.X, room.Y));
        }
    }

    public void Complete()
    {
        foreach (var icon in Icons) icon.CompleteTweens();
    }
}
