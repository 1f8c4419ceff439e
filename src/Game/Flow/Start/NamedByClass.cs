namespace Trovano;

/// <summary>
/// Managers and objects of the scene that have nothing to set need no template of their own: the class is found by the
/// name. A template written for one name goes before this family.
/// </summary>
static class NamedByClass
{
    [Template("Ostrix/Prefabs/Manager/{name}")]
    [Template("Scene/{name}")]
    static GameObject? Build(string name) => Find(name) is { } type ? Of(name, type) : null;

    [Template("Ostrix/Prefabs/Manager/{folder}/{name}")]
    static GameObject? Build(string folder, string name) => Build(name);

    static Type? Find(string name) =>
        typeof(NamedByClass).Assembly.GetType("Trovano." + name) is { IsAbstract: false } type && type.IsSubclassOf(typeof(Component)) ? type : null;

    static GameObject Of(string name, Type type)
    {
        var o = new GameObject(name);
        o.Add(type);
        return o;
    }
}
