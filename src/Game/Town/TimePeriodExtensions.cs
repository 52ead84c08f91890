using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.TownMap;

public static class TimePeriodExtensions
{
    static readonly string[] Icons = ["sun", "onigiri", "shoe", "bat", "towel", "home"];

    extension(TimePeriod time)
    {
        public string Title => Localize.I.Get($"TimePeriod{time}");
        public Picture? Icon => Picture.Find($"ui/icons/{Icons[(int)time]}");

        /// Practice ends at sunset.
        public BackgroundTimeSlot Light => time >= TimePeriod.AfterPractice ? BackgroundTimeSlot.Sunset : BackgroundTimeSlot.Daylight;
    }
}
