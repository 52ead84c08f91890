/*
 * Finds the start date of a club room object by its id and compares it with the current time
 * whenever it is asked.
 */
using System.Text.Json.Serialization;

namespace Quorvin.TownMap.Data;

/// The dates from which some objects are in the club room.
public sealed class FurnitureSettingLibrary : DataLibrary<FurnitureSettingLibrary>, IDataLibrary
{
    public sealed class FurnitureSetting
    {
        public int id;

        [JsonPropertyName("startAt")] public DateTime StartAt;

        /// <summary>
        /// The start itself is excluded: the setting becomes valid just after that moment.
        /// </summary>
        public bool IsValid => StartAt < TimeManager.Now;
    }

    public static string Path => "Map/Data/FurnitureSettingLibrary";

    public List<FurnitureSetting> furnitureSetting = [];

    public static FurnitureSetting? GetById(int id) => I?.furnitureSetting.Find(setting => setting.id == id);
}
