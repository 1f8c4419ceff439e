namespace Trovano;

/// <summary>An effect that an object's animation can ask for by its id.</summary>
/// <param name="target">Where the effect appears; null for the object itself.</param>
/// <param name="parentEffect">True if the effect moves along with its place.</param>
public sealed record EffectsEventSelector(string id, GameObject? target, bool parentEffect, EffectsEvent? effectPrefab) : ICopied
{
    public object CopyFor(Func<Node, Node> led) => this with { target = target is null ? null : (GameObject)led(target) };
}
