/*
 * Attaches tournament data to the general match types, which know nothing of tournaments. A stored
 * match and a result argument each get a typed property whose value lives in their own store of
 * parts. What StoreCompetitionMatch saves at the start of a match is what CompetitionMode reads to
 * resume it. An opponent can also be turned into the team that the confirmation scene displays.
 */
using Quorvin.Model.Master;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin;

/// Helpers for the matches of the tournament.
public static class CompetitionParts
{
    extension(MatchRestoreInformation stored)
    {
        // Null for a match of another kind, which is how CompetitionMode tells whether a stored
        // match is its own.
        public CompetitionRestoreInformation? CompetitionInfo { get => stored.Part<CompetitionRestoreInformation>(); set => stored.Keep(value); }
    }

    extension(MatchRestoreManager)
    {
        public static void StoreCompetitionMatch(CompetitionMatch match, int competitionId, string requestVersion) =>
            MatchRestoreManager.StoreMatch(new() { CompetitionInfo = new() { CompetitionMatch = match, CompetitionId = competitionId } }, requestVersion);
    }

    extension(MatchResultScene.Argument result)
    {
        // The first read creates an empty part and keeps it, so the result is never null and
        // values written to its members aren't lost.
        public CompetitionPart CompetitionParam { get => result.Part<CompetitionPart>() ?? (result.CompetitionParam = new()); set => result.Keep(value); }
    }

    /// <summary>
    /// BatFirst is told from the player's side, so it is inverted for the opponent. A missing
    /// line-up gives a grade of 0 and no characters, and a missing captain gives id 0. Each call
    /// builds new objects, so a caller may apply conditions to them without changing the match.
    /// </summary>
    extension(CompetitionMatch opponent)
    {
        /// The data that is known before the match.
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() => new()
        {
            schoolName = opponent.SchoolName,
            schoolSuffix = opponent.SchoolSuffix,
            batFirst = !opponent.BatFirst,
            teamGradeScore = opponent.Order?.TeamGradeScore ?? 0,
            captainId = opponent.Captain?.Id ?? 0,
            characters = opponent.Order?.Characters.ConvertAll(member => new MatchConfirmationUser.MatchTeamCharacter
            {
                id = member.Id, battingOrder = member.BattingOrder, position = member.Position, pitcherTurn = member.PitcherTurnIndex,
                characterId = (int)member.Id, level = member.Level, condition = member.Condition,
                Character = new() { characterId = (int)member.Id, skinCharacterId = member.SkinId, uniform = opponent.Order.Uniform },
            }) ?? [],
        };
    }

    public sealed class CompetitionRestoreInformation
    {
        public CompetitionMatch? CompetitionMatch;
        public int CompetitionId;
    }

    /// <summary>
    /// The values from before the match are set when it starts, and the result and the rewards when
    /// the server has answered.
    /// </summary>
    public sealed class CompetitionPart
    {
        public CompetitionClass? BeforeClass;
        public int BeforePoint;
        public CompetitionResult? CompetitionResult;
        public List<MatchReward>? ClassUpRewards;
        public CompetitionMatch? MatchInformation;
        public int ChallengeTagPointCorrection;

        /// <summary>
        /// False as long as either side is unknown, which makes ClassUp and ClassDown false too.
        /// </summary>
        public bool ClassChanged => BeforeClass != null && CompetitionResult != null && BeforeClass.id != CompetitionResult.CompetitionClassId;
        /// <summary>
        /// Classes are ordered by borderPoint: going from a class at 1000 to one at 1200 is a rise.
        /// If the new class has no master data, the comparison with null is false, so it is neither
        /// up nor down.
        /// </summary>
        public bool ClassUp => ClassChanged && CompetitionResult!.CompetitionClass?.borderPoint > BeforeClass!.borderPoint;
        public bool ClassDown => ClassChanged && CompetitionResult!.CompetitionClass?.borderPoint < BeforeClass!.borderPoint;
    }
}
