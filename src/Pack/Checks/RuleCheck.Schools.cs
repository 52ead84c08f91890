/*
 * Checks the schools in three steps: the rosters, which girls play for which school, and the
 * finished teams. CheckSchools stops after a roster fault, because the later steps build teams
 * from those rosters. For each school it then builds two orders, one as the team plays and one
 * without a captain, and CheckTeam compares the second with the strength stored for the school.
 */
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Pack;

sealed partial class RuleCheck
{
    const int Nine = 9, WithBench = 13;

    void CheckSchools(GameContent content, Faults faults)
    {
        using var rules = content.Rules.Consult();
        if (!CheckRosters(content, faults)) return;
        CheckGirls(content, faults);
        foreach (var school in content.Table<School>())
            CheckTeam(school, Orders.Of(content, school), Orders.Of(content, school.Squad with { Captain = 0 }), faults);
    }

    /// <param name="unled">The same team with only the values of the cards.</param>
    void CheckTeam(School school, MatchDetailOrder order, MatchDetailOrder unled, Faults faults)
    {
        var nine = order.characters.FindAll(member => !member.IsBenchMember);
        // Sorting makes the order of the members irrelevant, while a gap or a repeated position
        // breaks the sequence: 1, 2, 2, 4 fails at the third place.
        Need(nine.Select(member => member.position).Order().SequenceEqual(Enumerable.Range(1, Nine)), "the nine don't stand at nine positions");
        Need(nine.Exists(member => member.Character.CharacterProfileId == school.captain && member.position == PlaceOf(school.captain)),
            "the captain doesn't play at her position");
        foreach (var (girl, times) in order.characters.CountBy(member => member.Character.CharacterProfileId)) Need(times == 1, $"girl {girl} is there twice");
        // The line before counts the girl that a member appears as; this counts the girl of the
        // card behind characterId, which can be another one.
        foreach (var (girl, times) in order.characters.CountBy(member => CardOf(member).characterProfileId)) Need(times == 1, $"two play like girl {girl}");
        foreach (var member in order.characters)
        {
            var card = CardOf(member);
            Need(member.level >= 1 && member.level <= SharedConstants.I.character.GetMaxLevel(card.Rarity, isHallOfFame: false),
                $"{card.id} can't have the level {member.level}");
            // Reads as (position is pitcher) == (card has a pitcher status), so both must hold or
            // neither. A pitcher's card in the field fails, and so does a fielder's card on the
            // mound. Position 0 is exempt.
            Need(member.position == 0 || member.position == (int)Position.Index.Pitcher == card.pitcherStatusId > 0,
                $"{card.id} can't play at {member.position}");
        }
        // Team bonuses are added to this.
        Need(unled.StatusEvaluateValue + unled.InbornSkillEvaluateValue + unled.SkillEvaluateValue is var strength && strength == school.strength,
            $"the strength is {strength}: run tools/strength.py");

        // Reports and goes on, so one school can get several faults in a run.
        void Need(bool given, string otherwise)
        {
            if (!given) Fault<School>(school.id, otherwise, faults);
        }

        // Uses the first card of the girl and throws if she has none.
        static int PlaceOf(int girl) => (int)Master.Character.GetByProfileId(girl).First().MainPosition;

        static Model.Master.Character CardOf(MatchDetailCharacter member) => Master.Character.Get(member.characterId)!;
    }

    /// Returns whether every position can be filled.
    bool CheckRosters(GameContent content, Faults faults)
    {
        // Cleared by Fail in the nested function, so a single fault in any roster makes the result
        // false.
        bool complete = true;
        foreach (var school in content.Table<School>()) if (school.Roster is { } roster) Check<School>(school.id, roster);
        foreach (var school in content.Table<Namesake>()) Check<Namesake>(school.id, school.Roster);
        return complete;

        // T only decides which table the fault is reported for, as both kinds of school share the
        // same rules.
        void Check<T>(int id, Roster roster) where T : MasterRecord
        {
            foreach (int girl in roster.Girls.Where(girl => Master.Character.GetByProfileId(girl).Count == 0)) Fail($"there is no girl {girl}");
            if (roster.Girls.Length != WithBench) Fail($"{roster.Girls.Length} girls play there instead of {WithBench}");

            void Fail(string what)
            {
                complete = false;
                Fault<T>(id, what, faults);
            }
        }
    }

    /// Girls in the album don't play for other schools, and no girl plays for two of them. Only festivals and schools with the
    /// same name share girls.
    void CheckGirls(GameContent content, Faults faults)
    {
        // Keeps the first school found for each girl and is never overwritten, so later schools
        // are compared with that one.
        var home = new Dictionary<int, School>();
        // The schools met in chapters that aren't festivals. A stage whose chapter is missing
        // doesn't match the pattern either.
        var road = Master.OrivelleStairsGameStage.Where(stage => Master.OrivelleStairsChapter.Get(stage.chapterId) is { IsFestival: false })
            .Select(stage => Fixtures.SchoolOf(content, stage)).ToHashSet();
        // Without a roster, the girls come from the looks of the squad. A school with the team
        // suffix that isn't on the road is checked for album girls only. Otherwise TryAdd claims
        // the girl: if school A has girl 30 and B lists her too, it returns false and the
        // differing names give a fault, while a second school named A passes.
        foreach (var school in content.Table<School>().Where(school => school.Roster != null || school.suffix != OtherSchools.TeamSuffix))
            foreach (int girl in school.Roster?.Girls ?? [.. school.Squad.Members.Select(member => member.Look.characterProfileId)])
                if (IsOfAlbum(girl)) Fault<School>(school.id, $"{girl} of the album plays for {school.name}", faults);
                else if ((school.suffix != OtherSchools.TeamSuffix || road.Contains(school)) && !home.TryAdd(girl, school) && home[girl].name != school.name)
                    Fault<School>(school.id, $"{girl} plays for {home[girl].name} and {school.name}", faults);
        foreach (var school in content.Table<Namesake>())
            foreach (int girl in school.Roster.Girls.Where(IsOfAlbum)) Fault<Namesake>(school.id, $"{girl} of the album plays there", faults);

        // A girl without a profile gives null, which doesn't match, so she counts as not of the
        // album.
        static bool IsOfAlbum(int girl) => Master.CharacterProfile.Get(girl) is { constancy: true };
    }
}
