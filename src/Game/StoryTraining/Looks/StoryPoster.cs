using Quorvin.Characters;

namespace Quorvin.Success;

/// The background of a training story, with two girls in front.
public sealed class StoryPoster : Component
{
    [Layout] readonly Image place = null!;
    [Layout] readonly LiveFigure? first, second;
    [Layout] readonly Particles? air;
    [Layout] readonly SceneObject? shade; // covers a locked story
    [Layout] readonly string expression = "normal";

    /// <param name="lost">Without cheering girls.</param>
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
