namespace Trovano;

/// <summary>Makes screens and managers from their templates.</summary>
public static partial class GamePrefabsLoader
{
    /// <summary>Under the HUD, unless another parent is named.</summary>
    public static GameObject? LoadUiPrefabs(string name, GameObject? parent = null, bool worldPositionStays = false)
    {
        var template = Resources.Template("Ostrix/Prefabs/UI/" + name);
        return template?.Copy(parent: parent ?? UIController.Instance.uiAnim?.Object);
    }
}
