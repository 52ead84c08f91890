using Quorvin.Match.Data;
using Quorvin.Model.Enum;

namespace Quorvin.Match.Game.Ui;

/// Why a player's ranks are others than those on her card: what her bench has called, the rarest skill that works on her, her form, or the skills of her team.
static class RankReason
{
    static readonly int[] RaisingCalls = [TacticGroup.Corners, TacticGroup.WatchRunners, TacticGroup.Rally];

    /// For the first that differs, with the arrow that stands beside it. Empty where all are those on her card.
    public static string For(PlayerBase player)
    {
        if (Sequence.Sequence.IsTutorial || player is not { LuaModel: { } now, PlayerCharacter: { FielderStatus: { } card } girl }) return "";
        (string Status, double Now, int Card)[] statuses = player.IsPitcher
            ? [("Control", now.Control, girl.PitcherStatus?.accuracy ?? (int)now.Control)]
            : [("Meet", now.Meet, card.meet), ("Power", now.Power, card.power), ("Agility", now.Agility, card.agility), ("Defence", now.Defence, card.defence)];
        var (status, steps) = statuses.Select(one => (one.Status, Steps: StatusRanks.Of((int)one.Now) - StatusRanks.Of(one.Card))).FirstOrDefault(one => one.Steps != 0);
        string reason = steps == 0 ? "" : ReasonFor(player, status, steps);
        return reason == "" ? "" : $"{(steps > 0 ? '↑' : '↓')} {reason}";
    }

    static string ReasonFor(PlayerBase player, string status, int steps)
    {
        var now = player.LuaModel!;
        if (steps > 0 && CallFor(player) is { } call) return Localize.I.Format(player.opponent ? "MatchBenchRivalCall" : "MatchBenchOwnCall", call.title);
        if (now.GetAllAffectedSkillInformations().Where(effect => effect.skill.HasAttribute(status)).Select(effect => Master.Skill.Get(effect.skill.id))
            .Where(skill => skill?.isWorry == steps < 0).MaxBy(skill => skill!.rarity) is { } atWork)
            return Localize.I.Format("MatchBenchSkillAtWork", atWork.title);
        var form = (Condition)player.PlayerCharacter!.Condition;
        return Math.Sign(form - Condition.Normal) == Math.Sign(steps) ? Localize.I.Get($"Condition{form}")
            : steps > 0 && now.HasTeamSkill(status) ? Localize.I.Get("OrderFormationTeamSkillDetailTitle") : "";
    }

    static Model.Master.Tactic? CallFor(PlayerBase player) =>
        (player.opponent ? Master.Tactic.Get(LuaHelper.GetRivalOrder()) : Context.Sequence?.Data.GivenOrders.FindLast(Raises)) is { } call && Raises(call) ? call : null;

    static bool Raises(Model.Master.Tactic call) => RaisingCalls.Contains(call.groupId);
}
