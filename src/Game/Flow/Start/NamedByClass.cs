namespace Trovano;

/// <summary>
/// Managers and scene objects without any settings need no template of their own: the component is found by the name. A template that is
/// written for one name goes before this.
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
