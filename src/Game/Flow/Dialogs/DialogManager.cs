namespace Trovano;

/// <summary>An object of the scene that carries the components for messages to the player.</summary>
public sealed class DialogManager : Singleton<DialogManager>
{
    [Template("Ostrix/Prefabs/Manager/DialogManager")]
    static GameObject Build() => new GameObject("DialogManager").And<DialogManager>().And<ErrorDialogController>();
}
