using Quorvin.Characters;

namespace Quorvin.Success;

/// Where a training story plays, and two girls who are in it.
public sealed record StoryLook(string Place, int First, int Second, string Outfit)
{
    // By the image of a story, from 1 on.
    static readonly StoryLook[] Known =
    [
        new("school-ground", 11, 10, "match"), new("classroom", 14, 53, "school"), new("camp-inn", 25, 44, "match"), new("school-gate", 36, 39, "school"),
    ];

    public static StoryLook Of(int imageId) => Known[Math.Clamp(imageId, 1, Known.Length) - 1];

    public Picture? Background => Picture.Find($"ui/backgrounds/{Place}");

    public Shot Shot(int profileId, string expression) => new(PersonIds.Of(profileId)) { Outfit = Outfit, Expression = expression };
}
