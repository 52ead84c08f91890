namespace Quorvin.Match.AtBatDrama;

using Quorvin.Characters;
using Quorvin.Model;

/// One of the two who face each other, in all the poses that her animation shows.
public sealed class StageCharacter : Component
{
    [Layout] readonly Portrait[] poses = null!;

    /// How she may wait for the pitch: each girl has her own way. The first one is the first of the poses.
    [Layout] readonly Portrait[] waits = null!;

    /// What the last of the poses may be: one after the other, for each duel the next one.
    [Layout] readonly string[] joys = [];

    static readonly PerWorld<int> Duels = new(() => 0);

    /// What she does instead when she bunts.
    [Layout] readonly string[] buntPoses = [];

    string?[] usual = [];
    bool bunts;
    int way;

    protected override void OnCreated() => usual = Array.ConvertAll(poses, pose => pose.Pose);

    public void Bunt(bool bunts)
    {
        this.bunts = bunts;
        Wait();
        for (int i = 0; i < buntPoses.Length; i++) poses[i].Pose = bunts ? buntPoses[i] : usual[i];
    }

    void Wait()
    {
        foreach (var (i, wait) in waits.Index()) wait.Object.Active = i == (bunts ? 0 : way);
    }

    int WayOf(ICharacter? character) => (character?.CharacterProfileId ?? 0) % waits.Length;

    /// <param name="isTroubled">Things go badly for her side.</param>
    public void Set(ICharacter? character, bool isOwn, bool isTroubled = false)
    {
        way = WayOf(character);
        Wait();
        foreach (var pose in poses.Union(waits)) pose.Shot = ShotOf(pose, character, isOwn, isTroubled);
        if (joys.Length > 0) Duels.Value++;
    }

    /// Has workers draw her, so that she is there when she comes up.
    public void Prepare(ICharacter? character, bool isOwn, bool isTroubled)
    {
        if (character == null || !World.Drawn) return;
        foreach (var pose in poses.Skip(1).Prepend(waits[WayOf(character)]))
            CharacterStudio.Game.Picture(ShotOf(pose, character, isOwn, isTroubled)).Prepare(pose.Rect.Size * World.PixelScale);
    }

    // They look at each other, whatever hand they use. Until the pitch everybody keeps her own face, unless she has nothing to smile about.
    Shot ShotOf(Portrait pose, ICharacter? character, bool isOwn, bool isTroubled)
    {
        var shot = pose.Shot.Of(character, isOwn) with { Mirrored = false };
        if (joys.Length > 0 && pose == poses[^1]) shot = shot with { Pose = joys[Duels.Value % joys.Length] };
        return character != null && !isTroubled && waits.Contains(pose) ? Bearing.Tempered(shot, character) : shot;
    }
}
