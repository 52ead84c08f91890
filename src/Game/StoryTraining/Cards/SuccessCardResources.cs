/*
 * Turns a card's kind, group, rarity and effects into pictures and colors. Plain pictures are
 * looked up by name, while card frames and effect icons with a corner mark are put together from a
 * temporary copy of a layout, recorded by Renderer and kept in static dictionaries for later
 * cards. Groups are counted from 1 throughout, and 0 stands for no group, which leads to the
 * action color or to no group icon. Lookups that find nothing give null, which callers use to hide
 * the place.
 */
using System.Collections.Concurrent;
using Quorvin.Card;
using Quorvin.Model.Enum;
using Quorvin.Success;
using SkiaSharp;
using static Quorvin.Model.SuccessPlanningCard;

namespace Quorvin.SuccessCardGame;

/// Provides the pictures and colors of the practice cards.
public static class SuccessCardResources
{
    const string Folder = "ui/training/";

    // The card's shadow extends beyond it.
    const float FrameMargin = 10;

    static readonly SKColor Action = SKColor.Parse("#004D71"), Homework = SKColor.Parse("#484848");

    // By group, starting at 1, in the same colors as the elements.
    static readonly SKColor[] Groups = [.. new[] { "#C93274", "#6E3FD6", "#0B7F7A", "#24498C" }.Select(SKColor.Parse)];

    /// <summary>
    /// The key holds all that the drawing of a frame reads from a card, so cards with the same
    /// color, type icon and rarity share one picture. Anything else that the drawing comes to
    /// depend on has to join the key.
    /// </summary>
    static readonly ConcurrentDictionary<(SKColor Color, Picture? Type, RarityEnum Rarity), Picture> Frames = [];
    /// <summary>
    /// Null results are stored too, so a name without a picture stays without one for as long as
    /// this dictionary lives.
    /// </summary>
    static readonly ConcurrentDictionary<(string Name, int Group), Picture?> EffectIcons = [];

    /// The picture in a card's window.
    public static Picture? GetCardSprite(ISuccessPlanningCard card) =>
        card.SpecialPracticeCard ? Master.Character.Get(card.ImageId) is { } girl ? CardPictures.Of(girl, view: CardView.Wide, uniform: card.Uniform) : null
        : card.BombCard ? TrainingPictures.Of($"bomb_card_image_{card.ImageId:D4}")
        : card.TrialCard ? TrainingPictures.Of($"trial_card_image_{card.ImageId:D4}")
        : card.ActionCard ? TrainingPictures.Of($"action_card_image_{card.ImageId:D5}")
        : TrainingPictures.Of($"training_card_sd_{card.ImageId:D4}");

    /// The card without its picture, title and numbers.
    public static Picture GetCardRaritySprite(ISuccessPlanningCard card) => Frames.GetOrAdd((ColorOf(card), GetCardTypeIcon(card), (RarityEnum)card.Rarity),
        static look =>
    {
        // The copy exists only to be recorded, and the finally block destroys it even if drawing
        // throws. Simultaneous calls for the same key may each draw a frame, but GetOrAdd keeps
        // and returns just one of them.
        var frame = Layouts.Get("StoryTraining/CardFrame").Copy<SuccessCardFrame>();
        try
        {
            frame.Show(look.Color, look.Type, look.Rarity);
            return Renderer.Record(frame.Object, FrameMargin);
        }
        finally { frame.Object.DestroyNow(); }
    });

    /// <summary>
    /// Only the first group counts. A practice without groups gives 0, so GroupColor looks at index
    /// -1, gets the default color with alpha 0 and falls back to the action color.
    /// </summary>
    public static SKColor ColorOf(ISuccessPlanningCard card) =>
        card.BombCard ? Homework : card.ActionCard || card.TrialCard ? Action : GroupColor(card.CardGroups.FirstOrDefault());

    /// Unknown groups look like actions.
    public static SKColor GroupColor(int group) => Groups.ElementAtOrDefault(group - 1) is { Alpha: > 0 } known ? known : Action;

    /// <summary>
    /// Actions, homework and tasks have a mark of their own; other cards show the icon of their
    /// first group, or null if they have none.
    /// </summary>
    public static Picture? GetCardTypeIcon(ISuccessPlanningCard card) =>
        card.ActionCard ? Mark("card-action") : card.BombCard ? Mark("card-homework") : card.TrialCard ? Mark("card-task")
            : GetGroupIcon(card.CardGroups.FirstOrDefault());

    /// <summary>
    /// Groups start at 1 but the Element values used here at 0, so group 1 becomes element 0 and
    /// group 4 element 3. Groups 0 and 5 give null.
    /// </summary>
    public static Picture? GetGroupIcon(int group) => group is >= 1 and <= 4 ? ElementMark.PictureOf((Element)(group - 1)) : null;

    /// The second color of a card: the one that homework asks for, or the additional one of a practice.
    public static Picture? GetPartnerIcon(ISuccessPlanningCard card) => GetGroupIcon(
        card.Conditions.FirstOrDefault(condition => condition.Condition == SuccessCardConditionEnum.BatchPlayGroup)?.value
            ?? card.PositiveEffects.FirstOrDefault(effect => effect.Effect == SuccessCardEffectEnum.WildGroup)?.value ?? 0);

    public static Picture? GetCardBack(bool special) => Mark(special ? "card-back-special" : "card-back");

    public static Picture GetSeasonBg(int season) => TrainingPictures.Of($"success_calendar_bg{season}");

    /// The label of the girl who brings the card. The story's own cards have none.
    public static Picture? GetCardCategoryLabelSprite(CardRootCategory category, bool additional) => category switch
    {
        CardRootCategory.Story => null,
        CardRootCategory.Order => Mark(additional ? "from-team-plus" : "from-team"),
        CardRootCategory.Supporter => Mark(additional ? "from-helper-plus" : "from-helper"),
        CardRootCategory.Bonus => Mark(additional ? "from-bonus-plus" : "from-bonus"),
        _ => throw new ArgumentOutOfRangeException(nameof(category), category, "There is no such kind of card"),
    };

    /// The effects of an action or a task.
    public static List<Picture?> GetActionEffectIcons(ISuccessPlanningCard card)
    {
        // The group that the card's condition asks for becomes the corner mark of the point and
        // intimacy icons. It is 0 without such a condition, and then they have no corner.
        int group = card.Conditions.FirstOrDefault(condition => condition.Condition == SuccessCardConditionEnum.BatchPlayGroup)?.value ?? 0;
        List<Picture?> icons = [];
        // Only noted in the loop, so that the wild icon comes last and appears once, however many
        // such effects the card has.
        bool wild = false;
        foreach (var effect in card.PositiveEffects)
            switch (effect.Effect)
            {
                case SuccessCardEffectEnum.GetBondsEvidencePower: icons.Add(Picture.Find("ui/items/soul-red")); break;
                case SuccessCardEffectEnum.GetBondsEvidenceSpeed: icons.Add(Picture.Find("ui/items/soul-blue")); break;
                case SuccessCardEffectEnum.GetBondsEvidenceTechnique: icons.Add(Picture.Find("ui/items/soul-green")); break;
                // This has to stand before the general case for Discard, or tasks would show the
                // discard icons as well.
                case SuccessCardEffectEnum.Discard when card.TrialCard: break;
                case SuccessCardEffectEnum.Shuffle or SuccessCardEffectEnum.Discard:
                    // The value selects the icons: 1 adds the first, 2 the second, 0 both, and
                    // other values none.
                    if (effect.value is 0 or 1) icons.Add(Mark($"{effect.Effect}_01", "icons"));
                    if (effect.value is 0 or 2) icons.Add(Mark($"{effect.Effect}_02", "icons"));
                    break;
                case SuccessCardEffectEnum.PointUp or SuccessCardEffectEnum.IntimacyUp: icons.Add(EffectIcon(effect.Effect, group)); break;
                // Here the effect's own value is the group for the corner, not the one from the
                // card's condition.
                case SuccessCardEffectEnum.IntimacyDuplationByGroup: icons.Add(EffectIcon(effect.Effect, effect.value)); break;
                case SuccessCardEffectEnum.NoTurnElapsed or SuccessCardEffectEnum.DetainPartnerOneTurnByGroup
                    or SuccessCardEffectEnum.DetainPartnerTwoTurnsByGroup
                    or SuccessCardEffectEnum.LandmarkCounterManipulation: icons.Add(EffectIcon(effect.Effect, 0)); break;
                case SuccessCardEffectEnum.WildGroup: wild = true; break;
            }
        if (wild) icons.Add(EffectIcon(SuccessCardEffectEnum.WildGroup, 0));
        return icons;
    }

    /// The penalty for late homework.
    public static List<Picture?> GetBombEffectIcons(ISuccessPlanningCard card)
    {
        var effects = card.NegativeEffects.Select(effect => effect.Effect).ToList();
        List<Picture?> icons = [];
        // Penalties on power, speed and technique share a single icon, which comes first. A card
        // that lowers power, speed and intimacy therefore gets two icons, not three.
        if (effects.Exists(effect => effect is SuccessCardEffectEnum.GetPointPower or SuccessCardEffectEnum.GetPointTechnique
            or SuccessCardEffectEnum.GetPointSpeed)) icons.Add(Mark("pointdown", "icons"));
        foreach (var effect in effects)
            if (effect == SuccessCardEffectEnum.IntimacyUp) icons.Add(Mark("intimacydown", "icons"));
            else if (effect == SuccessCardEffectEnum.LandmarkCounterManipulation) icons.Add(EffectIcon(effect, 0));
        return icons;
    }

    /// The background of the card game. Some stories have their own.
    public static Picture? GetBackGroundTexture(int storyId, UserSuccessStory.Difficulty difficulty)
    {
        // The first picture found wins: the one named after the story, with its number padded to
        // four digits (7 becomes 0007), then the look's own card ground. Only after these does the
        // difficulty matter, with the evening stadium for hard stories and the school ground for
        // others.
        var look = StoryLook.Of(Master.SuccessStory.Get(storyId)?.imageId ?? 0).Now();
        return Picture.Find($"SuccessCardGame/background/successcardgame_bg_{storyId:D4}_CP") ?? look.CardGround
            ?? (difficulty == UserSuccessStory.Difficulty.Hard ? Picture.Find("ui/backgrounds/stadium.evening") : look.SchoolGround);
    }

    /// <summary>
    /// Lower-casing allows names made from enum values: Shuffle_01 in the icons folder becomes
    /// ui/training/icons/shuffle_01.
    /// </summary>
    static Picture? Mark(string name, string folder = "marks") => Picture.Find($"{Folder}{folder}/{name.ToLowerInvariant()}");

    // Adds the mark of the color that the effect applies to.
    static Picture? EffectIcon(SuccessCardEffectEnum effect, int group) => EffectIcons.GetOrAdd(($"{effect}", group), static icon =>
    {
        // Two pictures are needed to compose anything. Without a valid group the plain icon is
        // returned, and without an icon null.
        if (Mark(icon.Name, "icons") is not { } picture || GetGroupIcon(icon.Group) is not { } corner) return Mark(icon.Name, "icons");
        var pile = Layouts.Get("StoryTraining/EffectIcon").Copy();
        try
        {
            pile.Find<Image>("effect").Picture = picture;
            pile.Find<Image>("corner").Picture = corner;
            return Renderer.Record(pile);
        }
        finally { pile.DestroyNow(); }
    });
}
