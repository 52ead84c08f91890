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

    public void Show(UserSuccessStory? story)
    {
        if (story == null) return;
        var look = StoryLook.Of(story.imageId);
        place.Picture = look.Background;
        air?.Kind = ParticleKind.Parse(look.Rains ? "rain" : "sparkles");
        first?.Shot = look.Shot(look.First, expression) with { Pose = "cheer" };
        second?.Shot = look.Shot(look.Second, expression) with { Pose = "rest" };
        shade?.Active = !story.unlocked;
    }
}
