using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// A girl who leaves the team to start again at level 1 gets her place back as soon as she makes the team stronger.
public static class FormerPlace
{
    /// A place that another girl has taken.
    sealed record Handover(int BattingOrder, int Position, ulong From, ulong To);

    static string KeyOf(ulong girl) => $"Team.PlaceOf.{girl}";

    /// Called when she leaves and others replace her.
    /// <param name="lineUp">The team with and without her.</param>
    public static void Note(ulong leavingId, LineUpDraft lineUp)
    {
        Captaincy.Note(lineUp.OriginCaptainId, lineUp.EditingOrder);
        Preferences.SetString(KeyOf(leavingId), GameJson.Write(lineUp.OriginOrder
            .Join(lineUp.EditingOrder, cell => cell.battingOrder, cell => cell.battingOrder,
                (before, after) => new Handover(before.battingOrder, before.position, before.id, after.id))
            .Where(place => place.From != place.To).ToList()));
    }

    /// The school's team with her and all replacements in their old places. Null while that isn't stronger, when the player has
    /// changed those places, or when nobody has replaced her. It is returned only once: then the player decides.
    public static LineUpDraft? TakeBack(Character girl)
    {
        string key = KeyOf(girl.id);
        if (girl.IsInPractice() || GameJson.ReadStored<List<Handover>>(key, Preferences.GetString(key)) is not { Count: > 0 } places) return null;
        var lineUp = new LineUpDraft();
        lineUp.Init();
        var cells = lineUp.EditingOrder;
        foreach (var place in places)
        {
            var cell = cells.Find(cell => cell.battingOrder == place.BattingOrder);
            if ((cell?.position, cell?.id) != (place.Position, place.To)) return null;
            cell!.id = place.From;
        }
        if (!girl.GoesWith(cells.FindAll(cell => cell.id != girl.id))) return null;
        lineUp.EditingCaptainId = MyOrder.ChooseCaptain(cells, lineUp.OriginCaptainId);
        if (lineUp.EditingStrength.Score.TotalScore <= lineUp.OriginStrength.Score.TotalScore) return null;
        Preferences.DeleteKey(key);
        return lineUp;
    }
}
