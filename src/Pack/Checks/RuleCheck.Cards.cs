/*
 * Checks the cards and the girls against the game's tables. CheckCards tests that an awakened card
 * keeps its group and gains exactly one rarity, that enough good cards exist for the positions,
 * and that each bond can be filled; it hands the pitchers to CheckSpeed, which bounds the slowest
 * and fastest pitch. CheckClub stands apart and looks up pages and mission sheets by ids derived
 * from the girl's id.
 */
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Model.Master;
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Pack;

sealed partial class RuleCheck
{
    const string Cards = "master/Character.csv", Speeds = "master/CharacterPitcherStatus.csv";

    const int GoodGirls = 5, Elements = 4, SlowestPitch = 95, FastestPitch = 158;

    void CheckCards(GameContent content, Faults faults)
    {
        // Held until the method returns, so the lookups through Master here and in CheckSpeed run
        // before it is disposed.
        using var rules = content.Rules.Consult();
        var cards = Master.Character.ObjectList;
        foreach (var step in content.Table<Awakening>())
            if (Master.Character.Get(step.baseCharacterId) is { } before && Master.Character.Get(step.resultCharacterId) is { } after
                && (after.groupId, after.rarity) != (before.groupId, before.rarity + 1))
                Fault<Awakening>(step.id, $"{after.id} doesn't follow {before.id}", faults);

        foreach (var position in Position.FielderIndices)
            CheckChoice($"{position}", card => new FielderSuitability(Master.CharacterFielderSuitability.Get(card.fielderSuitabilityId))[position]);
        foreach (var turn in (Position.PitcherTurn[])[Position.PitcherTurn.Starter, Position.PitcherTurn.Relief, Position.PitcherTurn.Stopper])
            CheckChoice($"{turn}", card => new PitcherSuitability(Master.CharacterPitcherSuitability.Get(card.pitcherSuitabilityId))[turn]);
        // CheckSpeed relies on this filter: it reads the pitcher status of a card without a null
        // check, and its Max and Min throw on an empty list.
        CheckSpeed(cards.FindAll(card => card.pitcherStatusId > 0), faults);
        foreach (var place in content.Table<CharacterMemorialLink>())
            if (place.CharacterMaster is { } owner && place.Condition is { } condition
                && !cards.Exists(card => LinkRules.Fits(card, owner, condition.characterProfileId)))
                Fault<CharacterMemorialLink>(place.id, $"no card fits this bond of {owner.id}", faults);

        // There must be players for every position, whatever elements a team uses.
        void CheckChoice(string place, Func<Character, int> suitability)
        {
            var good = cards.FindAll(card => card.rarity >= (int)RarityEnum.SR && suitability(card) >= (int)PositionSuitabilityEnum.DoubleCircle);
            // Several cards of one girl count once. Six good cards of four girls fail the limit of
            // five girls, even if they cover all four elements.
            int girls = good.DistinctBy(card => card.characterProfileId).Count(), elements = good.DistinctBy(card => card.element).Count();
            if (girls < GoodGirls || elements < Elements) faults.Add(Cards, 1, $"only {girls} girls of {elements} elements are good as {place}");
        }
    }

    // Every girl of the club needs a page about her and a sheet of missions.
    void CheckClub(GameContent content, Faults faults)
    {
        // Ids are these bases plus the id of the girl: girl 7 needs page 1107 and sheet 207.
        const int FirstPage = 1100, FirstSheet = 200;
        foreach (var girl in content.Table<CharacterProfile>().Where(profile => profile.constancy))
        {
            if (content.Table<Help>().Get(FirstPage + girl.id) == null)
                Fault<CharacterProfile>(girl.id, $"pages/index.csv has no page {FirstPage + girl.id} about her", faults);
            if (content.Table<Model.Master.MissionSheet>().Get(FirstSheet + girl.id) == null)
                Fault<CharacterProfile>(girl.id, $"MissionSheet has no {FirstSheet + girl.id} for her", faults);
        }
    }

    // Includes everything that raises it: limit breaks, the hall of fame, trust, and bonds.
    static void CheckSpeed(List<Character> pitchers, Faults faults)
    {
        var rules = SharedConstants.I;
        // The levels that the hall of fame adds above the normal UR maximum, times the growth per
        // level. The cast drops the fraction: 0.5 over 5 levels gives 2.
        int fame = (int)(rules.character.hallOfFame.growthStatusPerLevel.ballSpeed * (rules.character.hallOfFame.levelMax - rules.character.levelMax.ur));
        // The raises are summed per card before the maximum is taken, so a card is credited only
        // with its own limit breaks, and with fame only if it is UR.
        int alone = pitchers.Max(card => card.CharacterPitcherStatusMaster!.ballSpeedMax
            + card.CharacterExcess!.ballSpeed * rules.character.combine.excess.limit + (card.rarity == (int)RarityEnum.UR ? fame : 0));
        // The bond share is taken from the speed before trust is added, and is cut to a whole
        // number: 150 with a coefficient of 0.03 adds 4.
        int most = alone + Master.TrustEffect.ObjectList.Max(effect => effect.ballSpeed)
            + (int)(alone * rules.memorialLink.inheritAbility.statuses.Max(status => status.upCoefficient));
        int least = pitchers.Min(card => card.CharacterPitcherStatusMaster!.ballSpeedInit);
        if (least < SlowestPitch || most > FastestPitch)
            faults.Add(Speeds, 1, $"pitches have {least} to {most} km/h instead of {SlowestPitch} to {FastestPitch}");
    }
}
