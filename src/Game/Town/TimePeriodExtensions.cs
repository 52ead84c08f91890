using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.TownMap;

public static class TimePeriodExtensions
{
    static readonly string[] Icons = ["sun", "onigiri", "shoe", "bat", "towel", "home"];

    extension(TimePeriod time)
    {
        public string Title => Localize.I.Get($"TimePeriod{time}");
        public Picture? Icon => Picture.Find($"ui/icons/{Icons[(int)time]}");

        /// The minutes of each hour during which it is this time of day in town.
        public (int First, int Last) Minutes => ((int)time * CharacterAllocator.MinutesOfPeriod, ((int)time + 1) * CharacterAllocator.MinutesOfPeriod - 1);

        /// Practice ends at sunset.
        public BackgroundTimeSlot Light => time >= TimePeriod.AfterPractice ? BackgroundTimeSlot.Sunset : BackgroundTimeSlot.Daylight;
    }
}
