/*
 * Lists a player's pitches as copies of one item, the best under a label of its own and the others
 * numbered. Set builds the list anew each time and hides the component when there is nothing to
 * list.
 */
namespace Quorvin.Scene;

/// A pitcher's pitches, her out pitch first.
public sealed class BreakingBallDetail : Component
{
    [Layout] readonly SceneObject breakingBallsRoot = null!, breakingBallItemOrigin = null!;

    /// Players who don't pitch have none.
    public void Set(ICharacter character)
    {
        breakingBallsRoot.DestroyChildren();
        Object.Active = character.IsPitcher() && character.BreakingBalls.Count > 0;
        if (!Object.Active) return;
        var best = character.GetBestPitch();
        if (best != null) Add(Localize.I.Get("SpecialBall"), best);
        // With the IDs 3, 5 and 8, of which 8 is the best, 5 becomes number 1 and 3 number 2.
        // Without a best pitch, all of them are numbered.
        foreach (var (i, ball) in character.BreakingBalls.Where(ball => ball != best).OrderByDescending(ball => ball.breakingBallId).Index())
            Add(Localize.I.Format("BreakingBall", i + 1), ball);
    }

    void Add(string label, BreakingBall ball)
    {
        var item = breakingBallItemOrigin.Copy(breakingBallsRoot);
        item.Find<Text>("label").Value = label;
        item.Find<Text>("words").Value = Master.BreakingBall.Get(ball.breakingBallId)?.title ?? "";
    }
}
