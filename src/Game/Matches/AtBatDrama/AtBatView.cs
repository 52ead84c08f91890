namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using Tactics = Quorvin.Match.Data.Tactics;

/// Two girls look at each other, and the player decides what comes. Everything here is asked of the scripts; only orders change the match.
public sealed partial class AtBatView : Component
{
    const string Skill = "Skill", Tactic = "Tactic", Bunt = "Bunt";

    static readonly Fill Chance = Fill.Parse("#3B9BF2,#1C68C4"), Pinch = Fill.Parse("#D9364A,#B82035");

    [Layout] readonly AtBatDramaFooter footer = null!;
    [Layout] readonly DuelScore duelScore = null!;
    [Layout] readonly Text cause = null!;
    [Layout] readonly Shape causePlate = null!;
    [Layout] readonly StatusDisplay playerStatusDisplay = null!, opponentStatusDisplay = null!;
    [Layout] readonly StageCharacter hitterCharacter = null!, pitcherCharacter = null!;
    [Layout] readonly MeetGrid meetGrid = null!;
    [Layout] readonly GridLegend panelInformation = null!;
    [Layout] readonly SkillStatusEffectGroup skillStatusBuffEffectGroup = null!, skillStatusDeBuffEffectGroup = null!;
    [Layout] readonly SubstitutionList substitutionList = null!;
    [Layout] readonly SceneObject trajectory = null!;
    [Layout] readonly float[] trajectoryAngles = null!; // by how the ball flies
    [Layout] readonly SceneObject raycastBlocker = null!;

    [Layout] readonly SceneObject stageRoot = null!, wildViewRoot = null!, tide = null!;
    [Layout] readonly Button wildViewButton = null!, configButton = null!, wildViewConfigButton = null!;
    [Layout] readonly FocusViewButton focusViewButton = null!;
    [Layout] readonly StopSettingInGame stopSettingInGame = null!;
    [Layout] readonly CharacterDisplay playerCharacterDisplay = null!, opponentCharacterDisplay = null!;
    [Layout] readonly OrderListDisplay playerOrderDisplay = null!, opponentOrderDisplay = null!;

    Animator Animator => Get<Animator>()!;

    const float WelcomeTime = 1; // in which the skills of who has come in count up

    const float Farewell = 1.8f;

    bool hasChosen;

    // What the last press has begun, and what the one after it waits for.
    IWait? turn;
    IEnumerator? next;

    /// The player wants to see the whole field, or no longer.
    public Action<bool>? OnWildView { get; set; }

    public AtBatDramaFooter Footer => footer;
    public MeetGrid MeetGrid => meetGrid;
    public StageCharacter Pitcher => pitcherCharacter;

    static IUsableAtBat Now => Context.AtBat;
    static bool IsPlayerTurn => Now.IsPlayerTurn;
    static PlayerBase Own => IsPlayerTurn ? Now.Batter : Now.Pitcher;
    static PlayerBase Opponent => IsPlayerTurn ? Now.Pitcher : Now.Batter;
    static int DefaultGrid => LuaHelper.Constant.Grid.probabilityType.BallisticWeight;
    static int NoGrid => LuaHelper.Constant.Grid.probabilityType.Ignore;

    // The scripts get these with the pitch, but what is expected of it counts on them.
    static IEnumerable<Tactics> Given => Context.LogicCore.CurrentTacticDic.Values;
    static int GivenGrid => Context.Sequence!.Data.Count.IsWalkOrdered ? NoGrid : Given.FirstOrDefault(tactic => tactic.SacrificeBuntSuccessGrid())?.Grid ?? DefaultGrid;
    static bool Bunts => Given.Any(tactic => tactic.SacrificeBuntSuccessGrid());

    protected override void OnCreated()
    {
        footer.OnSelect = tactic => RunInTurn(TryTactics(tactic));
        footer.OnUse = tactic =>
        {
            if (tactic.Substitution) OpenSubstitution(tactic);
            else RunInTurn(Blocked(Use(tactic)));
        };
        footer.OnNext = () => RunInTurn(Blocked(Next()));
        wildViewButton.OnOneClick(() => AskForWildView(true));
        focusViewButton.OnClose = () => AskForWildView(false);
        configButton.OnOneClick(stopSettingInGame.Show);
        wildViewConfigButton.OnOneClick(stopSettingInGame.Show);
        Watch(() => (OrderListDisplay.SelectedCharacter(ViewMode.Player), OrderListDisplay.SelectedCharacter(ViewMode.Opponent)), _ =>
        {
            if (wildViewRoot.ActiveInTree) ReloadCards();
        });
        Watch(() => Preference.ShowsNumbers, on => tide.Active = on);
        BlockRaycast(false);
    }

    /// The next two face each other.
    /// <param name="popUps">Skills that aren't counted yet, since they are still to be shown.</param>
    public void SetUp(PopUpSkills? popUps)
    {
        if (wildViewRoot.Active) SetActiveWildView(false);
        Object.Active = false; // all poses begin anew
        Object.Active = true;
        AtBatFromSimulator.ClearCache(keepBefore: true);
        var data = Context.Sequence!.Data;
        duelScore.Set(new(new(Now.InningNumber, Now.TopFlag), Now.AfterGameSituation, data.Count.Balls, data.Count.Strikes));
        cause.Key = StopInformationHelper.TitleKeyOf(StopInformationHelper.GetDuelCauseType(Now.AfterGameSituation, Now.InningNumber, Now.TopFlag), Now);
        (causePlate.Fill, causePlate.Object.Active) = (IsPlayerTurn ? Chance : Pinch, true);
        ShowFigures();
        panelInformation.Object.Active = trajectory.Active = false;
        ShowPresent(popUps?.notPopUpSkills);
    }

    void ShowFigures()
    {
        hitterCharacter.Bunt(Bunts);
        hitterCharacter.Set(Now.Batter.PlayerCharacter, IsPlayerTurn, HitterEase(IsPlayerTurn));
        pitcherCharacter.Set(Now.Pitcher.PlayerCharacter, !IsPlayerTurn, PitcherEase(IsPlayerTurn));
        var count = Context.Sequence!.Data.Count;
        if (IsLastStrike(count.Strikes)) hitterCharacter.Await(isCornered: true);
        if (IsLastBall(count.Balls)) pitcherCharacter.Await(isCornered: true);
    }

    static bool IsLastStrike(int strikes) => strikes == MatchCommon.StrikeCountMax - 1;
    static bool IsLastBall(int balls) => balls == MatchCommon.BallCountMax - 1;

    /// How the score stands for a side, 0 for a draw.
    static int Lead(bool isOwn) => Now.AfterGameSituation.playerScore.CompareTo(Now.AfterGameSituation.rivalScore) * (isOwn ? 1 : -1);

    /// Runs that her side has just made give her heart.
    static int HitterEase(bool isPlayerTurn) => Lead(isPlayerTurn) + (HasScored ? 1 : 0);

    /// A runner who could score worries her, and so do runs that have come in against her in this half.
    static int PitcherEase(bool isPlayerTurn) => Lead(!isPlayerTurn) - (HasScored || Now.AfterGameSituation.baseSituation.IsScoringArea ? 1 : 0);

    static bool HasScored => Context.Sequence?.Data.GetCurrentHalfInning() is { Runs: > 0 };

    /// Has the coming batter and the pitcher drawn.
    public void Prepare(ICharacter? hitter, ICharacter? pitcher, bool isPlayerTurn)
    {
        hitterCharacter.Prepare(hitter, isPlayerTurn, HitterEase(isPlayerTurn));
        pitcherCharacter.Prepare(pitcher, !isPlayerTurn, PitcherEase(isPlayerTurn));
    }

    // The grid is seen again, whatever an order has made of it.
    void ShowPresent(List<AffectedSkillInformation>? affected = null)
    {
        playerStatusDisplay.Set(Own, Statuses.Of(Own.LuaModel!, affected));
        opponentStatusDisplay.Set(Opponent, Statuses.Of(Opponent.LuaModel!));
        var (now, before) = Expect(GivenGrid, affected: affected);
        meetGrid.Reason = ChanceReason.KeyOf(Context.LogicCore.CurrentInning().atBatInfo, IsPlayerTurn);
        meetGrid.Refresh(GivenGrid, now, before, IsPlayerTurn);
        meetGrid.SetHighlight(IsPlayerTurn);
        meetGrid.SetActive(GivenGrid != NoGrid);
    }

    /// What to expect, for the grid. The legend says it in numbers.
    /// <param name="chosen">Comes to the orders that are given.</param>
    /// <param name="coming">Who would bat or pitch with it.</param>
    (List<float> Now, List<float> Before) Expect(int gridType, Tactics? chosen = null, PlayerBase? coming = null, List<AffectedSkillInformation>? affected = null)
    {
        var atBat = Context.LogicCore.CurrentInning().atBatInfo;
        var (hitter, pitcher) = IsPlayerTurn ? (affected, null) : (default(List<AffectedSkillInformation>), affected);
        ProbabilityEffect? effect = null;
        foreach (var tactic in Given) Add(tactic);
        var (all, before) = (Chances(DefaultGrid), Chances(gridType));
        if (chosen != null) Add(chosen);
        if (chosen != null && coming != null && (chosen.ToHitter() || chosen.ToPitcher())) atBat = LuaHelper.GetAtBatWith(chosen.Id, coming.memberId);
        panelInformation.Show(Chances(DefaultGrid), all, IsPlayerTurn);
        return (Chances(gridType), before);

        void Add(Tactics tactic) => effect = LuaHelper.GetInstantTacticEffect(tactic.Id, tactic.Tidal, atBat, effect);
        List<float> Chances(int type) => LuaHelper.CreateProbabilitiesForGrid(type, atBat, effect, hitter, pitcher) ?? [];
    }

    /// Both come in. Then nothing else is to be seen.
    public IWait Enter()
    {
        BlockRaycast(true);
        return LayoutWait.For(Animator, Skill, share: 1);
    }

    /// The skills of the player's girl show themselves one after the other, and with each the outlook changes.
    public IEnumerator SkillInvoke(PopUpSkills? popUps)
    {
        var applied = popUps?.notPopUpSkills ?? [];
        foreach (var (skills, isBuff) in popUps?.Steps() ?? [])
        {
            List<AffectedSkillInformation> before = applied, after = applied = [.. applied, .. skills.Select(skill => skill.Effect)];
            var group = isBuff ? skillStatusBuffEffectGroup : skillStatusDeBuffEffectGroup;
            float duration = group.CalculateAnimationTime(skills.Count);
            IWait[] parts =
            [
                Run(group.ShowEffectAnimationSequence([.. skills.Select(skill => skill.Skill)])),
                Run(StatusRollUpSequence(Statuses.Of(Own.LuaModel!, before), Statuses.Of(Own.LuaModel!, after), duration)),
                Run(GridChangeSequence(after, duration)),
            ];
            foreach (var part in parts) yield return part;
        }
        Animator.SetTrigger(Tactic);
        yield return LayoutWait.For(Animator, Tactic);
    }

    IEnumerator StatusRollUpSequence(Statuses from, Statuses to, float duration)
    {
        for (float time = 0; time < duration; time += World.Delta)
        {
            playerStatusDisplay.SetStatusOnly(Statuses.Between(from, to, time / duration));
            yield return null;
        }
        playerStatusDisplay.SetStatusOnly(to);
    }

    // It has changed when the skill has been seen.
    IEnumerator GridChangeSequence(List<AffectedSkillInformation> affected, float duration)
    {
        yield return Wait.Seconds(Math.Max(0, duration - meetGrid.GetRefreshDuration()));
        var (now, before) = Expect(GivenGrid, affected: affected);
        yield return meetGrid.RefreshAsync(GivenGrid, now, before, IsPlayerTurn);
    }

    /// Ends when the player has given her last order for this at-bat, or goes on without one. Afterwards nothing takes presses until the next.
    public IEnumerator Choose()
    {
        (hasChosen, next, turn) = (false, null, null);
        yield return SwitchBunt(Bunts);
        RefreshTactics();
        if (!footer.HasItems)
        {
            yield return Wait.Seconds(Farewell); // nothing is hers to decide, and she reads why
            yield break;
        }
        BlockRaycast(false);
        while (!hasChosen && Object.ActiveInTree) yield return null;
        if (!this.Alive()) yield break;
        BlockRaycast(true);
        substitutionList.Close();
        if (stopSettingInGame.IsShown) stopSettingInGame.Close();
    }

    void RefreshTactics()
    {
        footer.Refresh();
        panelInformation.Object.Active = GivenGrid == DefaultGrid;
    }

    bool IsTurning => turn is { Done: false };

    /// While the grid still turns, the last press waits: who knows what she wants needn't look at it.
    void RunInTurn(IEnumerator steps)
    {
        if (raycastBlocker.Active) return;
        next = steps;
        if (!IsTurning) turn = Run(InTurn());

        IEnumerator InTurn()
        {
            while (next is { } now)
            {
                next = null;
                yield return now;
            }
        }
    }

    /// Whatever is pressed meanwhile does nothing.
    IEnumerator Blocked(IEnumerator steps)
    {
        BlockRaycast(true);
        try { yield return steps; }
        finally { BlockRaycast(hasChosen); }
    }

    public void BlockRaycast(bool on) => raycastBlocker.Active = on;

    /// What an order would do. Nothing of it reaches the match.
    IEnumerator TryTactics(Tactics? tactic)
    {
        int gridType = tactic == null || Bunts && !tactic.IgnoreGrid() ? GivenGrid : tactic.IsAttempt || tactic.IgnoreGrid() ? tactic.Grid : DefaultGrid;     // who bunts hits nothing else
        panelInformation.Object.Active = gridType == DefaultGrid;
        yield return SwitchBunt(Bunts || tactic?.SacrificeBuntSuccessGrid() == true);
        if (gridType == NoGrid)
        {
            yield return meetGrid.SetActiveAsync(false);
            yield break;
        }
        var (now, before) = Expect(gridType, tactic, footer.Coming);
        if (meetGrid.IsActive)
        {
            yield return meetGrid.RefreshAsync(gridType, now, before, IsPlayerTurn);
            yield break;
        }
        meetGrid.Refresh(gridType, now, before, IsPlayerTurn);
        meetGrid.SetHighlight(IsPlayerTurn);
        yield return meetGrid.SetActiveAsync(true);
    }

    IEnumerator SwitchBunt(bool bunts)
    {
        if (Animator.Is(Bunt) == bunts) yield break;
        hitterCharacter.Bunt(bunts);
        Animator.SetTrigger(bunts ? Bunt : Tactic);
        yield return LayoutWait.For(Animator, bunts ? Bunt : Tactic);
    }

    IEnumerator Next()
    {
        if (footer.SelectedTactic != null) yield return TryTactics(null);
        hasChosen = true;
    }

    IEnumerator Use(Tactics tactic)
    {
        yield return MatchGuard.Run(Context.Sequence!.Dugout.GiveInDuel(tactic));
        MatchFocusSetting.TacticUseCountInFocus++;
        NeoMatchGadgetController.Reload(ReloadType.All);
        if (tactic.IsAttempt) ShowPresent(); // the pitch comes after what the runner does
        hasChosen = true;
    }

    void OpenSubstitution(Tactics tactic)
    {
        if (raycastBlocker.Active) return;
        substitutionList.Show(tactic, SubstitutionCandidates.ComingIn(tactic), SubstitutionCandidates.Leaving(tactic, Context.LogicCore.CurrentInning()), (target, former) =>
        {
            TacticsDisplay.Substitute(tactic, target, former);
            MatchFocusSetting.TacticUseCountInFocus++;
            ShowFigures();
            Renew();
            if (Own.memberId == target.memberId) Run(StatusRollUpSequence(Statuses.OwnOf(Own.LuaModel!), Statuses.Of(Own.LuaModel!), WelcomeTime));
        });
    }

    // The match still waits for more orders.
    void Renew()
    {
        NeoMatchGadgetController.Reload(ReloadType.All);
        ShowPresent();
        RefreshTactics();
    }

    void AskForWildView(bool on)
    {
        if (!raycastBlocker.Active && !IsTurning) OnWildView?.Invoke(on);
    }

    public void SetActiveWildView(bool active)
    {
        (stageRoot.Active, wildViewRoot.Active) = (!active, active);
        playerOrderDisplay.OnWildView(active);
        opponentOrderDisplay.OnWildView(active);
        foreach (var tide in NeoMatchGadgetController.Get<NeoTideMeterDisplay>()) tide.OnWildView(active);
        if (active) ReloadCards();
        else if (footer.SelectedTactic?.IgnoreGrid() == true) meetGrid.SetActive(false);
    }

    void ReloadCards()
    {
        playerCharacterDisplay.Reload();
        opponentCharacterDisplay.Reload();
    }

    /// Something happens before the pitch, and soon neither the reason nor the orders are true any more.
    public void EndChoice()
    {
        causePlate.Object.Active = panelInformation.Object.Active = false;
        Animator.SetTrigger(Fate);
    }
}
