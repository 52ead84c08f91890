using System.Numerics;
using Quorvin.Characters;

namespace Quorvin.Match.Animation.NeoStage;

/// An alternative layout of a scene.
/// - Its parts are empty places, named after the parts of the scene that move there. In a place with children, only the children
/// count.
/// - "face" marks where the eyes of everybody seen from close by are, and its width sets the size of their heads.
/// - Everything else in it is only shown with this arrangement.
public sealed class Arrangement : Component
{
    const string Face = "face";
    const float HeadWidth = 257;

    /// In this pose the batter's hands are far below her face.
    const string HeldOut = "challenge";

    /// The last arrangement used for each kind of scene, or null for none. The key is the kind's first arrangement.
    static readonly PerWorld<Dictionary<string, string?>> Taken = new(() => []);

    /// These parts are mirrored, except for people and text.
    [Layout] readonly SceneObject[] mirrored = [];

    /// Only faces are visible, so hands have to be hidden.
    [Layout] readonly bool hidesArms;

    /// The alignment of the text that it moves.
    [Layout] readonly Across words = Across.Right;

    /// Shows the scene in another arrangement than the last one of its kind. Call this when all people are set.
    /// <param name="occasion">Scenes of such an occasion are a kind of their own, because they are remembered longer.</param>
    public static void Vary(SceneObject scene, string occasion = "")
    {
        Arrangement[] ways = [.. scene.AllInChildren<Arrangement>(inactive: true)];
        if (ways.Length == 0) return;
        string kind = ways[0].Object.Name + occasion;
        // After the last arrangement comes the scene's own layout. The first one depends on the match, or each evening would begin alike.
        int next = Taken.Value.TryGetValue(kind, out var last) ? Array.FindIndex(ways, way => way.Object.Name == last) + 1
            : (int)((uint)LuaHelper.GetRandSeed() % (ways.Length + 1));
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

    /// Her arms go down, but her direction and headgear stay. A batter keeps her pose until the play is over, because the bat
    /// shows whose hands are beside her face.
    static void LowerArms(Portrait[] seen)
    {
        if (seen is not [{ Shot: { Pose: { } pose } shot }, .. var after]) return;
        var played = CharacterStudio.Game.Kit.Rules.Closeup.Poses[pose];
        bool bats = played.Facing == "left";
        foreach (var portrait in bats && pose != HeldOut ? after : seen)
            portrait.Shot = portrait.Shot with { Pose = bats ? "slump" : "to-heart", Wear = shot.Wear ?? played.Gear };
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
