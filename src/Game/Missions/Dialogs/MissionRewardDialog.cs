namespace Quorvin.Dialog;

/// Shows the rewards that the player has just received.
public sealed class MissionRewardDialog : RewardDialog<MissionRewardDialog, IEnumerable<GiftableReward>>
{
    const int MostWithWords = 10, MostLines = 4;
    const float Gap = 16;

    float heightOfOthers;
    int kinds;
    string newThing = "";

    [Layout] readonly Text words = null!;

    protected override void OnCreated() => heightOfOthers = Rect.Height - rewards.Rect.Height;

    public override void Show(IEnumerable<GiftableReward> received)
    {
        words.Value = "";
        GiftableReward[] merged = [.. GiftableReward.Merge(received)];
        kinds = merged.Length;
        Reveal(merged);
        newThing = ItemDescription.UseOfNew(merged);
        Quote([]);
    }

    /// Adds the messages of the senders and the uses of new items: each once, and only as many as
    /// are easy to read. False when there is no room beside many rewards.
    public bool Quote(IEnumerable<string> lines)
    {
        if (kinds > MostWithWords) return false;
        words.Value = string.Join('\n', lines.Append(newThing).Where(line => line != "").Distinct().Take(MostLines));
        if (words.Value == "") return true;
        rewards.Rect.Height = RewardReveal.RoomFor(kinds).Y;
        rewards.Fit();
        float others = heightOfOthers + rewards.Rect.Height + Gap;
        words.Rect.Height = Math.Min(DialogLayout.TallestFrame - others, words.Measure(Axis.Y).Preferred);
        Rect.Height = others + words.Rect.Height;
        return true;
    }
}
