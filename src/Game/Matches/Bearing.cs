using Quorvin.Characters;

namespace Quorvin.Match;

/// The pose of each captain before a match. It depends on her position and her temper, and changes from rival to rival.
public static class Bearing
{
    /// Poses for two moments: while the schools look each other over, and when the match begins. Hands and what they hold must be
    /// above the plates there.
    static readonly (string[] Waiting, string[] Ready)
        pitcher = (["throw-two", "fingertips", "cap", "shade", "brim", "to-sky"], ["show-ball", "leap", "fist-pump"]),
        catcher = (["bat-tall", "brim", "deck", "cap"], ["leap", "challenge", "both-fists"]),
        infielder = (["bat-tall", "throw-two", "deck", "brim", "to-sky", "cap"], ["challenge", "catch-jump", "fist-up"]),
        outfielder = (["leap", "shade", "bat-tall", "deck", "brim"], ["show-ball", "challenge", "fist-up"]);

    /// In these poses one hand is raised between the captains, so there must be room for it.
    static readonly string[] Reaching = ["cap", "leap", "shade", "throw-two", "to-sky"];

    // Captains of schools that follow each other often have ids in equal steps. This keeps their poses apart.
    const int Spread = 37;

    /// <param name="shot">The place where she is seen.</param>
    /// <param name="other">The captain on the other side, if she is known yet.</param>
    public static Shot Of(Shot shot, ICharacter girl, ICharacter? other, bool isOwn, bool ready)
    {
        string pose = PoseOf(girl, other, isOwn, ready);
        // The hand with her cap would be hidden by the line-up.
        return Posed(Tempered(shot.Of(girl, isOwn), girl.SkinCharacter?.Element), pose, looksRight: isOwn != (pose == "cap"));
    }

    /// The captain waits for a match on a screen about her school, and looks at the text beside her.
    /// <param name="taken">The poses of the captains shown before her on the same screen. Hers is added.</param>
    public static Shot Awaiting(Shot shot, Model.Master.Character captain, Uniform? uniform, bool ready, ISet<string>? taken = null, bool looksRight = true)
    {
        string[] poses = PosesOf(captain, ready);
        string usual = UsualOf(captain.characterProfileId, poses),
            pose = taken?.Contains(usual) == true ? poses.FirstOrDefault(other => !taken.Contains(other), usual) : usual;
        taken?.Add(pose);
        return Posed(Tempered(shot with { Person = PersonIds.Of(captain.characterProfileId), Uniform = uniform, Outfit = Shot.PlayedIn },
            captain.Element), pose, looksRight);
    }

    static Shot Posed(Shot shot, string pose, bool looksRight) => shot with
    {
        Pose = pose, Mirrored = CharacterStudio.Game.Kit.Rules.Closeup.Poses[pose].Facing == "left" == looksRight, Wear = pose == "brim" ? "cap" : shot.Wear,
    };

    /// The captains shake hands above the score.
    public static Shot Shaking(Shot shot, ICharacter girl, bool isOwn) =>
        Tempered(shot.Of(girl, isOwn), girl.SkinCharacter?.Element) with { Pose = "shake", Mirrored = isOwn };

    /// With her cap in the hand next to her rival, she faces the line-up.
    public static bool LooksAway(Shot shot) => shot.Pose == "cap";

    /// Her pose when she introduces herself.
    public static Shot Greeting(Shot shot, Model.Master.Character card) => shot with
    {
        Person = PersonIds.Of(card.characterProfileId),
        Pose = GestureOf(PersonIds.Of(card.characterProfileId)),
        Expression = card.Element switch
        {
            Model.Enum.Element.Flower or Model.Enum.Element.Wind => "laugh",
            Model.Enum.Element.Moon => "serious",
            _ => "normal",
        },
    };

    /// How she stands when somebody meets her.
    public static string? GestureOf(string person) => CharacterStudio.Game.Kit.Find(person)?.Look.Arms;

    /// Her pose in a conversation, which also shows her temper.
    public static string Talking(Model.Enum.Element? temper, string expression) => (temper, expression) switch
    {
        (Model.Enum.Element.Flower, "laugh") => "cheer",
        (Model.Enum.Element.Butterfly or Model.Enum.Element.Wind, "laugh") => "wave",
        (Model.Enum.Element.Moon, "normal" or "serious") or (Model.Enum.Element.Wind, "serious") => "folded",
        _ => "rest",
    };

    /// Gentle girls laugh with open eyes, and cool ones only grin.
    public static Shot Glad(Shot shot, Model.Master.Character card) => card.Element switch
    {
        Model.Enum.Element.Butterfly => shot with { Expression = "laugh", Eyes = "normal" },
        Model.Enum.Element.Moon => shot with { Expression = "grin", Eyes = null },
        _ => shot with { Expression = "laugh", Eyes = null },
    };

    static string PoseOf(ICharacter girl, ICharacter? other, bool isOwn, bool ready)
    {
        string[] poses = PosesOf(girl.SkinCharacter, ready);
        // A rival always has the same pose; the player's captain answers with a different one.
        if (!isOwn || other == null) return UsualOf(girl.CharacterProfileId, poses);
        string taken = PoseOf(other, null, isOwn: false, ready);
        string[] free = [.. poses.Where(pose => pose != taken && !(Reaching.Contains(taken) && Reaching.Contains(pose)))];
        return free[(girl.CharacterProfileId + other.CharacterProfileId) % free.Length];
    }

    static string UsualOf(int girl, string[] poses) => poses[(girl + girl / Spread) % poses.Length];

    static string[] PosesOf(Model.Master.Character? girl, bool ready)
    {
        var (waiting, eager) = (Position.Index)(girl?.thumbnailPrimaryPosition ?? 0) switch
        {
            Position.Index.Catcher => catcher,
            Position.Index.First or Position.Index.Second or Position.Index.Third or Position.Index.ShortStop => infielder,
            Position.Index.Left or Position.Index.Center or Position.Index.Right => outfielder,
            _ => pitcher,
        };
        return ready ? eager : waiting;
    }

    /// Gives her the facial expression of her temper when she looks at an opponent.
    static Shot Tempered(Shot shot, Model.Enum.Element? temper) => temper switch
    {
        Model.Enum.Element.Flower => shot with { Expression = "laugh", Eyes = "normal" },
        Model.Enum.Element.Butterfly => shot with { Expression = "normal" },
        _ => shot with { Expression = "serious" },
    };
}
