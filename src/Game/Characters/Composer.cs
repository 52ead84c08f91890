using System.Numerics;
using SkiaSharp;
using static SkiaSharp.SKMatrix;

namespace Quorvin.Characters;

/// Selects the parts for one picture and places them by the kit's rules.
sealed class Composer
{
    // The suffix of close-ups that the kit also has for left-handers. They face the same way.
    const string OtherHand = "-left";

    // How far the features move sideways when a small head looks aside.
    const float Aside = 12;

    // How far the features rise when the head looks up, and how much of the fringe and the cap is then visible from below.
    const float Up = 15, FromBelow = 0.86f, Crown = 100;

    // In degrees, for a standing girl who looks aside; and how far below her neck the bend begins.
    const float Lean = 3, Nod = 8, Waist = 420;

    // How much of the head's tilt the hanging hair ignores.
    const float Hangs = 0.6f;

    // A girl with gentle brows tilts her head more, one with fierce brows less. This is the factor per degree of the brows.
    const float Gentleness = 0.5f;

    // How far above the chin a small figure's hair begins to hang.
    const float Nape = 50;

    // How visible the brows are through hair. Raised ones would look like strands of hair.
    const float ThroughHair = 0.35f, RaisedThroughHair = 0.2f;

    readonly CharacterKit kit;
    readonly KitRules rules;
    readonly Shot shot;
    readonly Person person;
    readonly Build build;
    readonly Features features;
    readonly string pose;
    readonly int? number;
    readonly Composition picture;
    readonly bool looksRound;
    string outfit;
    string headSet;         // the parts of the head for this view, or for a head that looks aside
    Look look;

    Composer(CharacterKit kit, Shot shot)
    {
        (this.kit, rules, this.shot, person) = (kit, kit.Rules, shot, kit.Find(shot.Person) ?? throw new KeyNotFoundException("The kit has no such person"));
        outfit = shot.Outfit ?? person.Outfit;
        build = kit.BuildOf(person);
        features = shot.View == View.Small ? kit.FeaturesOf(person).Small : kit.FeaturesOf(person);
        number = shot.HidesNumber ? null : shot.Number ?? person.Number;
        look = person.Look;
        headSet = shot.View switch { View.Bust => "bust", View.Small => "sd", _ => "turn" };
        (pose, bool mirrored, looksRound) = PoseForHer(shot.Pose ?? shot.View switch { View.Bust => look.Arms, View.Small => "stand", _ => "bat" });
        if (shot.Wear != null) look = Wearing(shot.Wear);
        var uniform = shot.Uniform ?? kit.UniformOf(person);
        var (box, seen) = (Box(), shot.Seen);
        seen?.Offset(box.Location);
        picture = new(seen ?? box, mirrored, kit.Palette.Mix(look, uniform.Palette), shot.Light, shot.Backlight, kit.Badge(uniform.Badge))
        {
            Axis = box.MidX, Shadow = shot.Shadow, Stature = Stature(), Reach = Engine.Picture.Reach(seen ?? box, KitRules.Overhang(shot)),
        };
    }

    public static Composition Compose(CharacterKit kit, Shot shot)
    {
        var composer = new Composer(kit, shot);
        if (composer.person.Figure == "mascot") composer.Mascot();
        else if (shot.View == View.Bust) composer.Bust();
        else if (shot.View == View.CloseUp) composer.CloseUp(kit.Rules.Closeup.Poses[composer.pose]);
        else if (kit.Rules.Behind.Poses.TryGetValue(composer.pose, out var behind)) composer.Behind(behind);
        else composer.Small(kit.Rules.Sd.Poses[composer.pose]);
        return composer.picture;
    }

    /// The intended size of a picture, in the kit's units.
    public static Vector2 SizeOf(KitRules rules, Shot shot)
    {
        if (shot.Seen is { } seen) return new(seen.Width, seen.Height);
        var size = shot.View switch
        {
            View.Small => rules.Sd.Canvas,
            View.CloseUp => rules.Closeup.Piece(shot)[2..],
            _ => rules.Bust.Crops[shot.Crop][2..],
        };
        return new(size[0], size[1]);
    }

    /// The point between the eyes in a close-up and the size of the head there, in the kit's units.
    public static (Vector2 Eyes, float Size) FaceOf(CharacterKit kit, Shot shot)
    {
        var composer = new Composer(kit, shot);
        var (rules, box) = (kit.Rules, composer.picture.Box);
        var at = rules.Closeup.Poses[composer.pose];
        float aside = rules.Bust.Face.Turned * at.Scale, x = at.X + (composer.LooksLeft(at) ? -aside : aside);
        if (composer.picture.Mirrored) x = 2 * composer.picture.Axis - x;
        return (new(x - box.Left, at.Y + (rules.Bust.Face.Eye[1] - rules.Closeup.Neck[1]) * at.Scale - box.Top), at.Scale);
    }

    /// Small figures and close-ups of left-handers are mirrored for actions with the hands.
    public static bool IsMirrored(CharacterKit kit, Shot shot) => new Composer(kit, shot).picture.Mirrored;

    /// The drawing of the pose that suits her hands, whether it is mirrored, and whether her face then looks to the other side.
    (string Pose, bool IsMirrored, bool LooksRound) PoseForHer(string pose)
    {
        if (shot.View == View.Bust)
        {
            // The kit has only one drawing of an apron, so all who wear one have the same pose.
            string own = kit.ArmsOf(person, pose);
            return (Find("bustBody", ("outfit", outfit), ("arms", own)) != null ? own : pose, false, false);
        }
        bool turns = IsForOtherHand(pose), mirrored = shot.Mirrored ?? turns;
        if (shot.View != View.CloseUp) return (pose, mirrored, false);
        if (mirrored != turns && rules.Closeup.Poses.ContainsKey(pose + OtherHand)) pose += OtherHand;
        if (rules.Closeup.Poses.GetValueOrDefault(pose)?.Hand is not { } hand) return (pose, mirrored, false);
        // Her arms are mirrored for the other hand, while her face stays as it is.
        mirrored = (person.Throws == "L") != (hand == "L");
        return (pose, mirrored, mirrored != (shot.Mirrored ?? false));
    }

    // The kit draws right-handers. Only actions with the hands are mirrored: a left-hander runs like everyone else. Switch-hitters bat left-handed.
    bool IsForOtherHand(string pose) => pose.Replace("behind-", "").Split('-')[0] switch
    {
        "bat" or "swing" or "bunt" => person.Bats is "L" or "S",
        "pitch" or "throw" or "catch" or "wait" or "dive" => person.Throws == "L",
        _ => false,
    };

    bool LooksLeft(KitRules.CloseUpPose at) => at.Facing == "left" != looksRound;

    SKRect Box()
    {
        if (person.Figure == "mascot") return Crop(rules.People.Mascot.Crops);
        if (shot.View == View.Small) return Canvas(rules.Sd.Canvas);
        if (shot.View == View.CloseUp) return Piece(rules.Closeup.Piece(shot));
        var box = Crop(rules.Bust.Crops);
        // A portrait moves with the height of her face. In stories, short girls must still be visible above the text box.
        float follows = shot.Crop switch { "standing" => 0, "story" or "story-far" => 0.5f, _ => 1 };
        box.Offset(0, follows * kit.DropOf(person));
        return box;
    }

    // On small figures, slight differences in height are easy to see. In a match all have the same height, so that bat and ball meet.
    SKMatrix Stature()
    {
        if (shot.View != View.Small || outfit is Shot.PlayedIn or "practice") return Identity;
        float size = 1 - (1 - build.Body) * 0.6f;
        var ground = rules.Sd.Anchor.Ground;
        return CreateScale(size * build.Width, size, ground[0], ground[1]);
    }

    // The distance from the soles to the neck.
    float Height => rules.Bust.Anchor.Ground[1] - rules.Bust.Anchor.Neck[1];

    void Bust()
    {
        var arms = rules.Bust.Arms.GetValueOrDefault(pose);
        float middle = rules.Bust.Anchor.Neck[0], ground = rules.Bust.Anchor.Ground[1], neck = rules.Bust.Anchor.Neck[1];
        var body = CreateScale(build.Body * build.Width, build.Body, middle, ground);
        var shoulders = Placed(middle, ground - (Height - rules.Bust.Anchor.Sunk) * build.Body, 0, build.Head * features.Width, build.Head, middle, neck);
        picture.Neck = (shoulders.MapPoint(middle, neck), build.Head);
        int gaze = shot.Gaze ?? 0;
        if (gaze != 0)
        {
            // She turns from the hips up: the shoulders lean back, and the chin follows her gaze.
            headSet = "turn";
            var lean = CreateRotationDegrees(-Lean * gaze, middle, ground - Height * build.Body + Waist);
            (body, shoulders) = (lean.PreConcat(body), lean.PreConcat(shoulders));
        }
        float tilt = gaze == 0 ? arms?.Tilt ?? 0 : (Nod - Gentleness * features.BrowTilt) * gaze;
        var head = shoulders.PreConcat(Placed(middle + (arms?.Head?[0] ?? 0), neck + (arms?.Head?[1] ?? 0), tilt, gaze < 0 ? -1 : 1, 1, middle, neck));
        bool otherHand = pose.Split('-')[0] is "glove" or "mitt" or "catch" or "toss" && person.Throws == "L";

        if (arms?.Prop is { } prop) picture.Add(Layer.Hair, body, Find("prop", ("prop", prop)));      // the bench is behind her hair
        picture.Add(Layer.Hair, Hanging(head, gaze < 0 ? -tilt : tilt), Find("hairBack"));
        if (arms?.Raised == true) HairOnShoulders(Layer.Hair);
        var turned = otherHand ? body.PreConcat(Mirror(middle)) : body;
        Add(turned, "bustBody", ("outfit", outfit), ("arms", pose));
        Number(arms?.Number?.GetValueOrDefault(outfit), turned, otherHand);
        if (arms?.Raised != true) HairOnShoulders(Layer.Body);
        Head(head, 0, arms?.Expression);

        void HairOnShoulders(Layer layer) => picture.Add(layer, arms?.Head == null ? shoulders : head, Find("hairBackOver"));
    }

    /// Hair behind a tilted head hangs: it follows only half of the tilt, around the center of the skull.
    SKMatrix Hanging(SKMatrix head, float tilt) =>
        head.PreConcat(CreateRotationDegrees(-Hangs * tilt, rules.Bust.Anchor.Neck[0], rules.Bust.Face.Eye[1]));

    void Small(KitRules.SmallPose at)
    {
        var chin = rules.Sd.Anchor.Chin;
        var head = Placed(at.X, at.Y, at.Rotate, 1, 1, chin[0], chin[1]);
        var hair = Swaying(head, at.Sway, chin[1]);
        if (at.Flatten is { } floor && !floor.Not.Contains(look.Back)) hair = hair.PreConcat(CreateScale(floor.Scale[0], floor.Scale[1], chin[0], floor.From));
        if (at.Facing == "right" && rules.Parts.BackOnRight.Contains(look.Back)) hair = hair.PreConcat(Mirror(chin[0]));      // the hair trails behind her

        Add(hair, "hairBack");
        Body("sdBody");
        Add(hair, "hairBackOver");
        Head(head, shot.Gaze is { } gaze ? (picture.Mirrored ? -gaze : gaze) * Aside : at.Face);
        // Hands in front of the face.
        AddToFace(Identity, "sdOver", ("outfit", outfit), ("pose", pose));
    }

    /// Draws a batter or catcher as seen from behind the plate.
    void Behind(KitRules.BehindPose at)
    {
        var chin = rules.Behind.Anchor.Chin;
        var head = Placed(at.X, at.Y, at.Rotate, 1, 1, chin[0], chin[1]);
        Body("behindBody");
        Number(at.Number);
        Add(head, "behindHead", ("head", at.Head));
        Add(Swaying(head, at.Sway, chin[1]), "behindHair");
        Add(head, "behindHelmet", ("helmet", at.Helmet));
    }

    static SKMatrix Swaying(SKMatrix head, float sway, float chin) =>
        head.PreConcat(CreateTranslation(-sway * (chin - Nape), 0)).PreConcat(CreateSkew(sway, 0));

    void CloseUp(KitRules.CloseUpPose at)
    {
        float neck = rules.Closeup.Neck[0], side = LooksLeft(at) ? -at.Scale : at.Scale;
        var head = Placed(at.X, at.Y, at.Rotate, side * features.Width, at.Scale, neck, rules.Closeup.Neck[1]);
        picture.Neck = (new(picture.Mirrored ? 2 * picture.Axis - at.X : at.X, at.Y), at.Scale);
        // Hair seen from behind is drawn hanging out of the helmet. Hair without such a drawing is tied low.
        var hairOnBack = at.Hair == "behind" ? Find("turnHairBehind") : null;
        if (at.Gear != null) look = Wearing(at.Gear);
        // Without a cap, the hair is not tied up.
        if (at.Bare) look = person.Look with { Accessories = [.. person.Look.Accessories.Except(["cap", "visor"])] };
        bool flies = at.Hair == "fly";
        var hanging = Hanging(head, side < 0 ? -at.Rotate : at.Rotate);

        if (flies) FlyingHair(head, at.X);
        else if (hairOnBack == null) picture.Add(Layer.Hair, hanging, Find("hairBack"));
        var body = BelowNeck(at);
        Body("closeupBody", body);
        Number(at.Number?.GetValueOrDefault(outfit), body);
        if (hairOnBack != null) picture.Add(Layer.Body, head, hairOnBack);
        else if (!flies) Add(hanging, "hairBackOver");
        Head(head, 0);
        // Arms, glove or book in front of her face.
        AddToFace(body, "closeupOver", ("pose", pose), ("outfit", outfit));
    }

    // Where a picture is cut off at her sides the wind is weaker, so that long hair isn't cut off, too.
    void FlyingHair(SKMatrix head, float neck)
    {
        if (Find("turnHairFly") is not { } hair) return;
        if (shot.Crop is not ("card" or "wide"))
        {
            var spread = head.MapRect(hair.Bounds);
            float room = Math.Min(neck / (neck - spread.Left), (rules.Closeup.Canvas[0] - neck) / (spread.Right - neck));
            head = CreateScale(Math.Min(1, room), 1, neck, 0).PreConcat(head);
        }
        picture.Add(Layer.Hair, head, hair);
    }

    /// All close-ups show the face in the same size, so the build changes the rest of the body instead.
    SKMatrix BelowNeck(KitRules.CloseUpPose at)
    {
        float size = build.Body / build.Head * rules.Closeup.Body;
        return CreateScale(size * build.Width, size, at.X, at.Y);
    }

    /// A pose that the current outfit has no drawing for is shown in uniform.
    void Body(string key, SKMatrix? place = null)
    {
        if (Find(key, ("outfit", outfit), ("pose", pose)) == null) outfit = Shot.PlayedIn;
        Add(place ?? Identity, key, ("outfit", outfit), ("pose", pose));
    }

    void Mascot() => Add(Identity, "mascot", ("pose", pose));

    /// Draws the head from the skin forward. When it looks aside, its features move to that
    /// side. In a bow the eyes are closed, and a silhouette has no face.
    void Head(SKMatrix head, float aside, string? eyes = null)
    {
        var at = shot.View == View.Small ? rules.Sd.Face : rules.Bust.Face;
        float middle = MiddleOfFace;
        var face = head.PreConcat(CreateTranslation(aside, shot.LooksUp ? -Up : 0));
        var fringe = shot.LooksUp ? head.PreConcat(CreateScale(1, FromBelow, 0, Crown)) : head;
        var worn = look.Accessories.Where(rules.Parts.Accessories.ContainsKey).ToLookup(name => rules.Parts.Accessories[name].Layer);
        bool capped = look.Accessories.Any(name => rules.Parts.Accessories.GetValueOrDefault(name)?.CutsHair == true);

        Add(head, "head");
        picture.Add(Layer.Body, fringe, (capped ? Find("hairShadowUnderCap") : null) ?? Find("hairShadow"));
        if (!shot.HidesFace) Features();
        foreach (string name in worn["face"]) AddToFace(face.PreConcat(CreateTranslation(0, features.Lower)), "accessory", ("accessory", name));
        if (shot.View != View.Small) Brows(1);
        AddToFace(fringe, capped ? "hairFrontUnderCap" : "hairFront");
        Brows(shot.View == View.Small ? 1 : shot.Expression is "surprised" or "laugh" ? RaisedThroughHair : ThroughHair);
        foreach (string name in worn["top"]) AddToFace(fringe, "accessory", ("accessory", name));

        void Features()
        {
            Add(face, "cheeks");
            var mouth = Placed(middle, at.Mouth + features.MouthLower, -features.Wry, features.MouthWidth, features.MouthHeight, middle, at.Mouth);
            picture.Add(Layer.Face, face.PreConcat(mouth), Expressed("mouth", shot.Mouth ?? shot.Expression));
            Pair(face, Expressed("eyes", shot.Eyes ?? eyes ?? shot.Expression), at.Eye, features.Lower, features.EyeTilt,
                features.EyeWidth, features.EyeHeight);
            if (shot.View != View.Small) AddToFace(face, "feeling", ("expression", shot.Expression));
        }

        void Brows(float alpha)
        {
            if (!shot.HidesFace)
                Pair(face, Expressed("brows", shot.Expression), at.Brow, -features.BrowRise, features.BrowTilt, alpha: alpha, uneven: features.Wry);
        }
    }

    /// Putting on an item removes those that it excludes. High hair is tied low under it.
    Look Wearing(string item)
    {
        var gear = rules.Parts.Accessories[item];
        return look with
        {
            Accessories = [.. look.Accessories.Except(gear.Excludes), item],
            Back = gear.Back?.GetValueOrDefault(look.Back) ?? look.Back,
        };
    }

    /// A shirt number stays readable in a mirrored picture.
    void Number(KitRules.NumberPlace? at, SKMatrix? body = null, bool otherHand = false)
    {
        if (at == null) return;
        var place = (body ?? Identity).PreConcat(Placed(at.X, at.Y, at.Rotate, at.Scale[0], at.Scale[1], 0, 0));
        picture.Add(Layer.Body, picture.Mirrored != otherHand ? place.PreConcat(CreateScale(-1, 1)) : place, kit.Number(outfit, number));
    }

    void Add(SKMatrix place, string key, params ReadOnlySpan<(string Name, string Value)> choices) => picture.Add(Layer.Body, place, Find(key, choices));

    void AddToFace(SKMatrix place, string key, params ReadOnlySpan<(string Name, string Value)> choices) => picture.Add(Layer.Face, place, Find(key, choices));

    /// An expression that the kit has no drawing for falls back to the usual face.
    Part? Expressed(string key, string expression) =>
        Find(key, ("expression", expression))
        ?? Find(key, ("expression", rules.Parts.Like?.GetValueOrDefault(expression) ?? "normal"))
        ?? Find(key, ("expression", "normal"));

    /// Draws eyes or brows, each rotated and scaled around its own center.
    void Pair(SKMatrix face, Part? both, float[] middle, float lower, float tilt, float width = 1, float height = 1, float alpha = 1, float uneven = 0)
    {
        if (both == null) return;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            float x = MiddleOfFace + side * middle[0], y = middle[1];
            var place = face.PreConcat(Placed(x + side * features.Apart, y + lower - side * uneven, -side * tilt, width, height, x, y));
            picture.Add(Layer.Face, place, both.Beside(MiddleOfFace, side > 0), alpha);
        }
    }

    float MiddleOfFace => headSet switch
    {
        "sd" => rules.Sd.Anchor.Chin[0],
        "turn" => rules.Bust.Anchor.Neck[0] + rules.Bust.Face.Turned,
        _ => rules.Bust.Anchor.Neck[0],
    };

    Part? Find(string key, params ReadOnlySpan<(string Name, string Value)> choices)
    {
        string path = rules.Paths[key];
        foreach (var (name, value) in choices) path = path.Replace($"{{{name}}}", value);
        return kit.Part(path
            .Replace("{set}", headSet)
            .Replace("{head}", look.Head).Replace("{back}", look.Back).Replace("{front}", look.Front).Replace("{eyes}", look.Eyes)
            .Replace("{brows}", look.Brows).Replace("{mouth}", look.Mouth).Replace("{cheeks}", look.Cheeks));
    }

    SKRect Crop(Dictionary<string, float[]> crops) => Piece(crops[shot.Crop]);

    static SKRect Piece(float[] box) => SKRect.Create(box[0], box[1], box[2], box[3]);

    static SKRect Canvas(float[] size) => SKRect.Create(size[0], size[1]);

    static SKMatrix Mirror(float x) => CreateScale(-1, 1, x, 0);

    /// Places the anchor of a drawing on a point, rotated and scaled around it.
    static SKMatrix Placed(float x, float y, float rotate, float scaleX, float scaleY, float anchorX, float anchorY) =>
        CreateTranslation(x, y).PreConcat(CreateRotationDegrees(rotate)).PreConcat(CreateScale(scaleX, scaleY))
            .PreConcat(CreateTranslation(-anchorX, -anchorY));
}
