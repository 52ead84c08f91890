/*
 * A tournament's entry in a list, which reports clicks through OnSelection but leaves moving the
 * cursor to its owner.
 */
using Competition = Quorvin.Model.Master.Competition;

namespace Quorvin.Dialog;

public sealed class PracticeChallengeTagInformationCompetitionTitleListItem : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly SceneObject cursor = null!;

    /// Marks the tournament that was chosen when the dialog opened.
    [Layout] readonly SceneObject selectedLabel = null!;

    public Competition Model { get; private set; } = null!;
    public Action<Competition>? OnSelection { get; set; }

    /// <summary>
    /// Model and OnSelection are read at the click, so both can be set after creation.
    /// </summary>
    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnSelection?.Invoke(Model));

    public void Init(Competition competition, bool isChosen)
    {
        (Model, title.Value) = (competition, competition.title);
        selectedLabel.Active = isChosen;
        // Only the starting state: later calls move the cursor, while the label stays.
        SetSelectCursor(isChosen);
    }

    public void SetSelectCursor(bool on) => cursor.Active = on;
}
