namespace Quorvin.Model;

/// A place to scout. Times are Unix seconds.
public partial class Gacha
{
    public int id;
    public string title = "";
    public string description = "";
    public int announcementId;
    public long startAt;
    public long endAt;
    public List<GachaVariation> variations = [];
    public uint pointId;
    public string individualType = "";
    public string thumbnailImagePath = ""; // empty for the usual place, as the next two
    public string backgroundImagePath = "";
    public string backgroundMaskImagePath = "";
    public bool noticeGuarantee;
}
