/*
 * Turns a ranking tag into widgets under the given parent. Generate picks the ranking's rows from
 * the master data without the hidden ids and passes them on as cards or skills. Cards become
 * sorted records: girls whose whole set has one bonus share a block for that bonus, and the other
 * cards follow by group. Skills are only split by bonus.
 */
using System.Globalization;
using Quorvin.Model.Master;

namespace Quorvin.QKL;

/// The block of a notice that lists which girls or skills raise the score in a ranking. Some are still secret.
public static class QKLScoreBonus
{
    const string Templates = "Prefabs/Common/QKLScoreBonus", Ranking = "ranking", Characters = "Character", Skills = "Skill";
    const int DigitsOfRarity = 10;

    /// One card. Of a secret one, only the rarity is shown.
    public sealed record ScoreBonusCharacter(int TargetId, int GroupId, string CharaName, string KnownName, int Rarity, int Coefficient, bool IsSecret);

    public static void Generate(QKLTag tag, SceneObject parent)
    {
        // An id that is missing or no number fails to parse and, like 0, adds nothing.
        if (tag["type"] != Ranking || !int.TryParse(tag["id"], CultureInfo.InvariantCulture, out int ranking) || ranking == 0) return;
        string[] hidden = tag["hideid"]?.Split(',') ?? [], secret = tag["secretid"]?.Split(',') ?? [];
        var rows = Master.RankingScoreBonus.Where(row => row.rankingId == ranking && row.targetType == tag["target"] && !hidden.Contains($"{row.targetId}"));
        if (tag["target"] == Characters) AddCharacters(rows, secret, parent);
        else if (tag["target"] == Skills) AddSkills(rows, parent);
    }

    static void AddCharacters(IEnumerable<RankingScoreBonus> rows, string[] secret, SceneObject parent)
    {
        // Secret cards come after others with the same bonus.
        var cards = rows.Select(row => Read(row, secret.Contains($"{row.targetId}"))).OfType<ScoreBonusCharacter>()
            .OrderByDescending(card => card.Coefficient).ThenBy(card => card.IsSecret).ThenBy(card => card.TargetId).ToList();
        // Taken over all cards, even those shown with their girl below, so the highlight marks the
        // best of the ranking. Without cards it is 0, where Max alone would throw.
        int highest = cards.Select(card => card.Coefficient).DefaultIfEmpty().Max();
        // A girl needs her full set here: if she has four cards and one is hidden or secret, the
        // count is three and her cards go to the groups below.
        var together = cards.Where(card => !card.IsSecret).GroupBy(card => Master.Character.Get(card.TargetId)!.characterProfileId)
            .Where(girl => girl.DistinctBy(card => card.Coefficient).Count() == 1 && girl.Count() == CardsOf(girl.Key))
            .ToLookup(girl => girl.First().Coefficient);
        foreach (var girls in together)
            Layouts.Get($"{Templates}Girls").Copy<QKLScoreBonusGirls>(parent).InitData(girls.Key, [.. girls.Select(girl => girl.Key)]);
        // Grouping keeps the sorted order, so the first card, which gives the group its name and
        // picture, has its highest bonus.
        foreach (var group in cards.Except(together.SelectMany(girls => girls).SelectMany(girl => girl)).GroupBy(card => card.GroupId))
            Layouts.Get($"{Templates}Character").Copy<QKLScoreBonusCharacter>(parent).InitData([.. group], highest);
    }

    static int CardsOf(int girl) => Master.Character.Count(card => card.characterProfileId == girl && !card.IsMaterial());

    static ScoreBonusCharacter? Read(RankingScoreBonus row, bool secret)
    {
        // The master data isn't read for a secret card. Group and rarity come from the id instead:
        // 123 gives group 12 and rarity 3.
        if (secret)
            return new(row.targetId, row.targetId / DigitsOfRarity, Localize.I.Get("ScoreBonusCharaNameSecret"), Localize.I.Get("ScoreBonusKnownNameSecret"),
                row.targetId % DigitsOfRarity, row.coefficient, IsSecret: true);
        // Null for an unknown card or girl; OfType then drops the row.
        return Master.Character.Get(row.targetId) is { } card && Master.CharacterProfile.Get(card.characterProfileId) is { } girl
            ? new(row.targetId, card.groupId, girl.FullName, card.asKnownAs, card.rarity, row.coefficient, IsSecret: false) : null;
    }

    static void AddSkills(IEnumerable<RankingScoreBonus> rows, SceneObject parent)
    {
        foreach (var section in rows.GroupBy(row => row.coefficient).OrderByDescending(section => section.Key))
            Layouts.Get($"{Templates}SkillSection").Copy<QKLScoreBonusSkillSection>(parent)
                .InitData($"{section.Key / 10}%", section.Select(row => row.targetId));
    }
}
