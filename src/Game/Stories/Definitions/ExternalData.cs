/*
 * Wraps one piece of data together with its tag and its type. The constructor is private, so
 * objects come from the Create methods, which set the type and fill the one property that belongs
 * to it; the others stay null. Readers such as csvFunc can therefore just test the property they
 * need.
 */
namespace Quorvin.Dirarorev;

/// Something that a feature hands to a drama, which asks for it by its tag.
public sealed class ExternalData
{
    public enum eTYPE { BINARY, TEXSPRITE, PREFAB, FONT, CSVPACK, AUDIO }

    ExternalData(eTYPE type, string tagname) => (dataType, this.tagname) = (type, tagname);

    public eTYPE dataType { get; }
    public string tagname { get; }
    public byte[]? dataBin { get; private init; }
    public Picture? dataSprite { get; private init; }
    public SceneObject? dataLoadPrefab { get; private init; }
    public TextStyle? dataFont { get; private init; }
    public csvPack? dataCsv { get; private init; }

    /// <summary>
    /// The array is kept without copying, so later changes by the caller show up here too.
    /// </summary>
    public static ExternalData CreateBinary(string tagname, byte[] byteData) => new(eTYPE.BINARY, tagname) { dataBin = byteData };
    public static ExternalData CreateTextureSprite(string tagname, Picture texSprite) => new(eTYPE.TEXSPRITE, tagname) { dataSprite = texSprite };
    public static ExternalData CreatePrefab(string tagname, SceneObject loadObj) => new(eTYPE.PREFAB, tagname) { dataLoadPrefab = loadObj };
    public static ExternalData CreateFont(string tagname, TextStyle objFont) => new(eTYPE.FONT, tagname) { dataFont = objFont };
    public static ExternalData CreateCSV(string tagname, csvPack pack) => new(eTYPE.CSVPACK, tagname) { dataCsv = pack };
}
