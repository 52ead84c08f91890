/*
 * Shows the experience gained by starters and bench, and runs their level animations.
 * InitializeDeckMember has to come first, because it settles for each slot whether the girl learns
 * or rises, which the counts and PlayLevelupAnimation read. Each rising girl's callback lowers the
 * shared counter, and IsDone waits for zero.
 */
namespace Quorvin.Scene.MatchResult;

/// Shows the experience that the line-up gained in the match.
public sealed class DeckCharacterComponent : Component
{
    [Layout] readonly Text textRewardExperience = null!;
    [Layout] readonly DeckCharacter[] starters = [], bench = [];

    int moving;

    /// All animations are over.
    public bool IsDone => moving == 0;

    public bool AnybodyLearns => Members.Any(member => member.Learns);
    public int Risen => Members.Count(member => member.RisesInLevel);
    public bool AnybodyRises => Risen > 0;

    IEnumerable<DeckCharacter> Members => starters.Concat(bench);

    public void ShowDeckMember(bool shown) => Object.Active = shown;

    public void InitializeDeckMember(int experienceGained, Team? team)
    {
        textRewardExperience.Value = $"+{experienceGained:N0}";
        Fill(starters, team?.GetStartingMembers() ?? []);
        Fill(bench, team?.GetBenchMembers() ?? []);

        void Fill(DeckCharacter[] places, List<TeamCharacter> members)
        {
            foreach (var (i, place) in places.Index()) {
                // Places beyond the members, or all of them without a team, get a null character
                // and show nobody.
                var member = members.ElementAtOrDefault(i);
                place.Set(member?.Character, member?.Position ?? Position.Index.None, experienceGained);
            }
        }
    }

    public void PlayLevelupAnimation()
    {
        var rising = Members.Where(member => member.RisesInLevel).ToArray();
        // Set before the animations start, as their callbacks count it down. Girls who only fill
        // their bar aren't included, so IsDone doesn't wait for them.
        moving = rising.Length;
        foreach (var member in Members.Where(member => member is { Learns: true, RisesInLevel: false })) member.Learn();
        foreach (var member in rising) member.PlayAnimation(() => moving--);
    }

    /// Shows the final state at once.
    public void Complete()
    {
        foreach (var member in Members) member.Complete();
    }
}
