using System.Text.RegularExpressions;

namespace Quorvin.LocalServer;

/// Drill notes had the ids 1 to 4 in older versions. Old schools may still have them, also among their presents.
static partial class FormerNotes
{
    static readonly string[] Ids = ["8000", "8001", "8002", "8004"];

    public static (string Name, string Json) Renamed((string Name, string Json) record) =>
        record.Name is "items" or "presents" ? (record.Name, Note().Replace(record.Json, note => Ids[note.ValueSpan[0] - '1'])) : record;

    [GeneratedRegex("""(?<="itemId":)[1-4](?=,"itemType":"SkillBook")|(?<="Item::SkillBook","giftableId":)[1-4](?=[,}])""")]
    private static partial Regex Note();
}
