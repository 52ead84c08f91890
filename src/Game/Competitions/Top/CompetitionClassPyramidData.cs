/*
 * Fills one step of the class pyramid from the master row of its id when created, and lights up
 * when the display passes the same id.
 */
namespace Quorvin.Scene.Competition;

/// A level of the pyramid: one class, with the points that it needs.
public sealed class CompetitionClassPyramidData : Component
{
    [Layout] readonly int id;
    [Layout] readonly ClassIcon classIcon = null!;
    [Layout] readonly Text title = null!, points = null!;
    [Layout] readonly SceneObject highlightObject = null!;

    protected override void OnCreated()
    {
        // Without a row for this id, the step keeps the content of its layout.
        if (Master.CompetitionClass.Get(id) is not { } row) return;
        classIcon.SetClass(row);
        (title.Value, points.Value) = (row.title, CompetitionMatch.FormatPoint(row.borderPoint, withSign: false));
    }

    public void SetHighLight(int classId) => highlightObject.Active = classId == id;
}
