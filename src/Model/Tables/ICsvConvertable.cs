namespace Quorvin.Model;

/// Data that is written as a sheet, row by row.
public interface ICsvConvertable
{
    Type ContentType { get; }
    void Add(object row);
    void Clear();
}
