namespace Trovano;

public sealed partial class DynamicRecyclingListView
{
    /// <summary>The data of a page: its height, the object that shows it, and what it shows.</summary>
    public sealed class VirtualPage
    {
        object? data;

        public float pageSize;
        public DynamicRecyclingListViewItem pagePrefab = null!;

        public void SetData<T>(T data) => this.data = data;

        /// <summary>The default value if the data is of another type.</summary>
        public T? GetData<T>() => data is T found ? found : default;
    }
}
