/*
 * Checks that the lamps of the inn follow the time slot given to its background controller.
 */
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Dirarorev;

public class PlaceTests
{
    [Fact]
    public void The_inn_lights_its_windows_at_sunset_and_puts_them_out_by_day()
    {
        var host = new TestHost();
        var inn = host.Show("""<Object use="Episode/Prefab/BG_camp_inn" />""").Get<SimpleBGController>()!;
        // Daylight comes again at the end, so the lamps have to go out and not just start dark.
        BackgroundTimeSlot[] times = [BackgroundTimeSlot.Daylight, BackgroundTimeSlot.Sunset, BackgroundTimeSlot.Night, BackgroundTimeSlot.Daylight];
        Assert.Equal([false, true, true, false], times.Select(time =>
        {
            inn.SetTimeSlot(time);
            return inn.Object.Find("lamps")!.Active;
        }));
    }
}
