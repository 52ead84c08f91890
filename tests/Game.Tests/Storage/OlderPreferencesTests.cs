/*
 * Writes values with `ZDatabase_v14`, converts them one by one with `ZDConvertToV2` and reads them
 * through `ZDatabase` and `Preferences`. The names stay the same, with vectors spread over keys
 * that begin with V1_, V2_ and V3_.
 */
using System.Numerics;
using Quorvin.Storage;

namespace Quorvin;

public class OlderPreferencesTests
{
    [Fact]
    public void Values_keep_their_names_and_contents()
    {
        _ = new TestHost();
        var older = new ZDatabase_v14();
        older.WriteEnc("name", "青葉");
        older.WriteEnc("wins", 12);
        older.WriteEnc("seen", true);
        older.WriteEnc("place", new Vector3(1, 0.5f, -3));
        // Only the first half of a vector is stored, and the conversion has to cope with that.
        older.Write("V1_half", 2f);
        older.Write("odd", "no cipher");

        ZDConvertToV2.ConvertEncString("name");
        ZDConvertToV2.ConvertEncInt("wins");
        ZDConvertToV2.ConvertEncBool("seen");
        ZDConvertToV2.ConvertEncVector3("place");
        ZDConvertToV2.ConvertVector2("half");
        ZDConvertToV2.ConvertEncInt("missing");
        // The value isn't encrypted, so converting it throws, and it must still be there unchanged
        // afterwards.
        Assert.ThrowsAny<Exception>(() => ZDConvertToV2.ConvertEncInt("odd"));

        // The bool comes back as the int 1.
        Assert.Equal(("青葉", 12, 1), (ZDatabase.ReadEncString("name"), ZDatabase.ReadEncInt("wins", 0), ZDatabase.ReadEncInt("seen", 0)));
        Assert.Equal((1, 0.5f, -3), (ZDatabase.ReadEncFloat("V1_place", 0), ZDatabase.ReadEncFloat("V2_place", 0), ZDatabase.ReadEncFloat("V3_place", 0)));
        Assert.Equal(2, Preferences.GetFloat("V1_half"));
        Assert.False(Preferences.HasKey("missing"));
        Assert.Equal("no cipher", Preferences.GetString("odd"));
    }
}
