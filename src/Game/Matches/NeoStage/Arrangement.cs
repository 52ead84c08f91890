using System.Numerics;
using Quorvin.Characters;

namespace Quorvin.Match.Animation.NeoStage;

/// Another way to lay out a scene. Its parts are empty and have the names of those that take their places; within one that has parts
/// itself only they count. "face" says where the eyes of everybody seen from close by are, and its width how large their heads.
/// What else it holds is only seen with it.
public sealed class Arrangement : Component
{
    const string Face = "face";
    const float HeadWidth = 257;

    /// The pose in which a batter's hands are far below her face.
    const string HeldOut = "challenge";

    /// By the first one that a kind of scene has: the last that was taken, or none.
    static readonly PerWorld<Dictionary<string, string?>> Taken = new(() => []);

    /// Seen as in a mirror, but for people and words.
    [Layout] readonly SceneObject[] mirrored = [];

    /// Nothing but faces is seen: hands beside them would belong to nobody.
    [Layout] readonly bool hidesArms;

    /// Where the words that it places stand.
    [Layout] readonly Across words = Across.Right;

    /// Lays a scene out in another way than the last one of its kind. Everybody has to be there.
    public static void Vary(SceneObject scene)
    {
        Arrangement[] ways = [.. scene.AllInChildren<Arrangement>(inactive: true)];
        if (ways.Length == 0) return;
        string kind = ways[0].Object.Name;
        // After the last of them comes the scene as it is drawn.
        int next = Taken.Value.TryGetValue(kind, out var last) ? Array.FindIndex(ways, way => way.Object.Name == last) + 1 : ways.Length;
        var way = next < ways.Length ? ways[next] : null;
        Taken.Value[kind] = way?.Object.Name;
        way?.Arrange(scene);
    }

    void Arrange(SceneObject scene)
    {
        Object.Active = true;
        Place(Object, scene);
        foreach (var part in mirrored)
        {
            Mirror(part);
            foreach (var upright in part.AllInChildren<Visual>(inactive: true).Where(visual => visual is Portrait or Text)) Mirror(upright.Object);
        }
    }

    static void Mirror(SceneObject part) => part.Rect.Scale *= new Vector2(-1, 1);

    void Place(SceneObject places, SceneObject scene)
    {
        foreach (var place in places.Children)
            if (place.Name == Face)
            {
                if (hidesArms)
                    foreach (var girl in scene.AllInChildren<CharacterImage>(inactive: true)) LowerArms(SeenIn(girl.Object));
                foreach (var portrait in SeenIn(scene))
                    CharacterStudio.Game.FrameFace(portrait, place.Rect.OffsetMin with { Y = -place.Rect.OffsetMax.Y }, place.Rect.Width / HeadWidth);
            }
            else
                foreach (var part in Named(place.Name, scene))
                    if (place.Children.Count > 0) Place(place, part);
                    else
                    {
                        Put(part.Rect, place.Rect);
                        if (words != Across.Right) Align(part);
                    }
    }

    static Portrait[] SeenIn(SceneObject part) =>
        [.. part.AllInChildren<Portrait>(inactive: true).Where(portrait => portrait.Person != "" && portrait.Object.Active)];

    /// She goes on looking the same way, with the same on her head. Only a bat shows whose hands are beside her face, until her play is over.
    static void LowerArms(Portrait[] seen)
    {
        if (seen is not [{ Shot: { Pose: { } pose } shot }, .. var after]) return;
        var played = CharacterStudio.Game.Kit.Rules.Closeup.Poses[pose];
        bool bats = played.Facing == "left";
        foreach (var portrait in bats && pose != HeldOut ? after : seen)
            portrait.Shot = portrait.Shot with { Pose = bats ? "stroll" : "to-heart", Wear = shot.Wear ?? played.Gear };
    }

    void Align(SceneObject part)
    {
        foreach (var text in part.AllInChildren<Text>(inactive: true)) text.Align = words;
        foreach (var row in part.AllInChildren<Row>(inactive: true)) row.Align = row.Align with { X = words == Across.Center ? 0.5f : 0 };
    }

    static IEnumerable<SceneObject> Named(string name, SceneObject scene) => scene.Children.Where(part => part.Get<Arrangement>() == null)
        .SelectMany(part => part.Name == name ? [part] : Named(name, part));

    static void Put(Rect part, Rect place)
    {
        (part.AnchorMin, part.AnchorMax) = (place.AnchorMin, place.AnchorMax);
        (part.OffsetMin, part.OffsetMax, part.Scale, part.Rotation) = (place.OffsetMin, place.OffsetMax, place.Scale, place.Rotation);
    }
}
