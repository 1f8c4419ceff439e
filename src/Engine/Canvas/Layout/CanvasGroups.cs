/*
 * Climbs from an object through its parents, and one enabled group that forbids the thing asked
 * about is enough for a no.
 */
namespace Engine;

/// <summary>What the groups on an object and above it allow together.</summary>
static class CanvasGroups
{
    public static bool Interactable(GameObject o) => Allow(o, static group => group.Interactable);
    public static bool Hear(GameObject o) => Allow(o, static group => group.Hears);
    public static bool BlocksTouches(GameObject o) => Allow(o, static group => group.BlocksRaycasts);

    static bool Allow(GameObject o, Func<CanvasGroup, bool> allows)
    {
        // Starts with the object's own group; a missing or disabled group forbids nothing.
        for (var above = o; above is not null; above = above.Parent)
            if (above.Get<CanvasGroup>() is { Enabled: true } group && !allows(group)) return false;
        return true;
    }
}
