/*
 * Answers the requests for the practice fields and keeps their state in the save. A field always
 * goes through the same cycle: a drill is drawn for it, Start assigns girls and a start time, and
 * Finish turns the elapsed time into a share of the full gain, applies it and draws the next
 * drill. Requests for a single field come through FieldOf and thus FieldsOf, which first completes
 * the saved fields; the other methods rely on this when they use the drill without a null check.
 */
using RarityType = Quorvin.Model.Master.Drill.RarityType;

namespace Quorvin.LocalServer;

/// The practice fields, on which girls improve while the player is away.
sealed class Drills : Feature
{
    /// <summary>
    /// A double, so that a coefficient of 150 divided by it gives 1.5 and not 1.
    /// </summary>
    const double Percent = 100;

    /// The first drill is short, so that the player sees its end on the first evening.
    const int FirstDrill = 600; // in seconds

    public Drills()
    {
        Get("/drills", Show);
        Post("/drills", c =>
        {
            // The fields are created only once, since a new list would discard levels, boosts and
            // running drills.
            if (c.Save.Drills.fields.Count == 0)
                c.Save.Drills.fields = [.. Master.DrillField.Select(row => new DrillField { drillFieldId = row.id, level = 1 })];
            return Show(c);
        });
        Post("/drills/start", c => Start(c, FieldOf(c)));
        Patch("/drills/cancel", c => FieldOf(c).drill!.CancelDrill());
        Post("/drills/finish", c => Finish(c, FieldOf(c)));
        Post("/drills/boost", c => Boost(c, FieldOf(c)));
        Post("/drills/levelup", c => Improve(c, FieldOf(c)));
    }

    static PlayerDrill Show(Call c) => new() { drillFields = FieldsOf(c), drillCampaign = CampaignOf(c) };

    /// <summary>
    /// Both the display and the calculation in ShareOf use this, so they agree on when the bonus
    /// counts. The end is the start of the day after the weekend.
    /// </summary>
    static DrillCampaign? CampaignOf(Call c) => PracticeWeekend.IsOn(c.Today)
        ? new() { bonusCoefficient = Master.DrillCampaign.ObjectList[0].bonusCoefficient, endAt = (ulong)c.StartOf(PracticeWeekend.EndDay(c.Today)) } : null;

    /// <summary>
    /// Refuses unknown fields, and also those for which no drill could be drawn.
    /// </summary>
    static DrillField FieldOf(Call c) =>
        FieldsOf(c).Find(field => field.drillFieldId == c.Number("drillFieldId") && field.drill!.DrillMaster != null) ?? throw new Refusal(Reason.NotPossible);

    /// <summary>
    /// Changes the save even for a mere display: it adds missing drills, refreshes the length of
    /// the first one and replaces drills that are no longer in the tables.
    /// </summary>
    static List<DrillField> FieldsOf(Call c)
    {
        foreach (var field in c.Save.Drills.fields)
        {
            var drill = field.drill ??= new();
            field.firstDrill = c.Save.Drills.known.Contains(field.drillFieldId) ? 0 : FirstDrill;
            // The clock may have been set back in the meantime.
            drill.startedAt = Math.Min(drill.startedAt, c.Now);
            if (drill.DrillMaster != null) continue;
            // An id of 0 only means that nothing has been drawn yet, so it isn't worth a warning.
            if (drill.drillId != 0) Log.Warning($"[Server] There is no drill {drill.drillId}");
            drill.drillId = Draw(c, field);
        }
        return c.Save.Drills.fields;
    }

    /// <summary>
    /// The chance is proportional to the weight: with weights of 3 and 1, the first drill comes
    /// three times as often. Without any candidates the id is 0, and FieldsOf tries again at the
    /// next request.
    /// </summary>
    static int Draw(Call c, DrillField field) =>
        Master.Drill.FindAllDrills(field.drillFieldId, field.level).LotteryByWeight(drill => drill.weight, c.Random)?.id ?? 0;

    /// Also answers with the drill if it is already running.
    static Drill Start(Call c, DrillField field)
    {
        var drill = field.drill!;
        if (drill.Started) return drill;
        ulong[] ids = c.Ids("userCharacterIds");
        List<Character> girls = [.. ids.Select(id => c.Save.Cards.Look(id) is { ProfileMaster: not null } girl ? girl : throw new Refusal(Reason.UnknownCard))];
        Check(c, field, girls);
        int[] pair = [c.Read("buddyCharacterProfileId1", 0), c.Read("buddyCharacterProfileId2", 0)];
        // Either no pair at all, or two different girls who both take part in this drill and have
        // constancy.
        Refusal.Unless(pair is [0, 0] || pair[0] != pair[1]
            && pair.All(id => girls.Exists(girl => girl.CharacterProfileId == id && girl.ProfileMaster!.constancy)), Reason.NotPossible);
        // Dates the start back so that just the short time is left. With a period of 3600 seconds
        // and a first drill of 600, the head is 3000, and Finish accepts the drill after 600
        // seconds.
        long head = field.firstDrill == 0 ? 0 : c.Constants.drill.period.drill - field.firstDrill;
        drill.StartDrill(c.Now - head, [.. ids], pair is [0, 0] ? null : [.. pair]);
        return drill;
    }

    // A girl can practice only with one card at a time.
    static void Check(Call c, DrillField field, List<Character> girls)
    {
        var life = new ClubLife(c.Save);
        // Compares profiles rather than cards, as one girl can have several cards. This field
        // isn't running here, because Start has already returned in that case.
        var busy = c.Save.Drills.fields.Where(other => other.drill!.Started).SelectMany(other => other.drill!.userCharacterIds)
            .Select(id => c.Save.Cards.Look(id)?.CharacterProfileId);
        Refusal.Unless(!girls.Exists(life.IsAway), Reason.CardAway);
        Refusal.Unless(girls.DistinctBy(girl => girl.CharacterProfileId).Count() == girls.Count
            && !girls.Exists(girl => busy.Contains(girl.CharacterProfileId)), Reason.CardInDrill);
        // Girls with constancy fill the normal slots and all others the joint ones. Free slots of
        // one kind don't help the other.
        int own = girls.Count(girl => girl.ProfileMaster!.constancy);
        Refusal.Unless(girls.Count > 0 && own <= field.NormalDrillSlotNum() && girls.Count - own <= field.JointDrillSlotNum(), Reason.NotPossible);
    }

    /// The tables contain the gain for the full duration.
    static DrillResult Finish(Call c, DrillField field)
    {
        var (drill, rules) = (field.drill!, c.Constants.drill);
        long seconds = c.Now - drill.startedAt;
        Refusal.Unless(drill.Started && seconds >= rules.period.drill, Reason.NotPossible);

        // Must come after the refusal and only once, since it uses up a drink.
        double share = ShareOf(c, field, seconds);
        var result = new DrillResult();
        var (girl, other) = (drill.buddyPrimaryProfileId, drill.buddySecondaryProfileId);
        // Taken before the pair grows below, so the new points count only from the next drill on.
        // The factor raises the girls' gains but not the pair's own points.
        double together = 1 + Pairs.LevelOf(c.Save, girl, other) * rules.buddyLevelBonusCoefficient;
        if (girl != 0)
        {
            result.buddyPoint = (int)Math.Round(drill.DrillMaster!.buddyPoint * share);
            result.buddy = Pairs.Grow(c, girl, other, result.buddyPoint);
            result.buddyAchievements = BuddyAchievements.Raise(c.Save);
        }
        foreach (ulong id in drill.userCharacterIds.Where(id => c.Save.Cards.Look(id)?.CharacterMaster != null))
        {
            var member = c.Save.Cards[id];
            result.drillEffects.Add(new()
            {
                userCharacterId = id, effects = new DrillGains(member, share * together, c.Random).Of(drill.DrillMaster!.DrillEffects),
            });
            result.characters.Add(member);
        }
        // Only now, because the steps above still need the old drill with its girls and pair. The
        // answer then reads the id of the new one.
        drill.FinishDrill(Draw(c, field));
        c.Save.Drills.known.Add(field.drillFieldId);
        Missions.Count(c, MissionType.DrillFinish);
        (result.newDrillId, result.remainBoostCount) = (drill.drillId, field.remainBoostCount);
        return result;
    }

    /// The fraction of a full drill for this duration. Uses up a drink, if there is one on the field.
    static double ShareOf(Call c, DrillField field, long seconds)
    {
        var rules = c.Constants.drill;
        // Grows evenly up to the complete period; only the bonuses can lift it above 1. Three
        // quarters of the time give 0.75, a boost of 150 makes it 1.125, and a campaign of 120
        // makes it 1.35.
        double share = Math.Min(1, (double)seconds / rules.period.complete);
        if (field.IsBoosted())
        {
            field.remainBoostCount--;
            share *= rules.boost.coefficient / Percent;
        }
        return CampaignOf(c) is { } campaign ? share * (campaign.bonusCoefficient / Percent) : share;
    }

    static DrillFieldBoost Boost(Call c, DrillField field)
    {
        var (amount, rules) = (c.Number("amount"), c.Constants.drill.boost);
        // A negative amount would otherwise lower the count of boosts and ask for a negative
        // price.
        Refusal.Unless(amount > 0, Reason.NotPossible);
        Prices.Pay(c, ItemType.Medal, rules.itemMedalId, amount);
        field.remainBoostCount += amount * rules.count;
        return new() { remainBoostCount = field.remainBoostCount, boostItem = Prices.Left(c, ItemType.Medal, rules.itemMedalId) };
    }

    /// Running drills and rare ones stay unchanged.
    static Drill Improve(Call c, DrillField field)
    {
        Refusal.Unless(field.IsLevelupable(), Reason.AtLimit);
        // The prices must be read before LevelUp, which changes the next level.
        foreach (var price in Master.DrillFieldLevelupRequirement.Get(field.drillFieldId, field.NextLevel))
            Prices.PayThing(c, price.resourceType, price.resourceId, price.amount);
        field.LevelUp();
        var drill = field.drill!;
        // Draws again because the choice of drills depends on the level.
        if (!drill.Started && drill.DrillMaster?.Rarity == RarityType.Normal) drill.drillId = Draw(c, field);
        return drill;
    }
}
