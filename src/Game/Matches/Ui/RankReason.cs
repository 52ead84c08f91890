using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Enum;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Match.Game.Ui;

/// Explains why a rank differs from the one on the player's card.
/// - Possible reasons are an order of her bench, a skill or weakness, her condition, or team skills.
/// - For a tired pitcher, it says what that means.
/// - If all ranks are as usual, it names a skill that has a small effect.
/// - For a rival, her bench's order comes first: it may halve a chance, and nothing else shows it.
public static class RankReason
{
    static readonly string[] Statuses = ["Meet", "Power", "Agility", "Defence", "BallSpeed", "Control"];

    static readonly int[] RaisingCalls = [TacticGroup.PitchToContact, TacticGroup.WatchRunners, TacticGroup.Huddle, TacticGroup.ScratchNose];

    /// For example "Team skill: control up" for the first rank that differs, or "Off form: abilities down" if several do for the
    /// same reason. Empty if all ranks are as on the card and no skill is active.
    public static string For(PlayerBase player)
    {
        if (player is not { LuaModel: { } now, PlayerCharacter: { FielderStatus: { } card } girl }) return "";
        bool isTired = player.IsPitcher && now.PercentageOfStamina() < Pitcher.Tired;
        // If the player reads that her pitcher is tired, she looks for a reliever or waits to be asked.
        if (isTired && !player.opponent && Context.GameData!.stopSetting.Pitchers.ReasonToStay is { } reason) return Localize.I.Get(reason);
        if (Sequence.Sequence.IsTutorial) return "";
        if (player.opponent && Master.Tactic.Get(LuaHelper.GetRivalOrder()) is { } rivalCall) return Localize.I.Format("MatchBenchRivalCall", rivalCall.title);
        if (!player.opponent && player.memberId == Context.AtBat.Batter.memberId && OrderMenu.IsTimeForChanges && SubstitutionCandidates.HasPitcherToBat)
            return Localize.I.Get("MatchBenchPitcherBatsNote");
        (string Status, double Now, int Card)[] statuses = player.IsPitcher
            ? [("Control", now.Control, girl.PitcherStatus?.accuracy ?? (int)now.Control)]
            : [("Meet", now.Meet, card.meet), ("Power", now.Power, card.power), ("Agility", now.Agility, card.agility), ("Defence", now.Defence, card.defence)];
        var changes = statuses.Select(one => (one.Status, Steps: StatusRanks.Of((int)one.Now) - StatusRanks.Of(one.Card))).Where(one => one.Steps != 0)
            .Select(one => (one.Status, IsUp: one.Steps > 0, Reason: ReasonFor(player, one.Status, one.Steps))).ToList();
        // An improvement despite her tiredness comes first. Otherwise tiredness would seem to be the reason for it.
        if (isTired && changes is not [{ IsUp: true, Reason: not "" }, ..])
            return Localize.I.Format("MatchBenchTiredMeans", Localize.I.Get(StatusRealTimeDisplay.FreshnessAt(now.PercentageOfStamina()).Word));
        if (changes is not [{ Reason: not "" } first, ..]) return OfOwnSkill(player, statuses.Select(one => one.Status));
        if (first.Reason == Localize.I.Get("MatchBenchRankWorry")) return OfWorries(player);
        bool isAlone = changes.Count(one => (one.IsUp, one.Reason) == (first.IsUp, first.Reason)) == 1;
        return Localize.I.Format(first.IsUp ? "MatchBenchRankUp" : "MatchBenchRankDown", first.Reason,
            Localize.I.Get(isAlone ? first.Status : "MatchBenchAbilities").ToLowerInvariant());
    }

    static string OfOwnSkill(PlayerBase player, IEnumerable<string> statuses)
    {
        var own = player.LuaModel!.GetAllAffectedSkillInformations()
            .FindAll(effect => effect.sourceCharacter.id == player.memberId && Master.Skill.Get(effect.skill.id) is { isWorry: false });
        return statuses.FirstOrDefault(status => own.Exists(effect => effect.skill.HasAttribute(status))) is { } raised
            ? Localize.I.Format("MatchBenchRankUp", Localize.I.Get("MatchBenchRankSkill"), Localize.I.Get(raised).ToLowerInvariant()) : "";
    }

    static string ReasonFor(PlayerBase player, string status, int steps)
    {
        var now = player.LuaModel!;
        if (steps > 0 && CallFor(player) is { } call) return call.groupId == TacticGroup.ScratchNose ? Localize.I.Get("MatchBenchRankFooled") : call.title;
        var causes = now.GetAllAffectedSkillInformations()
            .FindAll(effect => effect.skill.HasAttribute(status) && Master.Skill.Get(effect.skill.id)?.isWorry == steps < 0);
        if (steps > 0 && causes.Exists(cause => cause.skill.WaitsForTiredness)) return Localize.I.Get("MatchBenchRankTiredSkill");
        if (causes is [var first, ..])
            return Localize.I.Get(steps < 0 ? "MatchBenchRankWorry"
                : first.sourceCharacter.id == player.memberId ? "MatchBenchRankSkill" : "MatchBenchRankMate");
        var form = (Condition)player.PlayerCharacter!.Condition;
        return Math.Sign(form - Condition.Normal) == Math.Sign(steps) ? Localize.I.Get($"Condition{form}")
            : steps > 0 && IsRaisedByTeam(now, status) ? Localize.I.Get("MatchBenchRankTeam") : "";
    }

    static bool IsRaisedByTeam(NeoLogic.LuaData.Character now, string status) => FromSecondDay.HasCome && now.HasTeamSkill(status);

    /// For example "Control ↑" with a runner in scoring position. Empty if she has no willpower skill, or neither bats nor
    /// pitches.
    public static string RaisedByWillpower(PlayerBase player)
    {
        var atBat = Context.AtBat;
        string? status = player.memberId == atBat.Batter.memberId ? "Meet" : player.memberId == atBat.Pitcher.memberId ? "Control" : null;
        return status != null && player.PlayerCharacter?.Potential.Willpower.Value > 0
            && atBat.AfterGameSituation.baseSituation.IsScoringArea ? $"{Localize.I.Get(status)} ↑" : "";
    }

    /// For example "Contact, Power ↑": the effect of the team skills. Empty if there is none.
    public static string RaisedByTeam(PlayerBase player)
    {
        var raised = player.LuaModel is not { } now ? []
            : (player.IsPitcher ? Statuses[^2..] : Statuses[..^2]).Where(status => IsRaisedByTeam(now, status))
                .Select(status => Localize.I.Get(status)).ToList();
        return raised.Count == 0 ? "" : $"{string.Join(Localize.I.Get("ListSeparator"), raised)} ↑";
    }

    /// For example "Nervous: less contact".
    public static string OfWorries(PlayerBase player)
    {
        var worries = player.LuaModel?.GetAllAffectedSkillInformations()
            .FindAll(effect => effect.sourceCharacter.id == player.memberId && Master.Skill.Get(effect.skill.id)?.isWorry == true) ?? [];
        string[] statuses = [.. Statuses.Where(status => worries.Exists(effect => effect.skill.HasAttribute(status)))
            .Select(status => Localize.I.Get(status).ToLowerInvariant())];
        return statuses.Length == 0 ? Localize.I.Get("MatchBenchWorried") : Localize.I.Format("MatchBenchRankWorries", Localize.I.List(statuses));
    }

    static Model.Master.Tactic? CallFor(PlayerBase player) => player.opponent ? null : Context.Sequence?.Data.GivenOrders.FindLast(Raises);

    static bool Raises(Model.Master.Tactic call) => RaisingCalls.Contains(call.groupId);
}
