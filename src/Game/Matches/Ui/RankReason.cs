using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Model.Enum;

namespace Quorvin.Match.Game.Ui;

/// Why a player's ranks are clearly others than those on her card: what her bench has called, the rarest skill that works on her, or her form.
static class RankReason
{
    // So many ranks nobody overlooks. A pitcher stays, and one is enough to wonder about, as it is of a girl whom one knows.
    const int Clear = 2, ClearAtOnce = 1;

    static readonly int[] RaisingCalls = [TacticGroup.Corners, TacticGroup.WatchRunners, TacticGroup.Rally];

    /// Empty where her ranks are those on her card.
    public static string For(PlayerBase player)
    {
        if (player is not { LuaModel: { } now, PlayerCharacter: { FielderStatus: { } card } girl }) return "";
        (string Status, double Now, int Card)[] statuses = player.IsPitcher
            ? [("Control", now.Control, girl.PitcherStatus?.accuracy ?? (int)now.Control)]
            : [("Meet", now.Meet, card.meet), ("Power", now.Power, card.power)];
        int least = player.IsPitcher || !player.opponent ? ClearAtOnce : Clear;
        var (status, steps) = statuses.Select(one => (one.Status, Steps: StatusRanks.Of((int)one.Now) - StatusRanks.Of(one.Card)))
            .FirstOrDefault(one => Math.Abs(one.Steps) >= least);
        if (steps == 0) return "";
        if (steps > 0 && player.opponent && Master.Tactic.Get(LuaHelper.GetRivalOrder()) is { } call && RaisingCalls.Contains(call.groupId))
            return Localize.I.Format("MatchBenchRivalCall", call.title);
        if (PopUpSkills.CreateAffectedSkillList(now, player.IsPitcher).Steps().Where(step => step.IsBuff == steps > 0).SelectMany(step => step.Skills)
            .LastOrDefault(skill => skill.Effect.skill.HasAttribute(status)).Skill?.SkillMaster is { } atWork)
            return Localize.I.Format("MatchBenchSkillAtWork", atWork.title);
        var form = (Condition)girl.Condition;
        return Math.Sign(form - Condition.Normal) == Math.Sign(steps) ? Localize.I.Get($"Condition{form}") : "";
    }
}
