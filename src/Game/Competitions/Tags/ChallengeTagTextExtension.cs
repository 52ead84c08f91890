/*
 * Turns challenge tags into words for the tag pages: names, effects, points and the reasons why a
 * tag is limited. The words come from Localize and the names of skills and categories from Master,
 * while ConditionOf, Factor and Red do the shared formatting. The status page sums the chosen tags
 * with GetPoint and hands the result to TransPointDescription; the description panel asks about a
 * single tag. No state is kept, so the calls need no order.
 */
using System.Globalization;
using Quorvin.Model.Enum;
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The names, effects and values of tags.
public static class ChallengeTagTextExtension
{
    const int TideValueCalibrationNumber = 1000;
    const string RedColorStyleFormat = "<color=#D8322E>{0}</color>";

    public static int GetPoint(IEnumerable<CompetitionChallengeTag> tags) => tags.Sum(tag => tag.additionalChangePointAtWin);

    /// Always with a sign, even for 0.
    public static string TransPoint(int point) => Localize.I.Format("CompetitionChallengeTagPointFormat", $"{point:+0;-0;+0}");

    /// Red when a win is worth less.
    public static string TransPointDescription(int point)
    {
        string words = Localize.I.Format("CompetitionChallengeTagPointDescriptionFormat", TransPoint(point));
        return point < 0 ? Red(words) : words;
    }

    /// <summary>
    /// The value is stored in whole thousandths. The cast to decimal comes before the division,
    /// because dividing integers would drop the fraction: 1250 gives 1.25, not 1.
    /// </summary>
    public static decimal TransTideValue(int effectValue) => (decimal)effectValue / TideValueCalibrationNumber;

    extension(CompetitionChallengeTag tag)
    {
        public string GetTagNameDescription() => Localize.I.Format("CompetitionChallengeTagNameFormat", tag.title);

        /// Red when it brings points, because it makes the match harder.
        public string TransEffectDescription()
        {
            // The meaning of this number depends on the tag's type: a count or cap shown as it is,
            // the number of a Condition, a factor in thousandths, or the key of a skill or tactic
            // node category. NoCalled doesn't use it.
            int value = tag.effectValue;
            string words = tag.GetTagType() switch
            {
                ChallengeTagType.MatchCount => Localize.I.Format("CompetitionChallengeTagMatchCountEffectFormat", value),
                ChallengeTagType.PlayerCondition => Localize.I.Format("CompetitionChallengeTagPlayerConditionEffectFormat", ConditionOf(value)),
                ChallengeTagType.OpponentCondition => Localize.I.Format("CompetitionChallengeTagOpponentConditionEffectFormat", ConditionOf(value)),
                ChallengeTagType.BothCondition => Localize.I.Format("CompetitionChallengeTagBothConditionEffectFormat", ConditionOf(value)),
                ChallengeTagType.DefaultTideDiameter => Localize.I.Format("CompetitionChallengeTagDefaultTideDiameterEffectFormat", Factor(value)),
                ChallengeTagType.OpponentDefaultTide => Localize.I.Format("CompetitionChallengeTagOpponentDefaultTideEffectFormat", Factor(value)),
                ChallengeTagType.OpponentSkill => Localize.I.Format("CompetitionChallengeTagOpponentSkillEffectFormat", Master.Skill.Get(value)?.title),
                ChallengeTagType.TacticNodeCategory =>
                    Localize.I.Format("CompetitionChallengeTagTacticNodeCategoryFormat", Master.TacticNodeCategory.Get(value)?.name),
                ChallengeTagType.NoCalled => Localize.I.Get("CompetitionChallengeTagNoCalled"),
                ChallengeTagType.OperationCostRecoverCap => Localize.I.Format("CompetitionChallengeTagOperationCostRecoverCap", value),
                _ => "Error",
            };
            // The colours run opposite to TransPointDescription: there a negative sum is red, here
            // a tag worth +1 or more. At 0 or below the words stay plain.
            return tag.additionalChangePointAtWin >= 1 ? Red(words) : words;
        }

        public string GetLimitClassDescription()
        {
            var (lowest, highest) = (tag.LowerLimitCompetition, tag.UpperLimitCompetition);
            // Equal limits give one sentence instead of two. Otherwise the lower and upper parts
            // are joined and a missing limit adds nothing, so a tag without limits gives an empty
            // text, on which the description panel hides its limit box.
            if (lowest != null && lowest == highest) return Localize.I.Format("CompetitionChallengeTagOnlyClassDescription", lowest.title);
            return (lowest == null ? "" : Localize.I.Format("CompetitionChallengeTagLowerClassDescription", lowest.title))
                + (highest == null ? "" : Localize.I.Format("CompetitionChallengeTagUpperClassDescription", highest.title));
        }

        /// Names the first chosen tag that excludes this one.
        public string GetLimitNgTagDescription(IEnumerable<CompetitionChallengeTag> selected) =>
            selected.FirstOrDefault(other => other.id != tag.id && other.Excludes(tag)) is { } first
            ? Red(Localize.I.Format("CompetitionChallengeNgTagNameFormat", first.title) + Localize.I.Get("CompetitionChallengeNgTagDescription")) : "";
    }

    public static string GetInsufficientMatchCountDescription() => Red(Localize.I.Get("CompetitionChallengeTagMatchCountDescription"));

    public static string GetTakenDescription() => Red(Localize.I.Get("CompetitionTagTaken"));

    static string ConditionOf(int value) => Localize.I.Get($"Condition{(Condition)value}");
    /// <summary>
    /// Shows at most two decimals, with a point in any language: 1500 becomes 1.5 and 1000 becomes
    /// 1.
    /// </summary>
    static string Factor(int value) => TransTideValue(value).ToString("0.##", CultureInfo.InvariantCulture);
    static string Red(string words) => string.Format(RedColorStyleFormat, words);
}
