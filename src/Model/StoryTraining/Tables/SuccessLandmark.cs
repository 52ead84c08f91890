namespace Quorvin.Model.Master;

/// Something in a section that counts along and has rules of its own.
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
