using Quorvin.Characters;

namespace Quorvin.Success;

/// The place of a training story, with two girls who wait there.
public sealed class StoryPoster : Component
{
    [Layout] readonly Image place = null!;
    [Layout] readonly LiveFigure? first, second;
    [Layout] readonly Particles? air;
    [Layout] readonly SceneObject? shade; // over a story that is closed
    [Layout] readonly string expression = "normal";

    /// <param name="lost">Then nobody cheers.</param>
    public void Show(UserSuccessStory? story, bool lost = false)
    {
        if (story == null) return;
        var look = StoryLook.Of(story.imageId);
        place.Picture = look.Background;
        air?.Kind = ParticleKind.Parse(look.Rains ? "rain" : "sparkles");
        string face = lost ? "sad" : expression;
        first?.Shot = look.Shot(look.First, face) with { Pose = lost ? "rest" : "cheer" };
        second?.Shot = look.Shot(look.Second, face) with { Pose = "rest" };
        shade?.Active = !story.unlocked;
    }
}
