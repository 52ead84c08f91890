namespace Quorvin.Match.AtBatDrama;

using Quorvin.Characters;
using Quorvin.Match.Game.Play;
using Quorvin.Model;

/// One of the two who face each other, in all the poses that her animation shows.
public sealed class StageCharacter : Component
{
    const float Near = 1.2f, Lean = 5;

    [Layout] readonly LiveFigure[] poses = null!;
    [Layout] readonly Rect sight = null!;

    /// How she may wait for the pitch. Who bats has her own way; who throws waits in another one each time, since she is seen so often.
    [Layout] readonly LiveFigure[] waits = null!;

    /// How she may begin to throw. Who bats stays as she is.
    [Layout] readonly LiveFigure[] windups = [];

    /// In which of them she does her utmost, and in which she has lost. In the others she has the face of the layout.
    [Layout] readonly LiveFigure[] efforts = null!, losses = null!;

    /// Where she looks after the ball.
    [Layout] readonly LiveFigure outcome = null!;

    /// How she may throw or swing, which is the pose of the outcome.
    [Layout] readonly string[] styles = null!;

    /// What the last of the poses may be: one after the other, for each duel the next one.
    [Layout] readonly string[] joys = [];

    static readonly PerWorld<int> Duels = new(() => 0);

    /// What she does instead when she bunts.
    [Layout] readonly string[] buntPoses = [];

    string?[] usual = [];
    bool bunts, throws, isTurned;
    int way, girl;
    DuelFaces? faces;

    LiveFigure Windup => windups[girl % windups.Length];

    /// To bunt there is only one way.
    LiveFigure Shown => throws ? Windup : waits[bunts ? 0 : way];

    /// <param name="isTurned">All around her is mirrored, but for what is written on her.</param>
    /// <param name="isClose">The eye is near her, and no longer level.</param>
    public void Frame(bool isTurned, bool isClose)
    {
        this.isTurned = isTurned;
        (sight.Scale, sight.Rotation) = (new(isClose ? Near : 1), isClose ? Lean : 0);
        foreach (var pose in AllPoses) pose.Rect.Scale = new(isTurned ? -1 : 1, 1);
    }

    IEnumerable<LiveFigure> AllPoses => poses.Union(waits).Union(windups);

    protected override void OnCreated() => usual = Array.ConvertAll(poses, pose => pose.Pose);

    public void Bunt(bool bunts)
    {
        this.bunts = bunts;
        Wait();
        for (int i = 0; i < buntPoses.Length; i++) poses[i].Pose = bunts ? buntPoses[i] : usual[i];
    }

    void Wait()
    {
        foreach (var wait in waits.Concat(windups)) wait.Object.Active = wait == Shown;
    }

    int WayOf(ICharacter? character) => character?.SkinCharacter is not { } card ? 0
        : windups.Length > 0 ? ((int)card.Element + Duels.Value) % waits.Length : (int)BattingStyles.Of(card);

    /// <param name="ease">How well things go for her, 0 for neither way.</param>
    public void Set(ICharacter? character, bool isOwn, int ease)
    {
        (way, girl, throws) = (WayOf(character), character?.CharacterProfileId ?? 0, false);
        usual[Array.IndexOf(poses, outcome)] = StyleOf(girl);
        faces = character?.SkinCharacter == null ? null : DuelFaces.Of(character);
        Wait();
        foreach (var pose in AllPoses)
        {
            var shot = ShotOf(pose, character, isOwn, ease);
            if (shot.Person != pose.Person) pose.Leave();
            pose.Shot = shot;
        }
        if (joys.Length > 0) Duels.Value++;
    }

    /// Has workers draw her, so that she is there when she comes up.
    public void Prepare(ICharacter? character, bool isOwn, int ease)
    {
        if (character == null) return;
        foreach (var pose in poses.Except(waits).Prepend(waits[WayOf(character)])) LiveFigure.Prepare(ShotOf(pose, character, isOwn, ease), pose.Rect.Size);
    }

    /// She can be seen as she waits.
    public Task WaitIsDrawn => Shown.Make();

    /// The same for all that the pitch may make of her.
    public Task PitchIsDrawn => Task.WhenAll(poses.Except(waits).Concat(windups.Length > 0 ? [Windup] : []).Select(pose => pose.Make()));

    /// The duel is over, and nobody needs her pictures.
    public void Leave()
    {
        foreach (var pose in AllPoses) pose.Leave();
    }

    /// The next pitch comes.
    /// <param name="isCornered">It may be the last one.</param>
    public void Await(bool isCornered)
    {
        if (faces == null) return;
        Shown.Shot = isCornered ? DuelFaces.Show(Shown.Shot, faces.Cornered) : Shown.Shot with { Eyes = "serious" };
    }

    /// Has workers draw how she will begin the last pitch.
    public void PrepareWindup(bool isCornered)
    {
        if (faces == null) return;
        Windup.Shot = DuelFaces.Show(Windup.Shot, isCornered ? faces.Cornered : "serious");
        Windup.Make();
    }

    public void WindUp()
    {
        throws = true;
        Wait();
    }

    /// The ball is hit, and she can't know yet what comes of it.
    public void WatchBall()
    {
        if (faces == null) return;
        outcome.Shot = DuelFaces.Show(outcome.Shot, "serious");
        outcome.Make();
    }

    // Who begins to throw like another one ends in another way.
    string StyleOf(int girl) => styles[girl / Math.Max(windups.Length, 1) % styles.Length];

    // They look at each other, whatever hand they use.
    Shot ShotOf(LiveFigure pose, ICharacter? character, bool isOwn, int ease)
    {
        var shot = FieldLight.Nearby(pose.Shot.Of(character, isOwn) with { Mirrored = isTurned });
        if (joys.Length > 0 && pose == poses[^1]) shot = shot with { Pose = joys[Duels.Value % joys.Length] };
        if (character?.SkinCharacter is not { } look) return shot;
        if (pose == outcome && !bunts) shot = shot with { Pose = StyleOf(character.CharacterProfileId) };
        var hers = DuelFaces.Of(character);
        return waits.Contains(pose) || windups.Contains(pose) ? DuelFaces.Show(shot, hers.Waiting(ease))
            : efforts.Contains(pose) ? DuelFaces.Show(shot, hers.Effort)
            : losses.Contains(pose) ? DuelFaces.Show(shot, hers.Sorry)
            : shot.Expression == "laugh" ? Bearing.Glad(shot, look) : shot;
    }
}
