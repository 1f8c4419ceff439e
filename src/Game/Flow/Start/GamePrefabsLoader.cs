namespace Trovano;

/// <summary>Makes screens and managers from their templates, by name.</summary>
public static partial class GamePrefabsLoader
{
    const string ManagerFolder = "Ostrix/Prefabs/Manager/", ScreenFolder = "Ostrix/Prefabs/UI/", Home = "OSTRIX";

    /// <summary>Null if there is no such manager, or if it fails. That is logged, and the game goes on without it.</summary>
    public static GameObject? LoadManagerPrefabs(string prefabsName, GameObject? transform = null)
    {
        try
        {
            if (Resources.Build(ManagerFolder + prefabsName) is { } manager) return (transform ?? Scene.Root).Add(manager);
            Log.Warning("Prefab not found: " + prefabsName);
        }
        catch (Exception error)
        {
            Log.Error("Prefab instantiate error : " + prefabsName, error);
        }
        return null;
    }

    /// <summary>All managers are children of one object, so that the scene stays easy to read.</summary>
    public static GameObject? GetPrefabParent(GameObject? parent) =>
        parent is null ? null : parent.Find(Home) ?? parent.Add(new GameObject(Home));

    /// <summary>The template of a part of a screen, for parts that are copied often.</summary>
    public static GameObject? UiTemplate(string name) => Resources.Template(ScreenFolder + name);

    /// <summary>
    /// Makes a screen under this parent, or else under the HUD. It awakes in its place, so that a window that it opens at once lies over it.
    /// </summary>
    public static GameObject? LoadUiPrefabs(string name, GameObject? parent = null) =>
        Resources.Template(ScreenFolder + name)?.Copy(parent: parent ?? UIController.Instance.uiAnim?.Object);

    /// <summary>Like <see cref="LoadUiPrefabs"/>, with a place among the screen's siblings. Below 0 the screen is on top.</summary>
    public static GameObject? LoadUiPrefabsOrder(string name, GameObject? parent, int siblingIndex)
    {
        var screen = LoadUiPrefabs(name, parent);
        if (screen is not null && siblingIndex >= 0) screen.SiblingIndex = siblingIndex;
        return screen;
    }

    /// <summary>Makes anything by its full path.</summary>
    public static GameObject? LoadGameResPrefabs(string name, GameObject? parent = null) => Resources.Template(name)?.Copy(parent: parent);
}
