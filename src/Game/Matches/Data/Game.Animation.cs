/*
 * Spreads the scenes of a match over its half-innings. SetAnimationInfo first lets each
 * half-inning choose its at-bat; SelectAnimationType then goes through the match in four stretches
 * and looks for at most one pick-up and one cut-in in each. Both searches accept only half-innings
 * whose animationType is still None, so an earlier choice takes a half-inning away from the later
 * ones. Those left over may become announcements.
 */
namespace Quorvin.Match.Data;

// Decides how the half-innings are shown.
public sealed partial class Game
{
    public readonly List<ulong> CutInCharacterIdList = []; // the players who are featured in them

    public void SetAnimationInfo()
    {
        innings.ForEach(inning => inning.SelectAnimationAtBat());
        SelectAnimationType();
    }

    void SelectAnimationType()
    {
        // The ranges count half-innings from 0: 0 to 5 are the first three innings, 6 to 9 the
        // fourth and fifth, 10 to 13 the sixth and seventh, and 14 onward the rest.
        SelectPickUpAnimation(0, 6);
        SelectCutInAnimation(0, 6);
        bool middle = SelectPickUpAnimation(6, 4);
        SelectCutInAnimation(6, 4);
        // The fourth to seventh innings share one pick-up.
        if (!middle) SelectPickUpAnimation(10, 4);
        SelectCutInAnimation(10, 4);
        SelectPickUpAnimation(14, innings.Count);
        SelectCutInAnimation(14, innings.Count);
        foreach (var inning in innings)
        {
            if (inning.CanAnnouncement) inning.animationType = AnimationType.Announcement;
            string kind = inning.animationType switch { AnimationType.Pickup => "個別演出", AnimationType.Cutin => "カットイン演出", _ => "演出なし" };
            Log.Info($"{(inning.IsTop ? "Top" : "Bottom")} of inning {inning.number}: {kind}");
        }
    }

    bool SelectPickUpAnimation(int from, int count)
    {
        var candidates = innings.Skip(from).Take(count).Where(inning => inning.CanPickup).ToList();
        var mine = candidates.FindAll(inning => inning.IsPlayerTurn);
        var theirs = candidates.FindAll(inning => !inning.IsPlayerTurn);
        // The first run of the game beats a tying or leading one, of which the latest counts. At
        // each step, the player's halves come before the rival's.
        var chosen = mine.Find(IsFirstPoint) ?? theirs.Find(IsFirstPoint) ?? mine.FindLast(IsTurn) ?? theirs.FindLast(IsTurn)
            ?? mine.FirstOrDefault() ?? theirs.FirstOrDefault();
        // When animations are skipped, the rival's runs don't get a scene.
        if (chosen == null || skipMatchAnimation && chosen is { IsPlayerTurn: false, IsOffenceScored: true }) return false;
        Feature(chosen, skipMatchAnimation ? AnimationType.Cutin : AnimationType.Pickup);
        return true;
    }

    void SelectCutInAnimation(int from, int count)
    {
        var candidates = innings.Skip(from).Take(count).Where(inning => inning.CanCutin).ToList();
        if ((candidates.Find(inning => inning.IsPlayerTurn) ?? candidates.FirstOrDefault()) is { } chosen) Feature(chosen, AnimationType.Cutin);
    }

    void Feature(Inning inning, AnimationType type)
    {
        inning.animationType = type;
        // Either way this is a member of the player's side: the batter in her own half, the
        // pitcher in the rival's.
        CutInCharacterIdList.Add(inning.IsPlayerTurn ? inning.animationAtBat!.Batter.memberId : inning.animationAtBat!.Pitcher.memberId);
    }

    static bool IsFirstPoint(Inning inning) => inning.animationAtBat!.IsOffenceFirstPoint();

    static bool IsTurn(Inning inning) => inning.animationAtBat!.IsOffenceReversed() || inning.animationAtBat!.IsOffenceEqualized();
}
