/*
 * Copies a template under the root object or the first layer and leaves the copy hidden until
 * "prefabShow" or a fade activates it. If the copy has a SimpleBGController, it also gets the
 * season of the main scene and a time of day. A place can hold numbered crowds below a child named
 * "mob", which "mob" commands show and hide later. Both fade commands share Fade, which finds the
 * object and its controller for them.
 */
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Dirarorev;

/// Creates backgrounds, crowds and effects from templates, by path.
public sealed class CommandPrefab : DramaCommand
{
    /// <summary>
    /// Make passes these to Has to decide whether the copy is placed and gets the name of the
    /// target.
    /// </summary>
    static readonly string[] Placing = ["x", "y", "z", "rx", "ry", "rz", "sx", "sy", "sz", "fadeRatio"];

    protected override void Register()
    {
        AddLocking("prefab", arguments => Make(arguments, Manager.rootObject));
        AddLocking("prefabBG", arguments => Make(arguments, FindBase(StageLayer.First)));
        AddLocking("prefabOff", arguments => FindObject(arguments.Target)?.Destroy());
        AddLocking("prefabShow", arguments =>
        {
            if (FindObject(arguments.Target) is { } thing) thing.Active = arguments.Bool("visible", otherwise: true);
        });
        Add("prefabPlay", arguments => FindObject(arguments.Target)?.Get<Animator>()?.Play(arguments.Path("state")));
        AddLocking("bgSetFadeIn", arguments => Fade(arguments, (background, ratio) =>
        {
            // Set before the fade starts, so that the background appears in the right light from
            // the beginning.
            SetBackgroundTime(background, arguments);
            background.FadeIn(ratio);
        }));
        AddLocking("bgSetFadeOut", arguments => Fade(arguments, (background, ratio) => background.FadeOut(ratio)));
        AddLocking("changeBgTime", arguments => SetBackgroundTime(FindObject(arguments.Target)?.Get<SimpleBGController>(), arguments));
        AddLocking("mob", arguments =>
        {
            // A mobNo of 7 means the child "007" of "mob". The default of -1 finds no crowd, and
            // neither does 0.
            if (FindObject(arguments.Target) is { } thing && Crowd(thing, arguments.Int("mobNo", -1)) is { } crowd)
                crowd.Active = arguments.Bool("visible", otherwise: true);
        });
    }

    static void Make(Arguments arguments, SceneObject? parent)
    {
        string file = arguments.Path("file");
        if (parent == null || CommandCommon.Load<SceneObject>(file, nameof(CommandPrefab)) is not { } template) return;
        var copy = template.Copy(parent);
        copy.Active = false;
        // Scripts rely on the fact that only a placed copy is renamed.
        if (arguments.Has(Placing))
        {
            copy.Name = arguments.Target;
            Pose.Place(copy, arguments.Point, new(arguments.Float("sx", 1), arguments.Float("sy", 1)),
                new(arguments.Float("rx"), arguments.Float("ry"), arguments.Float("rz")));
        }
        // Null for a template that isn't a background; the season and the time are then skipped.
        var place = copy.Get<SimpleBGController>();
        place?.Season = DirarorevManager.I?.MainScene?.SceneParameter?.Season;
        SetBackgroundTime(place, arguments);
        // Only the requested crowd is activated, and the others keep the state they have in the
        // template.
        if (Crowd(copy, arguments.Int("mobNo", -1)) is { } crowd) crowd.Active = true;
    }

    static void Fade(Arguments arguments, Action<SimpleBGController, float> fade)
    {
        if (FindObject(arguments.Target) is not { } thing) return;
        // Has to come first, since a new copy is hidden and its fade could not be seen. An object
        // without a background controller simply appears.
        thing.Active = true;
        if (thing.Get<SimpleBGController>() is { } background) fade(background, arguments.Float("fadeRatio", 0.05f));
    }

    static void SetBackgroundTime(SimpleBGController? background, Arguments arguments)
    {
        // A time of 0 leaves the background as it is.
        if (arguments.Int("backgroundTime") is not 0 and var time) background?.SetTimeSlot(Tutorial.StoryLight.Of((BackgroundTimeSlot)time));
    }

    /// A group of people who belong to a place.
    public static SceneObject? Crowd(SceneObject place, int number) =>
        number > 0 ? place.Children.FirstOrDefault(child => child.Name == "mob")?.Find($"{number:D3}") : null;
}
