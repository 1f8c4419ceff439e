namespace Trovano;

static class SceneSearch
{
    /// <summary>
    /// The first component of a type on a shown object. It also searches the tree, because managers look for each other while they are being created,
    /// before any of them is running.
    /// </summary>
    public static T? First<T>() where T : Component => Scene.First<T>() ?? Scene.Root.All<T>().FirstOrDefault();
}
