namespace Quorvin.Match.Game.NeoUi;

using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;
using Quorvin.Model.Master;

/// The player's nine in batting order during the match. Shows who is involved in the play, who has come in, and what they call
/// out.
public sealed class UITeamMember : Component, NeoMatchUiGadget
{
    const float Leap = 1.25f, LeapTime = 0.35f; // scale and time of her picture when she speaks

    [Layout] readonly SceneObject[] iconSlots = null!;
    [Layout] readonly CharacterListItem[] icons = null!; // one in each slot
    [Layout] readonly SceneObject activeEffectObj = null!, changeTeamMember = null!;

    /// The balloon for what a girl calls out.
    [Layout] readonly UIBalloon call = null!;

    /// The slots of the girls who have spoken, in that order.
    readonly List<int> spoke = [];

    /// After a step, the next batter is known before the play has been shown.
    public ReloadType ReloadType => ReloadType.Delay;

    protected override void OnCreated()
    {
        Context.Displays.TeamMember = this;
        Watch(() => Sequence.MatchTutorial.IsOpening, isTooEarly => Rect.Scale = isTooEarly ? Vector2.Zero : Vector2.One);
        // The hint of a resting pointer mustn't cover the play.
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
        ulong? batter = atBat.IsPlayerTurn ? atBat.Batter.memberId : null;       // in the field nobody is marked, because she would look like the next batter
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

    /// For example "Nami Sawara, shortstop", and her results at the plate.
    static string Introduce(PlayerBase girl)
    {
        string name = Localize.I.Format("MatchBenchMember", girl.PlayerCharacter?.ProfileMaster?.FullName, Model.Position.GetPositionName(girl.Place));
        return girl.OrderMember?.battingHistory.GetResult() is { numOfAtBatCountable: > 0 } day
            ? $"{name}\n{Localize.I.Format("MatchBenchMemberDay", day.numOfAtBatCountable, day.numOfHits)}" : name;
    }

    /// Hidden in a close view, because the players on the field would be behind it.
    public void Fade(float share) => Get<Group>()!.Alpha = 1 - share;

    /// The bench may have changed players while the match was stopped.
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

    /// After a half-inning one girl comments on the rival's runs in it, or on the score. In fast play, only runs get a comment.
    public void SayEmotion(Data.Inning? half)
    {
        Hush();
        bool hasConceded = half is { Runs: > 0, IsPlayerTurn: false };
        if (Sequence.Sequence.IsHurried && !hasConceded) return;
        int lead = Context.GameData!.playerScore - Context.GameData.rivalScore;
        int? group = hasConceded ? (int)MatchLiveEmotion.Occasion.Conceded
            : Master.MatchLiveEmotionGroup.FirstOrDefault(row => row.pointDiffFrom <= lead && lead <= row.pointDiffTo)?.groupId;
        var order = Context.LogicCore.Simulator!.PlayerTeam().order;
        ulong? lastOut = half is { IsPlayerTurn: true } ? half.atBats[^1].Batter.memberId : null;       // the girl who made the last out doesn't comment
        if (group != null) Say(group.Value, half?.number ?? 1, slot => order.BattingOrderAt(slot + 1)?.id != lastOut);
    }

    /// When the team's run has scored, girls on the bench cheer: nobody who ran, has just batted or is the next batter.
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

    /// Removes balloons that no longer fit.
    public void Hush()
    {
        foreach (var balloon in Object.AllInChildren<UIBalloon>().ToArray()) balloon.Object.DestroyNow(); // frees the slots, so that others can speak at once
    }

    /// After an important order, two girls react at once, one on each side.
    public void React(bool isGlad)
    {
        Hush();
        foreach (var side in Enumerable.Range(0, iconSlots.Length).GroupBy(IsLeft))
            CallOut(LongestQuiet(side), (int)(isGlad ? MatchLiveEmotion.Occasion.OrderWorked : MatchLiveEmotion.Occasion.OrderFailed),
                Context.AtBat.InningNumber);
    }

    bool IsLeft(int slot) => slot < iconSlots.Length / 2;

    /// The balloon is beside the nine, so that it doesn't cover the batter and the catcher. It replaces a pointer's hint, but not
    /// another balloon of the same girl.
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
