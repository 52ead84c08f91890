namespace Quorvin.Match.AtBatDrama;

using Quorvin.Characters;
using Quorvin.Model;

/// One of the two who face each other, in all the poses that her animation shows.
public sealed class StageCharacter : Component
{
    [Layout] readonly Portrait[] poses = null!;

    /// What she does instead when she bunts.
    [Layout] readonly string[] buntPoses = [];

    string?[] usual = [];

    public SceneObject Figure => poses[0].Object;

    protected override void OnCreated() => usual = Array.ConvertAll(poses, pose => pose.Pose);

    public void Bunt(bool bunts)
    {
        for (int i = 0; i < buntPoses.Length; i++) poses[i].Pose = bunts ? buntPoses[i] : usual[i];
    }

    /// <param name="isTroubled">Things go badly for her side.</param>
    public void Set(ICharacter? character, bool isOwn, bool isTroubled = false)
    {
        foreach (var pose in poses) pose.Shot = ShotOf(pose, character, isOwn, isTroubled);
    }

    /// Has workers draw her, so that she is there when she comes up.
    public void Prepare(ICharacter? character, bool isOwn, bool isTroubled)
    {
        if (character == null || !World.Drawn) return;
        foreach (var pose in poses) CharacterStudio.Game.Picture(ShotOf(pose, character, isOwn, isTroubled)).Prepare(pose.Rect.Size * World.PixelScale);
    }

    // They look at each other, whatever hand they use. Until the pitch everybody keeps her own face, unless she has nothing to smile about.
    static Shot ShotOf(Portrait pose, ICharacter? character, bool isOwn, bool isTroubled)
    {
        var shot = pose.Shot.Of(character, isOwn) with { Mirrored = false };
        return character != null && !isTroubled && IsWaiting(pose) ? Bearing.Tempered(shot, character) : shot;
    }

    static bool IsWaiting(Portrait pose) => pose.Object.Name is "windup" or "stance";
}
