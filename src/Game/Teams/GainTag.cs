namespace Quorvin.GUI;

/// Something that makes the team stronger at once: by how much, and for how much club budget.
public sealed class GainTag : Component
{
    [Layout] readonly Text gain = null!, amount = null!;
    [Layout] readonly SceneObject price = null!;

    /// The room that a price takes below the words, where it doesn't stand beside them.
    [Layout] readonly float priceLine;

    Action? act;

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => act?.Invoke());

    /// <param name="key">Of the words, with the gain in them. Without a gain there is nothing to say.</param>
    public void Show(string key, int gained, int cost, Action press)
    {
        Object.Active = gained > 0;
        Fill(Localize.I.Format(key, gained), cost, press);
    }

    /// What helps a girl most right now. A press leads to where it is done.
    public void ShowStep(Character girl) => ShowStep(girl, girl.NextGrowth!.WordsWithGain(girl.ProfileMaster?.CardName));

    void ShowStep(Character girl, string words) => ShowWay(words, () => Scene.CharacterTrainingScene.ChangeScene(girl.id));

    /// The best training there is, for one girl or for all who start.
    /// <param name="key">Of the words for a training of all.</param>
    public void ShowTraining(BestTraining best, string key, Action done)
    {
        if (ShowFreeScouting()) return;
        if (best.Girl is { } girl) ShowStep(girl);
        else Show(key, best.Gain, best.Together.Price, () => Scene.TrainingTogether.Train(best.Together, done));
    }

    /// Somebody who plays nowhere yet.
    public void ShowTraining(Prospect pupil)
    {
        if (!ShowFreeScouting()) ShowStep(pupil.Girl, pupil.Words);
    }

    /// All training waits until everybody has come who joins for nothing.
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
