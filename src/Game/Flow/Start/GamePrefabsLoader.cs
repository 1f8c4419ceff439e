namespace Trovano;

/// <summary>Makes screens and managers from their templates, each by its name.</summary>
public static partial class GamePrefabsLoader
{
    const string ManagerFolder = "Ostrix/Prefabs/Manager/", ScreenFolder = "Ostrix/Prefabs/UI/", Home = "OSTRIX";

    /// <summary>None, with a word in the log, if there is no such manager: the others go on without it.</summary>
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

    /// <summary>All managers hang on one object, so that the scene stays easy to read.</summary>
    public static GameObject? GetPrefabParent(GameObject? parent) =>
        parent is null ? null : parent.Find(Home) ?? parent.Add(new GameObject(Home));

    /// <summary>Of a screen's part that is copied again and again.</summary>
    public static GameObject? UiTemplate(string name) => Resources.Template(ScreenFolder + name);

    /// <summary>Under the HUD, unless another parent is named.</summary>
    public static GameObject? LoadUiPrefabs(string name, GameObject? parent = null, bool worldPositionStays = false)
    {
        var screen = Resources.Template(ScreenFolder + name)?.Copy();
        screen?.SetParent(parent ?? UIController.Instance.uiAnim?.Object, worldPositionStays);
        return screen;
    }

    /// <summary>A place among its siblings below 0 leaves it on top.</summary>
    public static GameObject? LoadUiPrefabsOrder(string name, GameObject? parent, int siblingIndex)
    {
        var screen = LoadUiPrefabs(name, parent);
        if (screen is not null && siblingIndex >= 0) screen.SiblingIndex = siblingIndex;
        return screen;
    }

    /// <summary>Anything by its full path.</summary>
    public static GameObject? LoadGameResPrefabs(string name, GameObject? parent = null) => Resources.Template(name)?.Copy(parent: parent);
}
