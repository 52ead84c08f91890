namespace Quorvin.GUI;

/// Suggests something that makes the team stronger at once, with the gain and the cost.
public sealed class GainTag : Component
{
    const int MostNames = 2;

    [Layout] readonly Text gain = null!, amount = null!;
    [Layout] readonly SceneObject price = null!;

    /// The space for a price below the text, if it isn't beside it.
    [Layout] readonly float priceLine;

    Action? act;

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => act?.Invoke());

    /// <param name="key">The key of a text that contains the gain. Without a gain, nothing is shown.</param>
    /// <param name="who">For texts that name the girls.</param>
    public void Show(string key, int gained, int cost, Action press, string who = "")
    {
        Object.Active = gained > 0;
        Fill(Localize.I.Format(key, gained, who), cost, press);
    }

    /// Shows the most useful step for a girl. A press leads to it.
    public void ShowStep(Character girl) => ShowStep(girl, girl.NextGrowth!.WordsWithGain(girl.ProfileMaster?.CardName));

    /// Leads to what she still lacks for her awakening.
    public void ShowAwakening(Character girl) => ShowWay(Localize.I.Format("MatchResultAwakening", girl.ProfileMaster?.firstName),
        () => Scene.CharacterTrainingScene.ChangeScene(girl.id, Scene.CharacterTraining.ViewModeName.Awakening));

    /// For a pitcher who is too weak and can't improve.
    public void ShowScouting() => ShowWay(Localize.I.Get("MatchConfirmationScout"),
        () => SceneUtility.ChangeSceneByPath(Scene.MyPage.ScoutButton.FreePlace ?? "gacha"));

    void ShowStep(Character girl, string words) => ShowWay(words, () => Scene.CharacterTrainingScene.ChangeScene(girl.id));

    /// Suggests the best training, for one girl or for all starters.
    /// <param name="key">The text key for training all.</param>
    public void ShowTraining(BestTraining best, string key, Action done)
    {
        if (ShowFreeScouting()) return;
        if (best.Girl is { } girl) ShowStep(girl);
        else Show(key, best.Gain, best.Together.Price, () => Scene.TrainingTogether.Train(best.Together, done), best.Together.NamesUpTo(MostNames));
    }

    /// Suggests training a girl who isn't in the team yet.
    public void ShowTraining(Prospect pupil)
    {
        if (!ShowFreeScouting()) ShowStep(pupil.Girl, pupil.Words);
    }

    /// Free scouting comes before any training, because it may bring better girls.
    bool ShowFreeScouting()
    {
        if (Scene.MyPage.ScoutButton.FreePlace is not { } place) return false;
        ShowWay(Localize.I.Get("TeamScoutFree"), () => SceneUtility.ChangeSceneByPath(place));
        return true;
    }

    void ShowWay(string words, Action leave)
    {
        Object.Active = true;
        Fill(words, 0, () => SceneManager.I.CurrentScene!.Leave(leave));
    }

    void Fill(string words, int cost, Action press)
    {
        (gain.Value, act) = (words, press);
        price.Active = cost > 0;
        amount.Value = $"{cost:N0}";
        var row = Get<Row>()!;
        row.Padding = row.Padding with { Bottom = cost > 0 ? priceLine : 0 };
    }
}
