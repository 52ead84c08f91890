using Quorvin.Characters;
using SkiaSharp;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Card;

/// Everything that the picture of a card depends on, so that any thread can draw it. Without a scene, the background is a plain window.
public sealed record CardLook(RarityEnum Rarity, Element Element, CardScene? Scene, string Hour, Shot? Girl, int Seed)
{
    const string Day = "", Evening = "evening", Night = "night";

    /// As in the file names of the places.
    public static readonly string[] Hours = [Day, Evening, Night];

    const string TrainedIn = "practice";

    const int AwayFromBat = 1;

    /// The object on a card that shows no player. It is larger on rarer cards.
    public string? Thing { get; init; }

    public CardMoment? Moment { get; init; }

    /// The card has been awakened from a lower rarity: particles fly in the air.
    public bool Awakened { get; init; }

    /// The rarer a card, the livelier its picture: she stands, is glad, or has a quiet moment. The rarest have a scene of their own.
    /// <param name="uniform">The uniform of a rival's school.</param>
    public static CardLook Of(Model.Master.Character card, Uniform? uniform = null)
    {
        if (card.IsMaterial()) return new(card.Rarity, card.Element, null, Day, OwnerOf(card), card.id) { Thing = ThingOn(card) };
        var scene = CardScenes.I.SceneOf(card.groupId);
        if (scene != null && CardScenes.I.MomentOf(card.characterProfileId, card.Rarity) is { } moment)
        {
            return new(card.Rarity, card.Element, scene with { Place = moment.Place, Outfit = moment.Outfit }, moment.Hour, GirlIn(moment, card), card.id)
            {
                Moment = moment,
            };
        }
        int hour = Array.IndexOf(Hours, scene?.Hour ?? Day) + (card.Rarity - card.BaseRarity);
        return new(card.Rarity, card.Element, scene, Hours[Math.Clamp(hour, 0, Hours.Length - 1)], GirlOn(card, scene) with { Uniform = uniform }, card.id)
        {
            Awakened = card.Rarity > card.BaseRarity,
        };
    }

    /// Shows her as a silhouette, without the objects of her own scene.
    public static CardLook InShadow(Model.Master.Character card, SKColor shadow) => Of(card) is { Scene: { } scene } look && !card.IsMaterial()
        ? look with { Girl = GirlOn(card, scene with { QuietPose = null }) with { Shadow = shadow }, Moment = null }
        : Of(card);

    // Some materials belong to one girl or one version of her: she stands behind them.
    static Shot? OwnerOf(Model.Master.Character material) => material switch
    {
        { TargetProfileIdForProfileIdBearMax: { } profile } => new(PersonIds.Of(profile)) { Crop = "card-r", Pose = "rest" },
        _ when material.IsDedicatedCrystalBearMax() && material.TargetCharacterForDedicatedCrystalBearMaxByGroupId is { } girl && !girl.IsMaterial() =>
            new(PersonIds.Of(girl.characterProfileId)) { Crop = "card-r", Pose = "rest", Outfit = CardScenes.I.SceneOf(girl.groupId)?.Outfit },
        _ => null,
    };

    // A daruma doll or a ball.
    static string ThingOn(Model.Master.Character card) => card switch
    {
        { sellStuffCharacter: true } => card.Rarity switch { RarityEnum.N => "ball-bronze", RarityEnum.R => "ball-silver", _ => "ball-gold" },
        _ when card.IsProfileIdCrystalBearMax || card.IsDedicatedCrystalBearMax() => "cheer",
        { SupplyKind: SupplyKind.Limits } => card.Rarity switch { RarityEnum.UR => "wish-ur", RarityEnum.SSR => "wish-ssr", _ => "wish" },
        { SupplyKind: SupplyKind.Potentials or SupplyKind.ExtraPotentials } => "talent",
        _ => $"{card.Element}".ToLowerInvariant(),
    };

    static Shot GirlOn(Model.Master.Character card, CardScene? scene)
    {
        var girl = new Shot(PersonIds.Of(card.characterProfileId)) { Outfit = scene?.Outfit, Crop = "card", Pose = "rest" };
        if (scene == null) return girl;
        girl = girl with { Pose = ArmsOf(girl) };
        // The lowest rarity doesn't wear the match shirt.
        if (card.Rarity == RarityEnum.N) return girl with { Outfit = scene.Outfit == Shot.PlayedIn ? TrainedIn : scene.Outfit };
        if (card.Rarity == RarityEnum.R)
        {
            if (card.BaseRarity == RarityEnum.N) girl = Eager(girl with { Outfit = Shot.PlayedIn }, card.Element);
            return girl with { Crop = "card-r", Gaze = GazeOf(girl, card.characterProfileId) };
        }
        bool isLast = card.GetMaxRarityMaster()?.Rarity == card.Rarity;
        if (scene.QuietPose != null && (isLast || card.Rarity > RarityEnum.SR))
            return Glad(girl with { View = View.CloseUp, Pose = scene.QuietPose }, card.Element);
        string? pride = CharacterStudio.Game.Kit.Find(girl.Person)?.Look.Proud ?? girl.Pose;
        int gaze = HoldsBat(pride) ? AwayFromBat : -GazeOf(girl, card.characterProfileId);
        return Glad(girl with { Crop = "card-sr", Pose = pride, Gaze = gaze }, card.Element);
    }

    // The table gives two words for a face whose mouth and eyes have different expressions.
    static Shot GirlIn(CardMoment moment, Model.Master.Character card)
    {
        string[] face = moment.Face.Split(' ');
        var girl = new Shot(PersonIds.Of(card.characterProfileId), View.CloseUp)
        {
            Pose = moment.Pose, Outfit = moment.Outfit, Crop = "card", Mirrored = moment.Mirrored ? true : null,
        };
        return face[0] == "glad" ? Glad(girl, card.Element) : girl with { Expression = face[0], Mouth = face.ElementAtOrDefault(1) };
    }

    static string? ArmsOf(Shot girl) => CharacterStudio.Game.Kit.Find(girl.Person)?.Look.Arms;

    // Half of the girls look to the other side. A girl with a bat on her shoulder looks away from it.
    static int GazeOf(Shot girl, int profile) => HoldsBat(girl.Pose) || profile % 2 == 0 ? AwayFromBat : -AwayFromBat;

    static bool HoldsBat(string? pose) => pose is "bat" or "shoulder";

    // The same expression marks all awakened cards. Gentle girls keep their mouth closed.
    static Shot Eager(Shot girl, Element element) =>
        girl with { Expression = "serious", Mouth = element is Element.Butterfly or Element.Moon ? "normal" : "laugh" };

    // She looks at the viewer, and lively girls wink. Gentle ones only smile.
    static Shot Glad(Shot girl, Element element) => girl with
    {
        Expression = "laugh", Eyes = element is Element.Wind ? "wink" : "normal", Mouth = element is Element.Butterfly or Element.Moon ? "normal" : null,
    };
}
