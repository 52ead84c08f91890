/*
 * Builds one round of visits from the clips marked for random play. The first birthday chooses
 * between a free shuffle of everybody and turns among the listed girls, and its end time goes into
 * each element. Girls without a profile setting drop out.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.MyPage.EasterEgg;

/// Decides who plays which animation next.
public sealed class BirthdayJackPlayList(BirthdayJackLibrarian librarian, Random random)
{
    readonly List<CommonAsset> clips = librarian.commonAssets.FindAll(asset => asset.useForRandom);

    /// Empty without girls or animations.
    public IEnumerable<AnimationQueueElement> Make(IReadOnlyList<BirthdaySetting> available, IEnumerable<CharacterProfile> everybody)
    {
        // The list must not be empty, or this throws.
        var first = available[0];
        if (first.appearAll) return Shuffled(everybody.Where(profile => profile.constancy).SelectMany(profile => ClipsOf(profile.id, first.EndTime)));
        var people = first.appearMultipleCharacters ? available.SelectMany(setting => setting.appearProfileIds)
            : available.Select(setting => setting.profileId);
        return InTurns(people, first.EndTime);
    }

    /// One animation for each girl, then the next for each.
    IEnumerable<AnimationQueueElement> InTurns(IEnumerable<int> people, DateTime end)
    {
        var hands = people.GroupBy(id => id).Select(same => Shuffled(same.SelectMany(id => ClipsOf(id, end)))).Where(hand => hand.Count > 0).ToList();
        hands = Shuffled(hands);
        // Hands [a1, a2] and [b1, b2] give a1, b1, a2, b2. A girl listed twice holds each clip
        // twice, but the turns stop at the number of clips.
        return Enumerable.Range(0, clips.Count).SelectMany(turn => hands.Where(hand => turn < hand.Count).Select(hand => hand[turn]));
    }

    IEnumerable<AnimationQueueElement> ClipsOf(int profileId, DateTime end) =>
        librarian.profileSettings.Find(setting => setting.profileId == profileId) is { } profile
            ? clips.Select(clip => new AnimationQueueElement(profile, clip, end)) : [];

    List<T> Shuffled<T>(IEnumerable<T> items) => [.. items.OrderBy(_ => random.Next())];
}
