namespace Quorvin.Match.Game.NeoUi;

using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;
using Quorvin.Model.Master;

/// The player's nine in batting order while the match runs: who is at work, who has come in, and what they call out.
public sealed class UITeamMember : Component, NeoMatchUiGadget
{
    const float Leap = 1.25f, LeapTime = 0.35f; // of her picture, when she speaks

    [Layout] readonly SceneObject[] iconSlots = null!;
    [Layout] readonly CharacterListItem[] icons = null!; // one in each slot
    [Layout] readonly SceneObject activeEffectObj = null!, changeTeamMember = null!;

    /// What somebody calls out.
    [Layout] readonly UIBalloon call = null!;

    /// The slots of those who have spoken, in that order.
    readonly List<int> spoke = [];

    /// The step tells who comes next before the play is over.
    public ReloadType ReloadType => ReloadType.Delay;

    protected override void OnCreated()
    {
        Context.Displays.TeamMember = this;
        Watch(() => Sequence.MatchTutorial.IsOpening, isTooEarly => Rect.Scale = isTooEarly ? Vector2.Zero : Vector2.One);
        // A pointer that rests there mustn't cover the play.
        Watch(() => Context.Displays.Figures is { IsBallInPlay: true }, isInPlay =>
        {
            if (isInPlay) HideHints();
        });
    }

    void HideHints() => Array.ForEach(iconSlots, slot => slot.Get<Hint>()!.Hide());

    public void Reload()
    {
        if (!Object.ActiveInTree) return;
        var atBat = Context.AtBat;
        var order = Context.LogicCore.Simulator!.PlayerTeam().order;
        ulong? batter = atBat.IsPlayerTurn ? atBat.Batter.memberId : null;       // whoever is marked in the field would be taken for the next one at bat
        activeEffectObj.Active = false;
        for (int i = 0; i < icons.Length; i++)
        {
            if (order.BattingOrderAt(i + 1) is not { } member) continue;
            var starter = new PlayerBase(member, isOpponent: false);
            var player = starter.PlayerCharacter;
            iconSlots[i].Get<Hint>()!.Words = Introduce(starter);
            if (player != null && icons[i].Model?.Id != player.Id) Show(i, player);
            if (member.id == batter) Activate(i);
        }
    }

    /// "Nami Sawara, shortstop", and her day at the plate.
    static string Introduce(PlayerBase girl)
    {
        string name = Localize.I.Format("MatchBenchMember", girl.PlayerCharacter?.ProfileMaster?.FullName, Model.Position.GetPositionName(girl.Place));
        return girl.OrderMember?.battingHistory.GetResult() is { numOfAtBatCountable: > 0 } day
            ? $"{name}\n{Localize.I.Format("MatchBenchMemberDay", day.numOfAtBatCountable, day.numOfHits)}" : name;
    }

    /// From near by, those on the field would stand behind the nine.
    public void Fade(float share) => Get<Group>()!.Alpha = 1 - share;

    /// The bench has changed somebody while the match stood still.
    public void OnPlay() => Reload();

    void Show(int slot, ICharacter player)
    {
        var previous = icons[slot].Model;
        icons[slot].SetCharacter(player, skinOn: true);
        if (previous != null) changeTeamMember.Copy<ChangeTeamMember>(iconSlots[slot]).SetCharacter(previous);
    }

    void Activate(int slot)
    {
        activeEffectObj.MoveTo(iconSlots[slot]);
        activeEffectObj.SiblingIndex = 0;
        activeEffectObj.Active = true;
    }

    /// After half an inning somebody speaks her mind: of the rival's runs in it, or as the score is. In a hurry only runs are worth it.
    public void SayEmotion(Data.Inning? half)
    {
        Hush();
        bool hasConceded = half is { Runs: > 0, IsPlayerTurn: false };
        if (Sequence.Sequence.IsHurried && !hasConceded) return;
        int lead = Context.GameData!.playerScore - Context.GameData.rivalScore;
        int? group = hasConceded ? (int)MatchLiveEmotion.Occasion.Conceded
            : Master.MatchLiveEmotionGroup.FirstOrDefault(row => row.pointDiffFrom <= lead && lead <= row.pointDiffTo)?.groupId;
        var order = Context.LogicCore.Simulator!.PlayerTeam().order;
        ulong? lastOut = half is { IsPlayerTurn: true } ? half.atBats[^1].Batter.memberId : null;       // she is in no mood for it
        if (group != null) Say(group.Value, half?.number ?? 1, slot => order.BattingOrderAt(slot + 1)?.id != lastOut);
    }

    /// Own runs are cheered once they are in, by those on the bench: not by who runs, has batted or comes to bat.
    public void CheerRun(IUsableAtBat play)
    {
        var order = Context.LogicCore.Simulator!.PlayerTeam().order;
        ulong[] busy = [play.Batter.memberId, Context.AtBat.Batter.memberId, .. play.AfterGameSituation.baseSituation.Runners];
        Say((int)MatchLiveEmotion.Occasion.Scored, play.InningNumber, slot => order.BattingOrderAt(slot + 1) is { } girl && !busy.Contains(girl.id));
    }

    void Say(int group, int inning, Func<int, bool>? maySpeak = null)
    {
        if (Object.InChildren<UIBalloon>() != null) return;
        CallOut(LongestQuiet(Enumerable.Range(0, iconSlots.Length).Where(maySpeak ?? (_ => true))), group, inning);
    }

    int LongestQuiet(IEnumerable<int> slots)
    {
        int longestAgo = slots.Min(spoke.LastIndexOf);
        return slots.Where(slot => spoke.LastIndexOf(slot) == longestAgo).Sample();
    }

    void CallOut(int slot, int group, int inning)
    {
        if (Calls.Next(group, icons[slot].Model?.CharacterProfileId ?? 0, inning: inning) is { } words) SetComment(slot, words);
    }

    /// What was called out a moment ago no longer fits.
    public void Hush()
    {
        foreach (var balloon in Object.AllInChildren<UIBalloon>().ToArray()) balloon.Object.DestroyNow(); // others may speak at once
    }

    /// Two of them at once, one on each side, after an order on which much hung.
    public void React(bool isGlad)
    {
        Hush();
        foreach (var side in Enumerable.Range(0, iconSlots.Length).GroupBy(IsLeft))
            CallOut(LongestQuiet(side), (int)(isGlad ? MatchLiveEmotion.Occasion.OrderWorked : MatchLiveEmotion.Occasion.OrderFailed),
                Context.AtBat.InningNumber);
    }

    bool IsLeft(int slot) => slot < iconSlots.Length / 2;

    /// Beside the nine, so that the batter and the catcher are seen, and instead of what a pointer that rests there has brought. Nobody interrupts herself.
    public void SetComment(int slot, string comment)
    {
        if (iconSlots[slot].InChildren<UIBalloon>() != null) return;
        HideHints();
        var balloon = call.Object.Copy<UIBalloon>(iconSlots[slot]);
        balloon.Set(comment, icons[slot].Model);
        if (IsLeft(slot)) balloon.Turn();
        balloon.Rect.Position += new Vector2(iconSlots[IsLeft(slot) ? 0 : ^1].Rect.Position.X - iconSlots[slot].Rect.Position.X, 0);
        icons[slot].Rect.ScaleTo(Leap, LeapTime).From();
        spoke.Add(slot);
    }
}
