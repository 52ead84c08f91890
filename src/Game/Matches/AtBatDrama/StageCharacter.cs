namespace Quorvin.Match.AtBatDrama;

using Quorvin.Characters;
using Quorvin.Match.Game.Play;
using Quorvin.Model;

/// The batter or pitcher in a duel, in all poses of her animation.
public sealed class StageCharacter : Component
{
    const float Near = 1.2f, Lean = 5;

    [Layout] readonly LiveFigure[] poses = null!;
    [Layout] readonly Rect sight = null!;

    /// Poses while she waits for the pitch. A batter keeps her own; a pitcher changes hers each time, since she is seen so often.
    [Layout] readonly LiveFigure[] waits = null!;

    /// Poses at the beginning of a throw. Empty for the batter.
    [Layout] readonly LiveFigure[] windups = [];

    /// The poses in which she makes her greatest effort, and those in which she has lost. In all others she has the expression of
    /// the layout.
    [Layout] readonly LiveFigure[] efforts = null!, losses = null!;

    /// The pose in which she looks after the ball.
    [Layout] readonly LiveFigure outcome = null!;

    /// The ways to throw or swing, used for the pose of the outcome.
    [Layout] readonly string[] styles = null!;

    /// The ways to celebrate in the last pose. They take turns from duel to duel.
    [Layout] readonly string[] joys = [];

    static readonly PerWorld<int> Duels = new(() => 0);

    /// The poses that replace the others for a bunt.
    [Layout] readonly string[] buntPoses = [];

    string?[] usual = [];
    bool bunts, throws, isTurned;
    int way, girl;
    DuelFaces? faces;

    LiveFigure Windup => windups[girl % windups.Length];

    /// There is only one pose for a bunt.
    LiveFigure Shown => throws ? Windup : waits[bunts ? 0 : way];

    /// <param name="isTurned">Everything about her is mirrored, except for text.</param>
    /// <param name="isClose">The view is close to her and tilted.</param>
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

    /// <param name="ease">How well things go for her; 0 is neutral.</param>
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

    /// Has workers draw her before she is shown.
    public void Prepare(ICharacter? character, bool isOwn, int ease)
    {
        if (character == null) return;
        foreach (var pose in poses.Except(waits).Prepend(waits[WayOf(character)])) LiveFigure.Prepare(ShotOf(pose, character, isOwn, ease), pose.Rect.Size);
    }

    /// Done when her waiting pose is drawn.
    public Task WaitIsDrawn => Shown.Make();

    /// Done when all poses that may follow the pitch are drawn.
    public Task PitchIsDrawn => Task.WhenAll(poses.Except(waits).Concat(windups.Length > 0 ? [Windup] : []).Select(pose => pose.Make()));

    /// Releases her pictures after the duel.
    public void Leave()
    {
        foreach (var pose in AllPoses) pose.Leave();
    }

    /// Prepares her for the next pitch.
    /// <param name="isCornered">Whether this pitch may end the duel against her.</param>
    public void Await(bool isCornered)
    {
        if (faces == null) return;
        Shown.Shot = isCornered ? DuelFaces.Show(Shown.Shot, faces.Cornered) : Shown.Shot with { Eyes = "serious" };
    }

    /// Has workers draw the windup for the last pitch.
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

    /// The ball has been hit, and she can't know the result yet.
    public void WatchBall()
    {
        if (faces == null) return;
        outcome.Shot = DuelFaces.Show(outcome.Shot, "serious");
        outcome.Make();
    }

    // Girls with the same windup get different ends of the throw.
    string StyleOf(int girl) => styles[girl / Math.Max(windups.Length, 1) % styles.Length];

    // They look at each other, whichever hand they use.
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
