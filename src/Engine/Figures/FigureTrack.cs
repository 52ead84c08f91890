/*
 * Plays queued moves in order, each until the next one's After on the track's clock. The first
 * never waits. Listeners called by a move may change the track, so Step checks afterwards that its
 * move is still in front.
 */
namespace Quorvin.Engine;

/// Animations that follow each other.
sealed class FigureTrack
{
    readonly List<FigureMove> moves = [];
    float time;
    bool posed;

    public FigureMove Add(FigureMove move)
    {
        moves.Add(move);
        return move;
    }

    public void Step(float seconds, Poser poser)
    {
        // Each plays up to the moment at which the next one begins.
        for (; moves.Count > 1 && moves[1].After <= time + seconds; time = moves[0].After)
        {
            // At time 0.9 with After 1 and a step of 0.25, the old move gets 0.1 and the new one
            // 0.15.
            var (last, left) = (moves[0], Math.Max(0, moves[1].After - time));
            last.Step(left);
            if (moves.Count < 2 || moves[0] != last) return;
            seconds -= left;
            moves.RemoveAt(0);
            Leave(last, poser);
        }
        if (moves.Count == 0) return;
        time += seconds;
        var move = moves[0];
        // Asked before the step, so that the final pose is still taken.
        bool moved = !posed || move.Moves;
        move.Step(seconds);
        if (!moved || moves.Count == 0 || moves[0] != move) return;
        poser.Pose(move.Clip, move.Moment);
        posed = true;
    }

    public void End(Poser poser)
    {
        if (moves.Count == 0) return;
        var last = moves[0];
        moves.Clear();
        Leave(last, poser);
    }

    void Leave(FigureMove move, Poser poser)
    {
        posed = false;
        poser.Reset(move.Clip);
        move.End();
    }
}
