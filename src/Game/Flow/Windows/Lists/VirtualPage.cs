namespace Trovano;

public sealed partial class DynamicRecyclingListView
{
    /// <summary>A page as the list's owner knows it: how high it is, what shows it, and what is to be shown.</summary>
    public sealed class VirtualPage
    {
        object? data;

        public float pageSize;
        public DynamicRecyclingListViewItem pagePrefab = null!;

        public void SetData<T>(T data) => this.data = data;

        /// <summary>The default if something of another type was put in.</summary>
        public T? GetData<T>() => data is T found ? found : default;
    }
}
