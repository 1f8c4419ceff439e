namespace Engine;

static class CanvasGroups
{
    public static bool Interactable(GameObject o)
    {
        for (var above = o; above is not null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is not { Enabled: true } group) continue;
            if (!group.Interactable) return false;
            if (group.IgnoresParents) return true;
        }
        return true;
    }

    public static bool BlocksTouches(GameObject o)
    {
        for (var above = o; above is not null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is not { Enabled: true } group) continue;
            if (!group.BlocksRaycasts) return false;
            if (group.IgnoresParents) return true;
        }
        return true;
    }
}
