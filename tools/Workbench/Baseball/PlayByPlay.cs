/*
 * Replays one match and tells it as text. The constructor creates the start, collects the names
 * and lets the replay play the match to its end, so the printing methods only read the finished
 * report. PrintInnings goes through the plays and carries score, batting place and pitchers along,
 * while Tell and its helpers word each play. PrintLineScore and PrintBox then add the totals.
 * Index 0 is the side that bats first and 1 the other, in every array by side.
 */
using System.Globalization;
using Quorvin.Match;
using Quorvin.Model;
using Quorvin.Model.Master;
using Character = Quorvin.Model.Master.Character;
using Team = Quorvin.Match.NeoLogic.LuaData.Team;

namespace Quorvin.Workbench.Baseball;

/// Prints one match to the console, from the first pitch to the box score.
sealed class PlayByPlay
{
    /// <summary>
    /// This pitch is left out of the table of pitches, so Tell falls back to its word for a
    /// fastball.
    /// </summary>
    const int Straight = 1;

    /// <summary>
    /// Read by the direction of the ball, which starts at 1. The blank at index 0 keeps the places
    /// aligned, here and in the outfield.
    /// </summary>
    static readonly string[] Infield = ["", "third", "short", "the middle", "second", "first"];
    static readonly string[] Outfield = ["", "left", "left center", "center", "right center", "right"];
    static readonly string[] Bases = ["first", "second", "third"];
    /// <summary>
    /// Read by the member's position number, so the order must not change.
    /// </summary>
    static readonly string[] Short = ["-", "P", "C", "1B", "2B", "3B", "SS", "LF", "CF", "RF"];

    readonly Exhibition exhibition = new("en");
    readonly Dictionary<ulong, string> names = [];
    readonly Dictionary<int, string> pitches;
    readonly string[] sides;
    readonly ulong[][] batters; // of both sides, in the batting order
    readonly MatchReport report;

    PlayByPlay(MatchReplay replay, int seed, int own, int rival)
    {
        (own, rival) = (exhibition.PlaceOf(own), exhibition.PlaceOf(rival));
        var start = exhibition.Start(seed, own, rival, Exhibition.Playbook);
        // The player's side comes first only if it bats first. The batters below follow the same
        // order.
        sides = [exhibition.Schools[start.batFirst ? own : rival].name, exhibition.Schools[start.batFirst ? rival : own].name];
        // The first nine in the batting order start the match. CallBatter later overwrites these
        // entries.
        batters = [.. new[] { start.batFirstTeam, start.fieldFirstTeam }
            .Select(side => side.order.characters.OrderBy(member => member.battingOrder).Take(9).Select(member => member.id).ToArray())];
        // Includes the members on the bench, who need a name as soon as they come in.
        foreach (var member in start.batFirstTeam.order.characters.Concat(start.fieldFirstTeam.order.characters))
            names[member.id] = NameOf(member.skinCharacterId);
        pitches = exhibition.Content.Table<Model.Master.BreakingBall>().Where(pitch => pitch.id != Straight)
            .ToDictionary(pitch => pitch.id, pitch => pitch.title.ToLowerInvariant());
        // The start is passed on as text, so it must be complete here.
        report = replay.Play(GameJson.Write(start), Exhibition.LeftToBench);
    }

    public static int Print(int seed, int own, int rival)
    {
        var replay = new Exhibition("en").Replay();
        var match = new PlayByPlay(replay, seed, own, rival);
        match.PrintInnings();
        match.PrintLineScore();
        match.PrintBox();
        return 0;
    }

    /// <summary>
    /// Goes from the card to its character and from there to the profile with the name. A missing
    /// row at either step throws.
    /// </summary>
    string NameOf(int card) => exhibition.Content.Table<CharacterProfile>().Get(exhibition.Content.Table<Character>().Get(card)!.characterProfileId)!.firstName;

    void PrintInnings()
    {
        // These last for the whole match, because the batting order goes on from inning to inning.
        // Only the bases start anew with each half.
        int[] score = [0, 0], next = [0, 0];
        ulong[] pitchers = [0, 0];
        var innings = report.Innings;
        for (int n = 0; n < innings.Count; n++)
            for (int side = 0; side < 2; side++)
            {
                var plays = side == 0 ? innings[n].top : innings[n].bottom;
                // A half that wasn't played has no plays and gets no heading.
                if (plays.Count == 0) continue;
                Console.WriteLine($"\n{(side == 0 ? "Top" : "Bottom")} of inning {n + 1}, {sides[side]} at bat");
                ulong[] bases = new ulong[3];
                foreach (var play in plays)
                {
                    // The side in the field is 1 - side. Its entry starts at 0, so the first
                    // pitcher is announced as well.
                    if (pitchers[1 - side] != play.pitcherId) Console.WriteLine($"  {names[play.pitcherId]} pitches for {sides[1 - side]}.");
                    pitchers[1 - side] = play.pitcherId;
                    // Steals, failed steals and pickoffs don't complete a turn at bat, so they
                    // must not advance the batting place. The remainder leads from the ninth
                    // batter back to the first: 9 % 9 = 0.
                    if ((Play)play.result is not (Play.Steal or Play.CaughtStealing or Play.PickOff))
                        CallBatter(side, next[side]++ % 9, play.hitterId, pitchers[side]);
                    var after = play.afterGameSituation!;
                    // The play has no count of runs here, so it comes from the score: 3 after a
                    // previous 1 means two runs.
                    int runs = after.offenceScore - score[side];
                    score[side] = after.offenceScore;
                    // Tell needs the bases as they were before the play, to name runners who
                    // scored or were put out. So they are replaced only at the end of the loop.
                    Console.WriteLine($"  {Tell(play, bases)}{Runs(runs)}");
                    string now = after.outCount >= 3 ? "Three outs" : $"{after.outCount} out{(after.outCount == 1 ? "" : "s")}{Runners(after.baseSituation)}";
                    Console.WriteLine($"      {now}{(runs > 0 ? $", {score[0]}:{score[1]}" : "")}");
                    bases = after.baseSituation;
                }
            }
    }

    // A new pitcher bats in the place of the previous one, which needs no announcement.
    void CallBatter(int side, int place, ulong batter, ulong pitcher)
    {
        // The pitcher compared here is the batting side's own, as last seen in the field.
        if (batters[side][place] != batter && batter != pitcher) Console.WriteLine($"  {names[batter]} bats for {names[batters[side][place]]}.");
        // Keeps the newcomer, so that his next turn isn't announced as another substitution.
        batters[side][place] = batter;
    }

    static string Runs(int runs) => runs switch { 0 => "", 1 => " A run scores.", _ => $" {runs} runs score." };

    /// <summary>
    /// An id of 0 is an empty base.
    /// </summary>
    string Runners(ulong[] bases) => string.Concat(bases.Select((id, place) => id == 0 ? "" : $", {names[id]} on {Bases[place]}"));

    string Tell(MatchAtBat play, ulong[] bases)
    {
        string batter = names[play.hitterId], pitch = $"{pitches.GetValueOrDefault(play.breakingBallId, "fastball")}, {play.ballSpeed:0} km/h";
        // Plays without a batted ball, such as a walk, have no ballistic and leave the place
        // empty. Area 1 is the infield, and any other counts as the outfield.
        string to = play.ballistic == null ? "" : (play.ballistic.area == 1 ? Infield : Outfield)[play.ballistic.direction];
        string ball = play.ballistic?.angle switch { 1 => "grounder", 2 => "soft liner", 3 => "liner", 4 => "fly", _ => "" };
        // A result without a sentence is printed as its number. The results for balls in play that
        // read the angle need a ballistic.
        return (Play)play.result switch
        {
            Play.Single => $"{batter} singles on a {ball} to {to} ({pitch}).",
            Play.Double => $"{batter} doubles to {to} ({pitch}).",
            Play.Triple => $"{batter} triples to {to} ({pitch}).",
            Play.HomeRun => $"{batter} hits a home run over {to} ({pitch})!",
            Play.Walk => $"{batter} walks.",
            Play.Strikeout => $"{batter} strikes out ({pitch}).",
            Play.Out => play.ballistic!.angle switch
            {
                1 => $"{batter} grounds out to {to}.",
                4 when play.ballistic.area == 1 => $"{batter} pops up to {to}.",
                4 => $"{batter} flies out to {to}.",
                _ => $"{batter} lines out to {to}.",
            },
            Play.ForceOut => $"{batter} reaches on a fielder's choice, {OutAhead(bases)}.",
            Play.DoublePlay => $"{batter} grounds into a double play.",
            Play.SacrificeFly => $"{batter} brings {names[bases[2]]} home with a fly to {to}.",
            Play.SacrificeBunt => $"{batter} bunts {string.Join(" and ", bases.Where(id => id != 0).Select(id => names[id]))} on.",
            Play.Error => $"{batter} reaches on an error, a {(play.ballistic!.angle == 1 ? "fumbled" : "dropped")} {ball} to {to}.",
            Play.Steal => $"{batter} steals second.",
            Play.CaughtStealing => $"{batter} is caught stealing.",
            Play.PickOff => $"{names[bases[0]]} is picked off first.",
            _ => play.result.ToString(CultureInfo.InvariantCulture),
        };
    }

    // The lead runner, if she was forced out.
    string OutAhead(ulong[] bases)
    {
        // Follows the unbroken row of runners from first base, as only they are forced. With
        // runners on first and third, second is empty, so the one from first is out at second.
        // With full bases, the one from third is out at home.
        int place = bases[1] == 0 ? 0 : bases[2] == 0 ? 1 : 2;
        return $"{names[bases[place]]} is out at {(place == 2 ? "home" : Bases[place + 1])}";
    }

    /// <summary>
    /// Puts the teams in the order of the sides, whichever of them is the player's.
    /// </summary>
    Team[] Teams => report.Match.batFirst ? [report.Match.PlayerTeam(), report.Match.OpponentTeam()] : [report.Match.OpponentTeam(), report.Match.PlayerTeam()];

    void PrintLineScore()
    {
        var (top, bottom) = (report.InningScore.top!, report.InningScore.bottom!);
        // The number of columns comes from the top halves, as the side batting first has a turn in
        // each inning.
        Console.WriteLine($"\n{"",-18}{string.Concat(Enumerable.Range(1, top.Count).Select(n => $"{n,3}"))}    R  H  E");
        Print(0, top);
        Print(1, bottom);

        void Print(int side, List<int> runs)
        {
            var lines = Teams[side].ToMatchDetailData()!.characterFielderResults;
            // If the last bottom half wasn't played, its list is shorter: with nine top and eight
            // bottom halves, the ninth column shows an X.
            string innings = string.Concat(Enumerable.Range(0, top.Count).Select(n => n < runs.Count ? $"{runs[n],3}" : "  X"));
            Console.WriteLine($"{sides[side],-18}{innings}  {runs.Sum(),3}{lines.Sum(line => line.hits),3}{lines.Sum(line => line.errors),3}");
        }
    }

    void PrintBox()
    {
        var teams = Teams;
        for (int side = 0; side < 2; side++)
        {
            var detail = teams[side].ToMatchDetailData()!;
            // The results carry only the member's id, so the position is looked up in the order.
            var places = teams[side].order.characters.ToDictionary(member => member.id, member => member.position);
            Console.WriteLine($"\n{sides[side],-18} AB  H 2B 3B HR RBI BB SO SB  E");
            foreach (var line in detail.characterFielderResults)
                Console.WriteLine($"{Short[places[line.id]],-3}{names[line.id],-15}{line.atBats,3}{line.hits,3}{line.twoBaseHits,3}{line.threeBaseHits,3}"
                    + $"{line.homeruns,3}{line.runsBattedIn,4}{line.fourball,3}{line.strikeouts,3}{line.stolenBases,3}{line.errors,3}");
            Console.WriteLine($"{"",-18} IP   H  R ER BB SO HR pitches");
            // Innings and remaining outs are joined by a point: 6 innings and 2 outs print as 6.2,
            // which is not a decimal fraction.
            foreach (var line in detail.characterPitcherResults)
                Console.WriteLine($"   {names[line.id],-15}{line.inningsPitched,3}.{line.outInInning}{line.hits,3}{line.runs,3}{line.earnedRuns,3}"
                    + $"{line.fourball,3}{line.strikeouts,3}{line.homeruns,3}{line.pitchCount,5}");
        }
    }
}
