using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Model;

namespace Quorvin.Match.Game.Ui;

/// Why a rival is clearly better at this moment than a batter ago: what her bench has called, or the rarest skill that works on her.
static class RankReason
{
    // So many ranks nobody overlooks. A pitcher stays, and one is enough to wonder about.
    const int Clear = 2, ClearOnMound = 1;

    static readonly string[] OfPitcher = ["Control"], OfBatter = ["Meet", "Power"];
    static readonly int[] RaisingCalls = [TacticGroup.Corners, TacticGroup.WatchRunners, TacticGroup.Rally];

    /// Empty where her ranks are her own.
    public static string For(PlayerBase player)
    {
        if (!player.opponent || player.LuaModel is not { } now) return "";
        if (Array.Find(player.IsPitcher ? OfPitcher : OfBatter, IsRaised) is not { } raised) return "";
        if (Master.Tactic.Get(LuaHelper.GetRivalOrder()) is { } call && RaisingCalls.Contains(call.groupId)) return Localize.I.Format("MatchBenchRivalCall", call.title);
        var skills = PopUpSkills.CreateAffectedSkillList(now, player.IsPitcher);
        return skills.allySkills.Concat(skills.selfSkills).LastOrDefault(skill => skill.Effect.skill.HasAttribute(raised)).Skill?.SkillMaster is { } atWork
            ? Localize.I.Format("MatchBenchSkillAtWork", atWork.title) : "";

        bool IsRaised(string status) => StatusRanks.Of((int)ValueOf(status)) - StatusRanks.Of((int)now.Own(status)) >= (player.IsPitcher ? ClearOnMound : Clear);
        double ValueOf(string status) => status switch { "Control" => now.Control, "Meet" => now.Meet, _ => now.Power };
    }
}
