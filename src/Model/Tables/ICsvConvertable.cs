namespace Quorvin.Model;

/// Data that can be written as a table.
public interface ICsvConvertable
{
    Type ContentType { get; }
    void Add(object row);
    void Clear();
}
