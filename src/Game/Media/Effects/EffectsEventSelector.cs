namespace Trovano;

/// <summary>An effect that the moves of an object can ask for by its id.</summary>
/// <param name="target">Where it appears; at the object itself if there is none.</param>
/// <param name="parentEffect">It moves on with its place.</param>
public sealed record EffectsEventSelector(string id, GameObject? target, bool parentEffect, EffectsEvent? effectPrefab) : ICopied
{
    public object CopyFor(Func<Node, Node> led) => this with { target = target is null ? null : (GameObject)led(target) };
}
