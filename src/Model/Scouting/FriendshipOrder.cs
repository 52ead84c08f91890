/*
 * Describes another school with its order, and exposes the name through IWithSchoolName so that
 * SchoolNameCompletion can build the full one.
 */
namespace Quorvin.Model.AssortmentOrderGacha;

public class FriendshipOrder : PlayerExtension.IWithSchoolName
{
    public int friendId;
    public string userName = "";
    public string schoolName = "";
    public int schoolSuffix;
    public List<FriendshipCharacter> characters = [];

    public string SchoolName => schoolName;
    public int SchoolSuffix => schoolSuffix;
    public string FullSchoolName => this.SchoolNameCompletion();
    /// <summary>
    /// Slots without a character are dropped, so this can be shorter than characters.
    /// </summary>
    public IEnumerable<FriendshipCharacterData> characterDatas => characters.Select(slot => slot.character).OfType<FriendshipCharacterData>();
}
