/// <summary>
/// One value of a table row with its field's name; both are fixed after loading.
/// </summary>
public sealed record csvCell(string fieldName, string value);
