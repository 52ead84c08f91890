namespace Quorvin.Match.AtBatDrama;

using Quorvin.Characters;
using Quorvin.Model;

/// One of the two who face each other, in all the poses that her animation shows.
public sealed class StageCharacter : Component
{
    [Layout] readonly LiveFigure[] poses = null!;

    /// How she may wait for the pitch: each girl has her own way. The first one is the first of the poses.
    [Layout] readonly LiveFigure[] waits = null!;

    /// In which of them she does her utmost, and in which she has lost. In the others she has the face of the layout.
    [Layout] readonly LiveFigure[] efforts = null!, losses = null!;

    /// Where she sees what has become of it.
    [Layout] readonly LiveFigure outcome = null!;

    /// What the last of the poses may be: one after the other, for each duel the next one.
    [Layout] readonly string[] joys = [];

    static readonly PerWorld<int> Duels = new(() => 0);

    /// What she does instead when she bunts.
    [Layout] readonly string[] buntPoses = [];

    string?[] usual = [];
    bool bunts;
    int way;
    DuelFaces? faces;

    /// Of her ways to wait. To bunt there is only one.
    int Shown => bunts ? 0 : way;

    protected override void OnCreated() => usual = Array.ConvertAll(poses, pose => pose.Pose);

    public void Bunt(bool bunts)
    {
        this.bunts = bunts;
        Wait();
        for (int i = 0; i < buntPoses.Length; i++) poses[i].Pose = bunts ? buntPoses[i] : usual[i];
    }

    void Wait()
    {
        foreach (var (i, wait) in waits.Index()) wait.Object.Active = i == Shown;
    }

    int WayOf(ICharacter? character) => (character?.CharacterProfileId ?? 0) % waits.Length;

    /// <param name="ease">How well things go for her, 0 for neither way.</param>
    public void Set(ICharacter? character, bool isOwn, int ease)
    {
        way = WayOf(character);
        faces = character?.SkinCharacter == null ? null : DuelFaces.Of(character);
        Wait();
        foreach (var pose in poses.Union(waits))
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
        foreach (var pose in poses.Skip(1).Prepend(waits[WayOf(character)])) LiveFigure.Prepare(ShotOf(pose, character, isOwn, ease), pose.Rect.Size);
    }

    /// The next pitch comes.
    /// <param name="isCornered">It may be the last one.</param>
    public void Await(bool isCornered)
    {
        if (faces == null) return;
        var wait = waits[Shown];
        wait.Shot = isCornered ? DuelFaces.Show(wait.Shot, faces.Cornered) : wait.Shot with { Eyes = "serious" };
    }

    /// Has workers draw how she will face the last pitch.
    public void PrepareReady(bool isCornered)
    {
        if (faces == null || Shown == 0) return;
        waits[0].Shot = DuelFaces.Show(waits[0].Shot, isCornered ? faces.Cornered : "serious");
        LiveFigure.Prepare(waits[0].Shot, waits[0].Rect.Size);
    }

    /// However she has waited: now she stands as one has to.
    public void GetReady()
    {
        way = 0;
        Wait();
    }

    /// The ball is hit, or it is past.
    public void See(bool isGood)
    {
        if (faces == null) return;
        outcome.Shot = DuelFaces.Show(outcome.Shot, isGood ? faces.Sure : "gasp");
        if (!outcome.Object.ActiveInTree) LiveFigure.Prepare(outcome.Shot, outcome.Rect.Size);
    }

    // They look at each other, whatever hand they use.
    Shot ShotOf(LiveFigure pose, ICharacter? character, bool isOwn, int ease)
    {
        var shot = pose.Shot.Of(character, isOwn) with { Mirrored = false };
        if (joys.Length > 0 && pose == poses[^1]) shot = shot with { Pose = joys[Duels.Value % joys.Length] };
        if (character?.SkinCharacter is not { } look) return shot;
        var hers = DuelFaces.Of(character);
        return waits.Contains(pose) ? DuelFaces.Show(shot, hers.Waiting(ease))
            : efforts.Contains(pose) ? DuelFaces.Show(shot, hers.Effort)
            : losses.Contains(pose) ? DuelFaces.Show(shot, hers.Sorry)
            : shot.Expression == "laugh" ? Bearing.Glad(shot, look) : shot;
    }
}
