using System.Diagnostics.CodeAnalysis;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// A line-up that is being edited: one cell for each of the 18 places, and its strength.
public class MyOrder
{
    public const int StartingMemberOrderMax = 9;
    public const int BenchMemberOrderMax = 9;

    List<TeamCharacter> originTeamCharacterList;
    List<TeamCharacter>? graded;

    public MyOrder(List<TeamCharacter> teamCharacters, ulong captainId)
    {
        CaptainId = captainId;
        Load(teamCharacters);
    }

    /// Later changes count as unsaved.
    [MemberNotNull(nameof(originTeamCharacterList), nameof(TeamCharacterList))]
    protected void Load(List<TeamCharacter> teamCharacters)
    {
        TeamCharacterList = teamCharacters.Copies();
        originTeamCharacterList = teamCharacters.Copies();
        CalculateTeamGradePoint();
        (OriginTotalStatusValue, OriginStatusEvaluateValue, OriginInbornSkillEvaluateValue, OriginSkillEvaluateValue) =
            (TotalStatusValue, StatusEvaluateValue, InbornSkillEvaluateValue, SkillEvaluateValue);
    }

    /// Indexed by batting order, starting at 0.
    public List<TeamCharacter> TeamCharacterList { get; protected set; }

    public ulong CaptainId { get; set; }

    /// The last result, with its parts.
    public int TeamGradePoint { get; protected set; }
    public int TotalStatusValue { get; private set; }
    public int StatusEvaluateValue { get; private set; }
    public int InbornSkillEvaluateValue { get; private set; }
    public int SkillEvaluateValue { get; private set; }

    /// The same value before any changes.
    public int OriginTotalStatusValue { get; private set; }
    public int OriginStatusEvaluateValue { get; private set; }
    public int OriginInbornSkillEvaluateValue { get; private set; }
    public int OriginSkillEvaluateValue { get; private set; }

    public static MyOrder CreateEmpty() => new([.. Enumerable.Range(1, StartingMemberOrderMax + BenchMemberOrderMax)
        .Select(n => new TeamCharacter { battingOrder = n, position = n <= StartingMemberOrderMax ? n : 0 })], 0);

    public List<TeamCharacter> GetStartingMemberList() => TeamCharacterList.GetStartingMembers();

    public List<TeamCharacter> GetBenchMemberList() => TeamCharacterList.GetBenchMembers();

    public TeamCharacter GetOrderCharacter(int battingOrderIndex) => At(battingOrderIndex) ?? new();

    public TeamCharacter GetCaptainCharacter() => TeamCharacterList.Find(cell => cell.id == CaptainId) ?? new();

    public void SetOrderCharacter(int battingOrderIndex, ulong id)
    {
        if (At(battingOrderIndex) is not { } cell) return;
        cell.id = id;
        if (id == 0) cell.pitcherTurn = 0;
    }

    /// Two starters exchange only their places in the batting order. If one is from the bench, the positions don't change.
    public bool SwapCharacter(int battingOrderIndex1, int battingOrderIndex2)
    {
        if (At(battingOrderIndex1) is not { } first || At(battingOrderIndex2) is not { } second) return false;
        if (IsIllegalSwap(battingOrderIndex1, battingOrderIndex2)) return false;
        (TeamCharacterList[battingOrderIndex1 - 1], TeamCharacterList[battingOrderIndex2 - 1]) = (second, first);
        (first.battingOrder, second.battingOrder) = (battingOrderIndex2, battingOrderIndex1);
        if (Math.Max(battingOrderIndex1, battingOrderIndex2) > StartingMemberOrderMax) SwapPosition(battingOrderIndex1, battingOrderIndex2);
        return true;
    }

    public void SwapPosition(int battingOrderIndex1, int battingOrderIndex2)
    {
        if (At(battingOrderIndex1) is { } first && At(battingOrderIndex2) is { } second)
            (first.position, second.position) = (second.position, first.position);
    }

    /// Only pitchers can pitch, and only UR pitchers can also play in the field.
    internal virtual bool IsIllegalSwap(int battingOrder1, int battingOrder2)
    {
        var (starter, bench) = (At(battingOrder1)!, At(battingOrder2)!);
        if (starter.IsBenchMember == bench.IsBenchMember) return false;
        if (starter.IsBenchMember) (starter, bench) = (bench, starter);
        if (bench.Character is not { } newcomer) return false;
        bool toMound = starter.Character is { } leaving ? leaving.IsPitcher() && starter.pitcherTurn > 0 : starter.Position == Position.Index.Pitcher;
        return toMound != newcomer.IsPitcher() && (toMound || !bench.IsTwoWayUr);
    }

    /// A copy without girls who are incompatible with a UR card.
    public static List<TeamCharacter> ApplyUrConstraints(List<TeamCharacter> source)
    {
        var cells = source.Copies();
        foreach (var cell in GetCannotCoexistCharacters(cells)) cell.id = 0;
        return cells;
    }

    public static List<TeamCharacter> GetCannotCoexistCharacters(List<TeamCharacter> source)
    {
        var highest = source.FindAll(cell => cell.IsUr);
        return source.FindAll(cell => highest.Exists(ur => ur.id != cell.id && !cell.CanCoexistWith(ur.Character!)));
    }

    /// Calculated again only after a change of the cells.
    public virtual int CalculateTeamGradePoint()
    {
        var cells = ApplyUrConstraints(TeamCharacterList);
        if (graded != null && cells.SequenceEqual(graded, new TeamCharacterCompare())) return TeamGradePoint;
        TeamGradePoint = CalculateTeamGradePoint(cells);
        graded = cells;
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.TeamGradePoint, TeamGradePoint);
        return TeamGradePoint;
    }

    /// Uses the captain of the saved team, not the one who is being selected.
    public int CalculateTeamGradePoint(List<TeamCharacter> cells) => Take(TeamStrength.Of(cells, Player.Team.Data?.order?.GetCaptainSkills()).Score);

    protected int Take(TeamGradeScoreCalculator.Result result)
    {
        (TotalStatusValue, StatusEvaluateValue, InbornSkillEvaluateValue, SkillEvaluateValue) =
            (result.TotalScore, result.StatusScore, result.InbornSkillScore, result.AvailableSkillScore);
        return TotalStatusValue;
    }

    /// Keeps the captain while she is in the team, even with another card. Otherwise chooses the starter with the
    /// highest original rarity. A temporary captain is replaced when the original one is back.
    public static ulong ChooseCaptain(List<TeamCharacter> cells, ulong captainId)
    {
        if (Captaincy.Returned(cells) is { } returned) return returned;
        int? girl = Player.Character.GetCharacterById(captainId)?.CharacterProfileId;
        return cells.Where(cell => cell.Character != null).OrderByDescending(cell => cell.id == captainId)
            .ThenByDescending(cell => cell.Character!.CharacterProfileId == girl).ThenBy(cell => cell.IsBenchMember)
            .ThenByDescending(cell => cell.Character!.Rarity - cell.Character.AwakedCount).ThenBy(cell => cell.Character!.CharacterProfileId)
            .ThenByDescending(cell => cell.Character!.characterId).FirstOrDefault()?.id ?? 0;
    }

    TeamCharacter? At(int battingOrder) => battingOrder >= 1 && battingOrder <= TeamCharacterList.Count ? TeamCharacterList[battingOrder - 1] : null;
}
