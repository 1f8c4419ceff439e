namespace Trovano;

static class SceneSearch
{
    /// <summary>
    /// The first component of a type on a shown object. The tree is asked too, because managers look for each other
    /// while they are being created, when none of them runs yet.
    /// </summary>
    public static T? First<T>() where T : Component => Scene.First<T>() ?? Scene.Root.All<T>().FirstOrDefault();
}
