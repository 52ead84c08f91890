namespace Quorvin.Model.Master;

/// A landmark of a section, which has its own counter and rules.
[MasterTable("success_landmarks")]
public class SuccessLandmark : MasterRecord
{
    public int sectionId;
    public string title = "";
    public string landmark = "";
    public int imageId;
    public int helpId;
}

public class MasterSuccessLandmarkController : Table<SuccessLandmark>
{
    RowIndex<int, SuccessLandmark> Sections => field ??= new(this, row => row.sectionId);

    public SuccessLandmark? GetBySectionId(int sectionId) => Sections.First(sectionId);
}
