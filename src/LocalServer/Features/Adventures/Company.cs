/*
 * Keeps the list of companions in a valid line-up and turns it into a team for a match. Join,
 * LeaveOutMissing and Arrange change journey.company and then call Tidy, which restores the bench
 * order, the captain and the pitching roles. Open places are not stored: ReadyToPlay fills them
 * with townspeople at the moment of a match. Strength is calculated by one shared method, without
 * buddy achievements and emblems, so that teams with and without helpers are measured in the same
 * way.
 */
using Quorvin.Adventure;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The companions of a journey, and their positions.
static class Company
{
    /// <summary>
    /// Also the last batting place of a starter. Places on the bench are numbered from the next
    /// one.
    /// </summary>
    const int Starters = MyOrder.StartingMemberOrderMax;

    /// Adds a companion, who replaces a suitable helper. Girls who are incompatible with her leave, and the first companion is the captain.
    public static void Join(Call c, Journey journey, Model.Character girl)
    {
        var (card, bound) = (girl.CharacterMaster!, LineUps.GroupsBoundTo(c.Save));
        // Companions who don't go together with the new girl are removed first, so that their
        // positions and batting places are free for her. A mate whose card can't be found is kept
        // here; LeaveOutMissing deals with her.
        journey.company.RemoveAll(other => c.Save.Cards.Look(other.userCharacterId) is { CharacterMaster: not null } mate
            && !LineUps.GoTogether(girl, mate, bound));
        var position = PlaceFor(journey, card);
        journey.company.Add(new()
        {
            userCharacterId = girl.id,
            position = (int)position,
            battingOrder = BattingPlaceFor(journey, position),
        });
        Tidy(journey);
    }

    /// <summary>
    /// A pitcher gets the mound or the bench. Another girl gets the free field position that suits
    /// her best, the earlier one in FielderIndices on a tie, and the bench if none with a
    /// suitability above 0 is free.
    /// </summary>
    static Position.Index PlaceFor(Journey journey, Model.Master.Character card)
    {
        bool IsFree(Position.Index position) => !journey.company.Exists(other => other.position == (int)position);
        if (card.IsPitcher()) return IsFree(Position.Index.Pitcher) ? Position.Index.Pitcher : Position.Index.Bench;
        var suits = new FielderSuitability(card.fielderSuitabilityId);
        return Position.FielderIndices.Where(position => suits[position] > 0 && IsFree(position)).OrderByDescending(position => suits[position])
            .DefaultIfEmpty(Position.Index.Bench).First();
    }

    // Pitchers bat as late as possible.
    static int BattingPlaceFor(Journey journey, Position.Index position)
    {
        // A provisional place behind the whole bench. Tidy replaces it with the next seat number.
        if (position == Position.Index.Bench) return int.MaxValue;
        // If places 1 and 2 are taken, a fielder gets 3, while a pitcher gets the highest free
        // one.
        var free = Enumerable.Range(1, Starters).Where(n => !journey.company.Exists(other => other.battingOrder == n));
        return position == Position.Index.Pitcher ? free.Last() : free.First();
    }

    /// Removes girls who have left the club, are in the reserve, or practice at another school.
    public static void LeaveOutMissing(Call c, Journey journey)
    {
        if (journey.company.RemoveAll(girl => !IsAtHome(c, c.Save.Cards.Look(girl.userCharacterId))) > 0) Tidy(journey);
    }

    public static bool IsAtHome(Call c, Model.Character? girl) => girl?.CharacterMaster is { } card && !card.IsMaterial() && !new ClubLife(c.Save).IsAway(girl);

    // Closes gaps on the bench, makes sure that there is a captain, and fills all pitching roles.
    static void Tidy(Journey journey)
    {
        // The first girl on the bench gets Starters + 1, the next one Starters + 2. The previous
        // order is kept, and a girl who has just joined comes last.
        int seat = Starters;
        foreach (var girl in journey.company.Where(girl => girl.position == (int)Position.Index.Bench).OrderBy(girl => girl.battingOrder))
            girl.battingOrder = ++seat;
        // If the captain has left, the girl who is now first in the list takes over.
        if (journey.company.Count > 0 && !journey.company.Exists(girl => girl.isCaptain)) journey.company[0].isCaptain = true;
        // The roles are worked out on an order made from the company and copied back by id, so
        // each returned cell must belong to a companion.
        foreach (var cell in SupplementalAutoFill.FillPitcherTurn(new AdventureOrder(journey.company).OrderCharacters))
            journey.company.Find(girl => girl.userCharacterId == cell.id)!.pitcherTurn = cell.pitcherTurn;
    }

    /// Changes the line-up without changing the girls.
    public static void Arrange(Call c, Journey journey, List<AdventureCharacterInfo?> wanted)
    {
        // Null entries are open places and are dropped.
        var places = wanted.OfType<AdventureCharacterInfo>().ToList();
        var starters = places.FindAll(girl => girl.position != (int)Position.Index.Bench);
        // The sorted ids must be equal, so nobody can be added, left out or named twice. Positions
        // and batting places must be in range and unique among the starters, but gaps are allowed,
        // since helpers fill them.
        Refusal.Unless(places.Select(girl => girl.userCharacterId).Order().SequenceEqual(journey.company.Select(girl => girl.userCharacterId).Order())
            && starters.TrueForAll(girl => girl.position is >= (int)Position.Index.Pitcher and <= (int)Position.Index.Right
                && girl.battingOrder is >= 1 and <= Starters)
            && starters.DistinctBy(girl => girl.position).Count() == starters.Count && starters.DistinctBy(girl => girl.battingOrder).Count() == starters.Count
            && places.Count(girl => girl.isCaptain) <= 1 && places.TrueForAll(girl => MayStand(c, girl)), Reason.BadLineUp);
        // The received entries replace the old ones completely. Tidy then renumbers the bench and
        // names a captain if none was sent.
        journey.company = places;
        Tidy(journey);
    }

    static bool MayStand(Call c, AdventureCharacterInfo girl) => c.Save.Cards.Look(girl.userCharacterId)?.CharacterMaster is { } card
        && girl.pitcherTurn is >= 0 and <= SuccessOrder.AllTurns
        && LineUpRules.MayStand(card.IsPitcher(), card.IsFielder(), (Position.Index)girl.position, (Position.PitcherTurn)girl.pitcherTurn);

    /// The strength of the companions, without helpers.
    public static int StrengthOf(Call c, Journey journey) => TeamOf(c, new AdventureOrder(journey.company)).teamGradeScore;

    static MatchDetailOrder TeamOf(Call c, AdventureOrder order)
    {
        // The bonuses are emptied before the strength is calculated, so they have no part in it or
        // in the match team.
        var team = Orders.Of(c.Save, new() { Characters = order.OrderCharacters, CaptainId = order.CaptainId });
        (team.buddyAchievements, team.emblems) = ([], []);
        team.teamGradeScore = StrengthOf(team);
        return team;
    }

    static int StrengthOf(MatchDetailOrder team) =>
        TeamStrength.WithoutBonuses(team.characters, [.. team.captainSkills.Select(id => new Skill { skillId = id })]).Score.TotalScore;

    /// The team for a match, including helpers. Their strength counts in full.
    public static MatchDetailOrder ReadyToPlay(Call c, Journey journey)
    {
        var order = new AdventureOrder(journey.company);
        var cells = SupplementalAutoFill.FillPitcherTurn(order.WithOpenPlaces());
        var team = TeamOf(c, new(cells.GetValidTeamCharacters(), order.CaptainId));
        var (town, people) = (Townspeople.TeamOf(c), Townspeople.Of(c));
        // Id 0 marks an open place. The townsperson with the same position takes it, with the
        // batting place and pitching role that were worked out for the full team.
        foreach (var cell in cells.Where(cell => cell.id == 0))
        {
            var person = town.characters.Find(person => person.position == cell.position)!;
            (person.id, person.battingOrder, person.pitcherTurn) =
                (order.IdOf(people.Find(known => known.position == cell.position)!), cell.battingOrder, cell.pitcherTurn);
            // The captain comes from the companions, so the town's own captain loses the mark.
            person.isCaptain = false;
            team.characters.Add(person);
        }
        // TeamOf calculated the strength before the helpers joined, so it is calculated again.
        team.teamGradeScore = StrengthOf(team);
        return team;
    }
}
