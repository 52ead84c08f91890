namespace Quorvin.Scene.Competition;

/// The pages on which the player chooses tags: those of the match, and all available ones.
public sealed class ChallengeTagPages : Component
{
    [Layout] readonly CompetitionChallengeTagStatus tagStatus = null!;
    [Layout] readonly CompetitionChallengeTagSelect tagSelect = null!;

    IChallengeTagSetting setting = null!;
    bool opensByItself;

    public Action? OnClose { get; set; }

    protected override void OnCreated()
    {
        tagStatus.OnChoose = (place, tag) =>
        {
            Turn(selects: true);
            if (place is { } index) tagSelect.Open(index, tag, setting);
            else tagSelect.OpenAllAtOnce(setting);
        };
        tagStatus.OnNext = Close;
        tagSelect.OnSubmit = ShowStatus;
    }

    /// <param name="bySelf">The pages open automatically, not by a button.</param>
    public void Open(IChallengeTagSetting model, bool bySelf = false)
    {
        (setting, Object.Active) = (model, true);
        opensByItself = bySelf || model.TagCollection.IsSkipTagStatus;      // lets players who have turned this off turn it on again
        ShowStatus();
    }

    /// Goes to the previous page and discards the changes on this one. False when no page is open.
    public bool Back()
    {
        if (!Object.Active) return false;
        if (tagSelect.Object.Active) ShowStatus();
        else
        {
            setting.TagCollection.ResetCache();
            Close();
        }
        return true;
    }

    void ShowStatus()
    {
        Turn(selects: false);
        tagStatus.Open(setting, opensByItself);
    }

    void Turn(bool selects) => (tagStatus.Object.Active, tagSelect.Object.Active) = (!selects, selects);

    void Close()
    {
        Object.Active = false;
        OnClose?.Invoke();
    }
}
