namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using Position = Quorvin.Model.Position;

/// Asks who comes in, and for whom.
public sealed class SubstitutionList : Component, NeoMatchUiGadget, IFrontPanel
{
    [Layout] readonly SubstitutionMemberItem[] substitutionTargetMembers = null!, substitutionFormerMembers = null!;
    [Layout] readonly SubstitutionCharacterDisplay substitutionTargetCharacter = null!, substitutionFormerCharacter = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!, switchViewButton = null!;
    [Layout] readonly SceneObject advice = null!;
    [Layout] readonly Text adviceText = null!, cancelText = null!, boost = null!, outlook = null!, farewell = null!, field = null!,
        stake = null!, stakeNow = null!;

    // Up to this many cards have room between them.
    const int Few = 5;
    const float NarrowGap = 4, WideGap = 44, FieldGap = 8;

    // From this many runs on, the runs say more about a pitcher than a little tiredness.
    const int HitHard = 2;

    Tactics order = null!;

    /// Called with the player who comes in and the one who leaves.
    public Action<PlayerBase, PlayerBase>? DoSubstitution { get; private set; }
    public PlayerBase? SelectedTargetCharacter { get; private set; }
    public PlayerBase? SelectedFormerCharacter { get; private set; }

    protected override void OnCreated()
    {
        foreach (var slot in substitutionTargetMembers) slot.OnSelect = player =>
        {
            Select(player, SelectedFormerCharacter);
            if (advice.Active) Explain();
        };
        foreach (var slot in substitutionFormerMembers) slot.OnSelect = player => Select(SelectedTargetCharacter, player);
        submitButton.OnOneClick(Submit);
        cancelButton.OnOneClick(Cancel);
        switchViewButton.OnOneClick(() =>
        {
            substitutionTargetCharacter.SwitchView();
            substitutionFormerCharacter.SwitchView();
        });
    }

    /// Selects the first candidate at once, and the player who leaves if that is clear.
    /// <param name="wanted">The candidate whom the user has already picked. She is selected instead of the first.</param>
    public void Show(Tactics substitution, List<PlayerBase> targetCharacters, List<PlayerBase> formerCharacters,
        Action<PlayerBase, PlayerBase> callBack, ulong? wanted = null)
    {
        Object.Active = true;
        advice.Active = false;
        cancelButton.Object.Active = true;
        cancelText.Key = "Cancel";
        switchViewButton.Object.Active = !substitution.ToPitcher();     // only pitchers can be chosen, so their other positions don't matter
        order = substitution;
        DoSubstitution = callBack;
        substitutionTargetCharacter.SetEmptyMessage(targetCharacters.Count > 0);
        substitutionFormerCharacter.SetEmptyMessage(formerCharacters.Count > 0);
        Fill(substitutionTargetMembers, targetCharacters);
        Fill(substitutionFormerMembers, formerCharacters);
        (SelectedTargetCharacter, SelectedFormerCharacter) = (null, null);
        substitutionTargetCharacter.SetEmpty(true);
        substitutionFormerCharacter.SetEmpty(true);
        var coming = targetCharacters.Find(player => player.memberId == wanted) ?? targetCharacters.FirstOrDefault();
        Select(coming, SubstitutionCandidates.FirstToLeave(substitution, coming, formerCharacters));
    }

    /// Shows the chance of this inning with each candidate and with the current player.
    void ShowChances(PlayerBase? former)
    {
        var now = new AtBatOutlook();
        foreach (var slot in substitutionTargetMembers) slot.ShowChance(slot.CharacterModel is { } next ? now.Of(order, next, former)?.Main.After : null);
        foreach (var slot in substitutionFormerMembers) slot.ShowChance(slot.CharacterModel == former ? now.Main.Before : null);
    }

    /// Adds advice if only one player can leave: a tired pitcher, or one whom a pinch hitter has replaced. It has to agree with
    /// the chance below, which only covers this inning.
    public void Advise()
    {
        if (SelectedFormerCharacter == null || SelectedTargetCharacter == null) return;
        advice.Active = true;
        cancelText.Key = "MatchTacticsKeepPitcher";
        Explain();
    }

    void Explain()
    {
        var (tired, next) = (SelectedFormerCharacter!, SelectedTargetCharacter!);
        var offer = new OrderOffer(order, new(), next);
        bool mayStay = tired.LuaModel!.isPitcher, isBetter = offer.IsBetterOnMound;
        cancelButton.Object.Active = mayStay;
        string weaker = !mayStay ? "" : Math.Round(tired.LuaModel.LostSpeed) > 0 ? Localize.I.Format("MatchTacticsWorn", tired.LastName)
            : tired.LuaModel.runsAllowed is >= HitHard and var runs ? Localize.I.Format("MatchTacticsHitHard", tired.LastName, runs) : "";
        string words = !mayStay ? "MatchTacticsNextPitcher"
            : !isBetter ? offer.IsAlikeOnMound ? "MatchTacticsAlike" : "MatchTacticsStay"
            : TellsRuns(next, tired) ? "MatchTacticsRelieveAhead"
            : Context.GameData!.stopSetting.Pitchers.IsRepeating ? "MatchTacticsRelieveNow" : "MatchTacticsRelieve";
        adviceText.Value = weaker + Localize.I.Format(words, tired.LastName, next.LastName);
        Recommend(offer.IsWorthHerPlace || !mayStay, mayStay && !isBetter);
    }

    bool IsBetter(PlayerBase next, PlayerBase former) =>
        order.ToPitcher() ? new OrderOffer(order, new(), next).IsWorthHerPlace
            : new AtBatOutlook().Of(order, next, former) is { Main.Gain: >= OrderOffer.Least };

    void Recommend(bool substitution, bool cancel)
    {
        submitButton.Get<ButtonFace>()!.Kind = substitution ? "primary" : "secondary";
        cancelButton.Get<ButtonFace>()!.Kind = cancel ? "primary" : "secondary";
    }

    static void Fill(SubstitutionMemberItem[] slots, List<PlayerBase> players)
    {
        for (int i = 0; i < slots.Length; i++) slots[i].SetCharacter(players.ElementAtOrDefault(i));
        slots[0].Object.Parent!.Get<Row>()!.Gap = players.Count <= Few ? WideGap : NarrowGap;
    }

    void Select(PlayerBase? target, PlayerBase? former)
    {
        if (target != null && target != SelectedTargetCharacter) substitutionTargetCharacter.ShowCharacter(target);
        if (former != null && former != SelectedFormerCharacter) substitutionFormerCharacter.ShowCharacter(former);
        if (former == null || former != SelectedFormerCharacter) ShowChances(former);
        (SelectedTargetCharacter, SelectedFormerCharacter) = (target, former);
        bool isWeak = order.ToPitcher() && target?.LuaModel?.IsWeakInHerJob == true;     // explains why her chance is low
        (boost.Value, boost.Color) =
            (isWeak ? Localize.I.Get("MatchTacticsWeakInRelief") : order.EffectDescription, Theme.Color(isWeak ? "warning.text" : "success.text"));
        submitButton.Interactable = target != null && former != null;
        (string words, bool isChance) = target != null && former != null ? WordsFor(target, former) : ("", false);
        outlook.Value = words;
        stake.Value = isChance ? "" : new AtBatOutlook().Main.Aim.ChanceName;       // otherwise the chance is shown there with both numbers
        stakeNow.Value = former == null ? "" : stake.Value;
        farewell.Value = former == null ? ""
            : former.Position == Position.Index.Pitcher && !order.ToPitcher() && !Context.AtBat.IsLastHalf() ? NextOnMound(former)
            : Localize.I.Format(order.ToPitcher() && PitcherWatch.HasShutout ? "MatchTacticsLeavesShutout" : "MatchTacticsLeaves", former.LastName);
        field.Value = target == null || former == null ? "" : NextField(target, former);
        substitutionTargetCharacter.LeaveRoom(field.Value == "" ? 0 : Math.Min(field.Measure(Axis.Y).Preferred, field.Rect.Height) + FieldGap);
        foreach (var slot in substitutionTargetMembers.Concat(substitutionFormerMembers)) slot.ShowSelection(target, former);
        if (!advice.Active) Recommend(substitution: target != null && former != null && IsBetter(target, former), cancel: false);
    }

    static string NextOnMound(PlayerBase leaving) => SubstitutionCandidates.NextInField is { LuaModel: { } now } next
        ? Localize.I.Format("MatchTacticsPitcherFollows", leaving.LastName, next.LastName, $"{now.BallSpeed:F0}",
            RankMark.Write($"{StatusRanks.Of((int)now.Control)}"))
        : Localize.I.Format("MatchTacticsPitcherLeaves", leaving.LastName);

    /// The argument for or against a player: the chance of this inning, or something that matters more.
    (string Words, bool IsChance) WordsFor(PlayerBase target, PlayerBase former)
    {
        if (TellsRuns(target, former)) return (former.LuaModel?.isPitcher == true
            ? Localize.I.Format("MatchTacticsRunsChange", RunsAhead.Now, RunsAhead.With(order, target))
            : Localize.I.Format("MatchTacticsRunsAhead", RunsAhead.With(order, target)), false);
        return new AtBatOutlook().Of(order, target, former) is { Main: var main }
            ? (OrderOutlook.Change(main.Aim.ChanceName, main.Before, main.After), true) : ("", false);
    }

    /// The chance only covers this inning, but a new pitcher stays. If it contradicts the advice, the expected runs until the end
    /// are shown instead.
    bool TellsRuns(PlayerBase target, PlayerBase former) => order.ToPitcher()
        && (former.LuaModel?.isPitcher != true || !new OrderOffer(order, new(), target).ShowsWorthOnMound);

    /// A pinch hitter or runner may not know her new position. Then others change places, or she is replaced again.
    string NextField(PlayerBase target, PlayerBase former)
    {
        if (order.ToPitcher()) return WeakBat(target, former);
        if (order.ToDefence()) return FitFor(former, target);
        if (Context.AtBat.IsLastHalf()) return "";      // the team won't be in the field again
        var fielders = LuaHelper.GetNextFielders(target.memberId, former.memberId);
        bool stays = former.Position == Position.Index.Pitcher ? target.LuaModel!.isPitcher : fielders.Exists(fielder => fielder.Player.id == target.memberId);
        var places = fielders.Select(fielder => Localize.I.Format(
            fielder.IsNew ? "MatchTacticsFieldNew" : stays ? "MatchTacticsFieldPlace" : "MatchTacticsFieldFollows",
            Localize.I.Get($"PositionIndex{(Position.Index)fielder.Position}"), new PlayerBase(fielder.Player, isOpponent: false).LastName));
        return string.Join("\n", stays ? places : places.Prepend(Localize.I.Get("MatchTacticsOneInning")));
    }

    /// A new pitcher also takes over a place in the batting order.
    static string WeakBat(PlayerBase target, PlayerBase former)
    {
        int waits = (former.LuaModel!.battingOrder - Context.LogicCore.Simulator!.PlayerTeam().order.next + MyOrder.StartingMemberOrderMax)
            % MyOrder.StartingMemberOrderMax;
        bool isWeak = StatusRanks.Of((int)Math.Max(target.LuaModel!.Meet, target.LuaModel.Power)) < StatusRank.E;
        return isWeak && waits < MatchCommon.OutCountMax && !Context.AtBat.IsLastHalf()
            ? Localize.I.Format("MatchTacticsBatsWeakly", RankMark.Write($"{StatusRanks.Of((int)target.LuaModel.Power)}")) : "";
    }

    void Submit()
    {
        var (target, former, substitute) = (SelectedTargetCharacter!, SelectedFormerCharacter!, DoSubstitution!);
        Close();
        substitute(target, former);
    }

    // If there is advice, the match may have stopped only for this.
    void Cancel()
    {
        Close();
        if (!advice.Active) return;
        Context.GameData!.stopSetting.Pitchers.Keep();
        if (TacticsDisplay.HasMoreToSay) NeoMatchGadgetController.Reload(ReloadType.All);
        else Speed.Play();
    }

    public void Close() => Object.Active = false;

    /// The at-bat for which it was opened is over.
    public void OnPlay() => Close();
    public void OnDramaMode(bool on) => Close();

    /// How well she knows the open position.
    static string FitFor(PlayerBase former, PlayerBase target) => Localize.I.Format("MatchTacticsFits", Localize.I.Get($"PositionIndex{former.Position}"),
        Localize.I.Get($"LineUpFit{(PositionSuitabilityEnum)(target.PlayerCharacter?.FielderStatus?.suitability[former.Position] ?? 0)}"));
}
