namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model;
using Quorvin.Model.Master;

/// The player's nine in batting order while the match runs: who is at work, who has come in, and what they call out.
public sealed class UITeamMember : Component, NeoMatchUiGadget
{
    [Layout] readonly SceneObject[] iconSlots = null!;
    [Layout] readonly CharacterListItem[] icons = null!; // one in each slot
    [Layout] readonly SceneObject activeEffectObj = null!, changeTeamMember = null!;

    /// What somebody calls out, in two styles.
    [Layout] readonly SceneObject[] balloons = null!;

    /// The step tells who comes next before the play is over.
    public ReloadType ReloadType => ReloadType.Delay;

    protected override void OnCreated() => Context.Displays.TeamMember = this;

    public void Reload()
    {
        if (!Object.ActiveInTree) return;
        var atBat = Context.AtBat;
        var order = Context.LogicCore.Simulator!.PlayerTeam().order;
        ulong active = (atBat.IsPlayerTurn ? (PlayerBase)atBat.Batter : atBat.Pitcher).memberId;
        activeEffectObj.Active = false;
        for (int i = 0; i < icons.Length; i++)
        {
            if (order.BattingOrderAt(i + 1) is not { } member) continue;
            var player = new PlayerBase(member, isOpponent: false).PlayerCharacter;
            if (player != null && icons[i].Model?.Id != player.Id) Show(i, player);
            if (member.id == active) Activate(i);
        }
    }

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

    /// After half an inning somebody speaks her mind: of the runs in it, or as the score is. In a hurry only runs are worth it.
    public void SayEmotion(Data.Inning? half)
    {
        if (Object.InChildren<UIBalloon>() != null || Sequence.Sequence.IsHurried && half is not { Runs: > 0 }) return;
        int lead = Context.GameData!.playerScore - Context.GameData.rivalScore;
        int? group = half is { Runs: > 0 } ? (int)(half.IsPlayerTurn ? MatchLiveEmotion.Occasion.Scored : MatchLiveEmotion.Occasion.Conceded)
            : Master.MatchLiveEmotionGroup.FirstOrDefault(row => row.pointDiffFrom <= lead && lead <= row.pointDiffTo)?.groupId;
        int slot = World.Random.Next(iconSlots.Length);
        if (group != null && Calls.Next(group.Value, icons[slot].Model?.CharacterProfileId ?? 0, inning: half?.number ?? 1) is { } words) SetComment(slot, words);
    }

    /// What was called out a moment ago no longer fits.
    public void Hush()
    {
        foreach (var balloon in Object.AllInChildren<UIBalloon>().ToArray()) balloon.Object.Destroy();
    }

    /// Two of them at once, after an order on which much hung.
    public void React(bool isGlad)
    {
        string[] words = Localize.I.Get(isGlad ? "MatchFieldBenchGlad" : "MatchFieldBenchSorry").Split('/');
        int first = World.Random.Next(iconSlots.Length);
        SetComment(first, words[0]);
        SetComment((first + iconSlots.Length / 2) % iconSlots.Length, words[1]);
    }

    /// Nobody interrupts herself.
    public void SetComment(int slot, string comment)
    {
        if (iconSlots[slot].InChildren<UIBalloon>() != null) return;
        var balloon = balloons[World.Random.Next(balloons.Length)].Copy<UIBalloon>(iconSlots[slot]);
        balloon.SetText(comment);
        if (slot > iconSlots.Length / 2) balloon.Turn();
    }
}
