/*
 * Shows a list of data by filling existing entries first and copying the template only when they
 * run out. Entries are never destroyed; surplus ones are hidden.
 */
using System.Collections;

namespace Quorvin.Scene.OrderFormation.UI;

/// A short list that reuses its entries.
public abstract class PooledList<TData> : Component
{
    readonly List<PoolItem<TData>> items = [];
    Sequence? filling;

    [Layout] readonly SceneObject itemTemplate = null!, itemParent = null!;

    public Action<List<PoolItem<TData>>>? OnGenerated { get; set; }

    /// Creates at most one new entry per frame.
    public void GenerateItems(List<TData> dataList)
    {
        // Two fillings at once would both write to the same entries.
        filling?.Stop();
        filling = Run(Fill(dataList));
    }

    IEnumerator Fill(List<TData> dataList)
    {
        foreach (var surplus in items.Skip(dataList.Count)) surplus.Object.Active = false;
        for (int i = 0; i < dataList.Count; i++)
        {
            if (i == items.Count)
            {
                items.Add(itemTemplate.Copy<PoolItem<TData>>(itemParent));
                // With 2 entries and 5 data, the first two are filled at once and the other three
                // take a frame each.
                yield return null;
            }
            InitItem(items[i], dataList[i]);
        }
        yield return null;
        // Passes hidden surplus entries along too.
        OnGenerated?.Invoke(items);
    }

    protected virtual void InitItem(PoolItem<TData> item, TData data)
    {
        item.Init(data);
        item.Object.Active = true;
    }
}
