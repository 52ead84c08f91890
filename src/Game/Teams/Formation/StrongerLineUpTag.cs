using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.GUI;

/// Shows how much stronger the team would be with another line-up, because new members don't play automatically. It proposes
/// the smallest change that helps, the same on all screens. If it is a button, a press applies the change.
public sealed class StrongerLineUpTag : Component
{
    /// As a fraction of the team's strength. Smaller gains aren't mentioned, except for a girl who was just trained.
    const double LeastGain = 0.008, LeastByGrown = 0.001;

    [Layout] readonly Text gain = null!;
    [Layout] readonly string words = "LineUpAutoGain";

    /// A press only shows the proposal on the line-up screen.
    [Layout] readonly bool confirms;

    /// After a press the button can undo the change, until the next comparison.
    [Layout] readonly bool takesBack;
    [Layout] readonly Image? icon;

    /// Warns that a girl would play out of position.
    [Layout] readonly SceneObject? fit;

    /// The last result, with the team for which it was computed. The home screen asks at every visit.
    static readonly PerWorld<(int Team, LineUpProposal? Proposal)> Known = new(() => default);

    LineUpProposal? proposal;
    LineUpDraft? before;

    /// Raised when the better line-up, or the previous one, was saved.
    public event Action? OnLinedUp;

    protected override void OnCreated() => Get<Button>()?.OnOneClick(() => SceneManager.I.CurrentScene!.Run(LineUp()));

    /// Compares the line-ups and shows the tag if necessary.
    /// <param name="newcomers">If set, mentions only a line-up that includes one of them.</param>
    public IEnumerator Compare(IReadOnlyCollection<Character>? newcomers = null)
    {
        yield return Look();
        if (Destroyed) yield break;
        var found = Known.Value.Proposal;
        Show(found != null && newcomers?.Any(girl => GetsPlace(girl, found)) != false ? found : null);
        if (found?.Substitution is { } way) gain.Value = way.Proposal(found.Gain);
    }

    /// For a girl who was just trained.
    public IEnumerator CompareWith(Character grown)
    {
        var work = Task.Run(() => Substitution.For(grown));
        yield return Wait.For(work);
        if (Destroyed) yield break;
        Show(WorthAWord(work.GetAwaiter().GetResult(), LeastByGrown));
        if (proposal?.Substitution?.IsForBench == true) gain.Value = Localize.I.Format("LineUpWithHerOnBench", proposal.Gain);
        else if (proposal?.Substitution?.Replaced is { } replaced && replaced.CharacterProfileId != grown.CharacterProfileId)
            gain.Value = Localize.I.Format("LineUpWithHerFor", proposal.Gain, replaced.ProfileMaster?.firstName);
    }

    void Show(LineUpProposal? found)
    {
        (proposal, before) = (found, null);
        if (takesBack) icon!.Picture = Picture.Find("ui/icons/level-up");
        Object.Active = found != null;
        gain.Value = Localize.I.Format(words, found?.Gain);
        fit?.Active = found?.Substitution is { } way && found.Cells.Exists(cell => (cell.id == way.Coming.id || cell.id == way.Moving?.id) && cell.IsLowered());
    }

    static bool GetsPlace(Character girl, LineUpProposal found) => found.Cells.Find(cell => cell.id == girl.id) is { } place
        && Player.Team.GetTeamCharacters().Find(cell => cell.id == girl.id) is var now && (now == null || place.IsStartingMember && !now.IsStartingMember);

    /// <param name="found">Receives the smallest change that brings nearly the gain of the best line-up. Null when that is too small.</param>
    public static IEnumerator Find(Action<LineUpProposal?> found)
    {
        yield return Look();
        found(Known.Value.Proposal);
    }

    static IEnumerator Look()
    {
        int team = FingerprintOfTeam();
        if (Known.Value.Team == team) yield break;
        List<TeamCharacter> cells = [];
        yield return AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, result => cells = result);
        var found = WorthAWord(new(cells, Player.Team.StrengthOf(cells) - Player.Team.StrengthWith()), LeastGain);
        if (found is { } best)
        {
            var work = Task.Run(() => Substitution.InsteadOf(best));
            yield return Wait.For(work);
            found = WorthAWord(work.GetAwaiter().GetResult(), LeastByGrown);
        }
        Known.Value = (team, found);
    }

    static LineUpProposal? WorthAWord(LineUpProposal? found, double least) => found?.Gain > Player.Team.StrengthWith() * least ? found : null;

    /// Changes whenever a member is added, removed, moved or improved.
    static int FingerprintOfTeam()
    {
        var hash = new HashCode();
        hash.Add(Player.Team.Data?.order?.CaptainId);
        foreach (var cell in Player.Team.GetTeamCharacters()) hash.Add((cell.id, cell.position, cell.battingOrder, cell.pitcherTurn));
        foreach (var girl in Player.Character.Characters) hash.Add((girl.id, girl.characterId, girl.Evaluation.EvaluationScoreRaw, girl.IsInPractice()));
        return hash.ToHashCode();
    }

    IEnumerator LineUp()
    {
        if (this.LineUpScreen is { } screen)
        {
            screen.Propose(proposal!);      // the player confirms it on that screen
            yield break;
        }
        if (confirms)
        {
            SceneManager.I.CurrentScene!.Leave(() => OrderFormationScene.ChangeScene(new() { proposal = proposal }));
            yield break;
        }
        if (before != null)
        {
            yield return Save(before, () =>
            {
                PassingNote.Drop();
                End(null);
            });
            yield break;
        }
        var now = DraftOf(Player.Team.GetTeamCharacters(), Player.Team.Data!.order!.CaptainId);
        yield return LineUp(proposal!, () => End(takesBack ? now : null));
    }

    /// <param name="undo">The line-up that another press would save.</param>
    void End(LineUpDraft? undo)
    {
        if (Destroyed) return;
        before = undo;
        Object.Active = undo != null;
        fit?.Active = false;
        if (undo != null) (icon!.Picture, gain.Value) = (Picture.Find("ui/icons/back"), Localize.I.Get("ToastUndo"));
        OnLinedUp?.Invoke();
    }

    /// Applies a single replacement at once, and names the girls. Larger changes are first shown on the line-up screen.
    /// <param name="done">Runs after it was saved.</param>
    public static IEnumerator LineUp(LineUpProposal proposal, Action done)
    {
        if (proposal.Substitution is not { } substitution)
        {
            SceneManager.I.CurrentScene!.Leave(() => SceneUtility.ChangeSceneByPath(OrderPlaces.Best));
            yield break;
        }
        int before = Player.Team.StrengthWith();
        yield return Save(DraftOf(proposal.Cells, MyOrder.ChooseCaptain(proposal.Cells, Player.Team.Data!.order!.CaptainId)), () =>
        {
            done();
            string gain = Localize.I.Format("LineUpStronger", Player.Team.StrengthWith() - before);
            PassingNote.Show($"{substitution.Words} {gain}\n{substitution.WordsOfStart(proposal.Cells)}".TrimEnd());
        });
    }

    static LineUpDraft DraftOf(List<TeamCharacter> cells, ulong captain)
    {
        var draft = new LineUpDraft();
        draft.SetEditingOrder(cells.Copies(), captain);
        return draft;
    }

    static IEnumerator Save(LineUpDraft draft, Action done)
    {
        bool saved = false;
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None))
            yield return RequestHelper.RequestSaveOrder(draft, success => saved = success);
        if (saved) done();
    }
}
